/** A table of names that travel as their own text: `named(['A'])` is `{ A: 'A' }`. */
export const named = <const Name extends string>(names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Key in Name]: Key };
