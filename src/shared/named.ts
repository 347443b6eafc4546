/** A table of names whose values are the names themselves: `named(['A'])` is `{ A: 'A' }`. */
export const named = <const Name extends string>(names: readonly Name[]) => {
  // Without a prototype the object is a hash table from the start, which hundreds of keys fill much faster.
  const table = Object.create(null) as Record<string, string>;
  for (const name of names) table[name] = name;
  return table as { [Key in Name]: Key };
};
