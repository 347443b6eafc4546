/**
 * Splits text at a pattern and renders each match; the rest stays text. A piece that an earlier pass has rendered is
 * returned unchanged.
 */
export const parseMarkdown = <Drawn extends object>(
  text: string | Drawn,
  pattern: RegExp,
  render: (match: string) => Drawn,
): Drawn | (string | Drawn)[] => {
  if (typeof text !== 'string') return text;
  const pieces: (string | Drawn)[] = [];
  let end = 0;
  for (const { 0: match, index } of text.matchAll(new RegExp(pattern, `${pattern.flags.replace('g', '')}g`))) {
    pieces.push(text.slice(end, index), render(match));
    end = index + match.length;
  }
  return [...pieces, text.slice(end)].filter((piece) => piece !== '');
};
