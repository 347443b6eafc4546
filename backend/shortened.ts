/** In characters of JSON. */
const MOST = 10_000;
const MOST_OF_A_TEXT = 1000;

const cut = (text: string, most: number) =>
  text.length > most ? `${text.slice(0, most)}... (${text.length} characters)` : text;

/**
 * As much of a body as a person reads, for the console's lists, which keep thousands. It is always a copy: a part of a
 * text can hold all of it in memory.
 */
export const shortened = (body: unknown): unknown => {
  const whole = JSON.stringify(body ?? null);
  if (whole.length <= MOST) return JSON.parse(whole);
  const short = JSON.stringify(body, (_name, value: unknown) =>
    typeof value === 'string' ? cut(value, MOST_OF_A_TEXT) : value,
  );
  return JSON.parse(short.length <= MOST ? short : JSON.stringify(cut(short, MOST)));
};
