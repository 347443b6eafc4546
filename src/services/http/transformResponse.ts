type KeyMap = Readonly<Record<string, string | number>>;

/** Gives a reply's members their names. What is missing, empty or false becomes null; numbers stay, also 0. */
export const transformObjectResponseKeys = <Keys extends KeyMap>(record: object, keys: Keys) =>
  Object.fromEntries(
    Object.entries(keys).map(([name, wireName]) => {
      const value = (record as Record<string, unknown>)[wireName];
      return [name, typeof value === 'number' ? value : value || null];
    }),
  ) as Record<keyof Keys, unknown>;

const numberOf = (key: string) => parseInt(key, 10);

/** A list from a record with numbers as names, in their order; each element keeps its number. */
export const transformObjectArrayResponse = <Element extends object>(value: unknown) => {
  if (typeof value !== 'object' || value === null) return [];
  const elements = value as Record<string, Element>;
  return Object.keys(elements)
    .sort((a, b) => numberOf(a) - numberOf(b))
    .map((key) => Object.assign({}, elements[key], { __sort_key: numberOf(key) }));
};
