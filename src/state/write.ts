/** A slice's most common answer to an action: the payload becomes the value of one field. */
export const write =
  <Field extends string>(field: Field) =>
  <Value>(state: { [Key in Field]?: Value }, action: { payload: Value }) => {
    state[field] = action.payload;
  };

/** The leading whole number of a server value, as in "120.9". Without one the value before stays. */
export const wholeNumber = <Before>(value: unknown, before: Before) => {
  const number = parseInt(String(value), 10);
  return Number.isNaN(number) ? before : number;
};

/** As `write`, for what is counted: a server value without digits leaves the count as it was. */
export const writeCount =
  <Field extends string, Value = number | string>(field: Field) =>
  (state: { [Key in Field]?: Value }, { payload }: { payload: Value }) => {
    if (wholeNumber(payload, undefined) !== undefined) state[field] = payload;
  };
