/** A slice's most common answer to an action: the payload becomes the value of one field. */
export const write =
  <Field extends string>(field: Field) =>
  <Value>(state: { [Key in Field]?: Value }, action: { payload: Value }) => {
    state[field] = action.payload;
  };

/** The leading whole number of a server value, as in "120.9". Without one the value before stays. */
export const wholeNumber = (value: unknown, before: number) => {
  const number = parseInt(String(value), 10);
  return Number.isNaN(number) ? before : number;
};
