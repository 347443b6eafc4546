/*
 * Splits a formatted amount into one element per character, each carrying its index in
 * `DIGITS.characters` as `--at`.
 */
import { DIGITS } from './machine';
import { written } from './panel';

/** Renders an amount with the large golden digit pictures. */
export const writeDigits = (element: HTMLElement, coins: number) => {
  const text = written(coins);
  // The figures' joined text equals the amount, so an unchanged amount is not rebuilt.
  if (element.textContent === text) return;
  const figures = Array.from(text, (character) => {
    const figure = document.createElement('i');
    figure.textContent = character;
    figure.className = character === ',' ? 'is-narrow' : '';
    figure.style.setProperty('--at', String(DIGITS.characters.indexOf(character)));
    return figure;
  });
  element.replaceChildren(...figures);
};
