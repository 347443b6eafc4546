import { wholeNumber } from '#/shared/wholeNumber';

/** Creates a case reducer that writes the payload to one field. */
export const write =
  <Field extends string>(field: Field) =>
  <Value>(state: { [Key in Field]?: Value }, action: { payload: Value }) => {
    state[field] = action.payload;
  };

/** Like `write`, for numeric fields: a non-numeric payload leaves the field unchanged. */
export const writeCount =
  <Field extends string, Value = number | string>(field: Field) =>
  (state: { [Key in Field]?: Value }, { payload }: { payload: Value }) => {
    if (wholeNumber(payload, undefined) !== undefined) state[field] = payload;
  };
