/** Creates a case reducer that writes the payload to one field. */
export const write =
  <Field extends string>(field: Field) =>
  <Value>(state: { [Key in Field]?: Value }, action: { payload: Value }) => {
    state[field] = action.payload;
  };

/** Parses the leading integer of a server value such as "120.9". Returns `before` if there is none. */
export const wholeNumber = <Before>(value: unknown, before: Before) => {
  const number = parseInt(String(value), 10);
  return Number.isNaN(number) ? before : number;
};

/** Like `write`, for numeric fields: a non-numeric payload leaves the field unchanged. */
export const writeCount =
  <Field extends string, Value = number | string>(field: Field) =>
  (state: { [Key in Field]?: Value }, { payload }: { payload: Value }) => {
    if (wholeNumber(payload, undefined) !== undefined) state[field] = payload;
  };
