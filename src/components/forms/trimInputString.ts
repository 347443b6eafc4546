/**
 * Turns a value into text without outer whitespace; null and undefined give an empty string.
 */
export const trimInputString = (value: string | number | null | undefined) => String(value ?? '').trim();
