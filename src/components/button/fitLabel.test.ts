/*
 * Checks when a label keeps its size, breaks in two or shrinks.
 */
import { fitLabel } from './fitLabel';

/**
 * At size 20 a line holds 136 / 0.68 / 20 = 10 letters, and two lines fill the height of 54.
 */
const BUTTON = { fontSize: 20, width: 136, height: 54 };

test.each([
  ['OK', 'OK', 20],
  ['ABCDEFGHIJKLMNOPQRST', 'ABCDEFGHIJKLMNOPQRST', 10],
  ['TWO WORDS OF MORE', 'TWO WORDS\nOF MORE', 20],
  ['', '', 20],
])('the label "%s" fits its button', (text, label, fontSize) => {
  const fitted = fitLabel(text, BUTTON);
  expect([fitted.label, Math.round(fitted.textStyle.fontSize)]).toEqual([label, fontSize]);
});
