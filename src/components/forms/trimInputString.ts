/** A text without the blanks round it. */
export const trimInputString = (value: string | number | null | undefined) => String(value ?? '').trim();
