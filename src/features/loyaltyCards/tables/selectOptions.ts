/**
 * Turns tables into dropdown options, from keys with labels or from names serving as both.
 */
export type SelectOption = { value: string; label: string };

export const optionsOf = (labels: Record<string, string>): SelectOption[] =>
  Object.entries(labels).map(([value, label]) => ({ value, label }));

export const namesAsOptions = (names: string[]): SelectOption[] => names.map((name) => ({ value: name, label: name }));
