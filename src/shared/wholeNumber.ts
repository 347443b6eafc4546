/** Parses the leading integer of a server value such as "120.9". Returns `otherwise` if there is none. */
export const wholeNumber = <Otherwise>(value: unknown, otherwise: Otherwise) => {
  const number = parseInt(String(value), 10);
  return Number.isNaN(number) ? otherwise : number;
};
