/** The width of the fonts' bold capitals, and the height of a line, as shares of the font size. */
const CAPITAL = 0.68;
const LINE = 1.35;

/**
 * Shrinks a label of any length to fit `width` and `height`, on two lines where these leave more room. For labels that
 * an operator writes. Returns properties of `Button`.
 */
export const fitLabel = (
  text: string,
  { fontSize, width, height }: Record<'fontSize' | 'width' | 'height', number>,
) => {
  const words = text.trim().split(/\s+/);
  const choices = words.map((_word, at) =>
    [words.slice(0, at), words.slice(at)].flatMap((line) => (line.length > 0 ? [line.join(' ')] : [])),
  );
  const sizeOf = (lines: string[]) =>
    Math.min(fontSize, width / CAPITAL / Math.max(...lines.map((line) => line.length)), height / LINE / lines.length);
  const lines = choices.reduce((best, choice) => (sizeOf(choice) > sizeOf(best) ? choice : best));
  return { label: lines.join('\n'), textStyle: { fontSize: sizeOf(lines) } };
};
