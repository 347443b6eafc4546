type KeyMap = Readonly<Record<string, string | number>>;

/** Renames a reply's wire keys as in `keys`. Falsy values become null, except numbers, which are kept. */
export const transformObjectResponseKeys = <Keys extends KeyMap>(record: object, keys: Keys) =>
  Object.fromEntries(
    Object.entries(keys).map(([name, wireName]) => {
      const value = (record as Record<string, unknown>)[wireName];
      return [name, typeof value === 'number' ? value : value || null];
    }),
  ) as Record<keyof Keys, unknown>;

const numberOf = (key: string) => parseInt(key, 10);

/** Converts an index-keyed object to an array in key order. Each element gets its key as `__sort_key`. */
export const transformObjectArrayResponse = <Element extends object>(value: unknown) => {
  if (typeof value !== 'object' || value === null) return [];
  const elements = value as Record<string, Element>;
  return Object.keys(elements)
    .sort((a, b) => numberOf(a) - numberOf(b))
    .map((key) => Object.assign({}, elements[key], { __sort_key: numberOf(key) }));
};
