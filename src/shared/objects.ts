/** True for falsy values, and for empty arrays and objects. */
export const isEmpty = (value: unknown) => !value || (typeof value === 'object' && Object.keys(value).length === 0);

/** Deep equality. */
export const isEqual = (a: unknown, b: unknown): boolean => {
  if (Object.is(a, b)) return true;
  // Past this point both are objects. The `===` still matters for 0 and -0, which `Object.is`
  // tells apart.
  if (typeof a !== 'object' || typeof b !== 'object' || !a || !b) return a === b;
  // Dates have no entries of their own, so the comparison below would find any two equal.
  if (a instanceof Date && b instanceof Date) return a.getTime() === b.getTime();
  const [mine, yours] = [Object.entries(a), new Map(Object.entries(b))];
  return (
    Object.getPrototypeOf(a) === Object.getPrototypeOf(b) &&
    mine.length === yours.size &&
    mine.every(([key, value]) => yours.has(key) && isEqual(value, yours.get(key)))
  );
};
