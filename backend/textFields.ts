export type TextFields = Readonly<Record<string, string | undefined>>;

const badShape = (what: string) => Object.assign(new Error(`${what} must be a text.`), { statusCode: 400 });

/** Reads a body or a query as string fields. Nested JSON and repeated parameters are refused with 400. */
export const textFields = (given: unknown = {}): TextFields => {
  if (typeof given !== 'object' || given === null || Array.isArray(given) || Buffer.isBuffer(given))
    throw badShape('Each field');
  return Object.fromEntries(
    Object.entries(given).map(([name, value]: [string, unknown]) => {
      if (typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean')
        return [name, String(value)];
      throw badShape(`"${name}"`);
    }),
  );
};
