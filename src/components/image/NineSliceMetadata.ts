export type Insets = { top: number; left: number; right: number; bottom: number };

/** How a picture is stretched to any size; all in pixels of the picture as designed. */
export type NineSliceMetadata = {
  dimensions: { width: number; height: number };
  /** From the picture's edge to its visible part, which lines up with the element's edge. */
  optical: Insets;
  /** Borders that keep their size. Without them the picture is scaled as a whole. */
  nine?: Insets;
  /** From the picture's edge to where children begin. */
  content?: Insets;
};
