/*
 * Checks how a message is split. Coloured words are cut out first, so two stars on either side of
 * one no longer make a pair.
 */
import { toastPieces } from './toastPieces';

const color = '#41fff4';

test.each([
  ['Saved.', ['Saved.']],
  [
    `Thanks! *Your member ID is* {${color}}4711`,
    ['Thanks! ', { text: 'Your member ID is' }, ' ', { text: '4711', color }],
  ],
  ['{red}two words', [{ text: 'two', color: 'red' }, ' words']],
  ['2 * 3 and {no end', ['2 * 3 and {no end']],
  ['*a {red}b c*', ['*a ', { text: 'b', color: 'red' }, ' c*']],
])('%s', (message, pieces) => {
  expect(toastPieces(message)).toEqual(pieces);
});
