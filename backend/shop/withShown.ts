/** Adds items to a list of what a player was shown. An item replaces an older one with its id. */
export const withShown = <Item extends { id: unknown }>(shown: Item[], items: Item[]) => [
  ...shown.filter((old) => !items.some(({ id }) => id === old.id)),
  ...structuredClone(items),
];
