/*
 * Checks that matches are rendered and the text between them keeps its place, without empty
 * pieces.
 */
import { parseMarkdown } from './parseMarkdown';

/**
 * Gets the whole match, asterisks included, not the captured group.
 */
const bold = (match: string) => ({ bold: match });

test.each([
  ['Say *hello* to *Anna*', ['Say ', { bold: '*hello*' }, ' to ', { bold: '*Anna*' }]],
  ['*All*', [{ bold: '*All*' }]],
  ['A lone * stays', ['A lone * stays']],
])('"%s" comes in pieces', (text, pieces) => expect(parseMarkdown(text, /\*([^*]+)\*/, bold)).toEqual(pieces));

test('a drawn piece comes back as it is', () => {
  const drawn = { bold: '*a*' };
  expect(parseMarkdown(drawn, /a/, bold)).toBe(drawn);
});
