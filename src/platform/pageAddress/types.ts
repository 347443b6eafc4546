export type PageAddress = {
  /** Parameters of the address that the app was opened with; nothing on phones. */
  read: () => Record<string, string> | undefined;
  /** Shows these parameters, and no others, in the page's address. */
  write: (params: Record<string, string>) => void;
};
