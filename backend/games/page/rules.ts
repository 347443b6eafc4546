/*
 * Fills the rules dialog with markup that depends on the bet. `prepareRules` looks up the dialog
 * once and returns a function; each call of that function rebuilds the whole content for the given
 * bet and opens the dialog as a modal.
 */
import { FREE_GAMES, PAYLINES, PAYS } from '../rules/paytable';
import { SYMBOL_NAMES } from '../rules/symbols';
import { written } from './panel';
import { symbolAddress } from './pictures';

const list = (entries: [count: string | number, pay: string][]) =>
  `<dl>${entries.map(([count, pay]) => `<dt>${count}</dt><dd>${pay}</dd>`).join('')}</dl>`;

/** A small SVG diagram of a payline. */
const sketch = (rows: readonly number[]) => {
  // Cells are 7 by 6, set 9 apart across and 8 down, so five reels and three rows end at 4 * 9 + 7
  // = 43 and 2 * 8 + 6 = 22, the size of the view box.
  const cell = (reel: number, row: number) =>
    `<rect x="${reel * 9}" y="${row * 8}" width="7" height="6" rx="1.5"${rows[reel] === row ? ' class="on"' : ''}/>`;
  return `<svg viewBox="0 0 43 22">${rows.flatMap((_, reel) => [0, 1, 2].map((row) => cell(reel, row))).join('')}</svg>`;
};

/** The rules dialog: what each symbol pays at the current bet, and a short explanation. */
export const prepareRules = (theme: string, art: string) => {
  const dialog = document.querySelector<HTMLDialogElement>('.rules')!;
  dialog.addEventListener('click', ({ target }) => target === dialog && dialog.close());

  const freeGames = Object.entries(FREE_GAMES).map(([count, games]): [string, string] => [count, `${games} free`]);
  const paysOf = (name: (typeof SYMBOL_NAMES)[number], bet: number) => {
    if (name === 'bonus') return list(freeGames.toReversed());
    const pays = PAYS[name].map((tenths, at): [number, string] => [at + 2, written((bet * tenths) / 10)]);
    // The filter looks up the tenths by index, so it must run before the order is reversed. At a
    // bet of 10, `third` with [0, 20, 80, 250] loses its 2 of a kind and lists 250, 80 and 20
    // coins for 5, 4 and 3.
    return list(pays.filter((_pay, at) => PAYS[name][at]).toReversed());
  };

  return (bet: number) => {
    const pays = SYMBOL_NAMES.map(
      (name) => `<li><img src="${symbolAddress(theme, art, name)}" alt="${name}">${paysOf(name, bet)}</li>`,
    );
    dialog.innerHTML = `
      <form method="dialog"><button class="close" aria-label="Close"></button></form>
      <h2>Prizes at a bet of ${written(bet)}</h2>
      <ul class="pays">${pays.join('')}</ul>
      <h2>Lines</h2>
      <ul class="lines">${PAYLINES.map((rows, line) => `<li>${line + 1}${sketch(rows)}</li>`).join('')}</ul>
      <p>Equal symbols pay from the left reel on, the best win on each line. The wild stands for every symbol but the
      bonus. Three or more bonus symbols anywhere bring free games, in which all wins count double.</p>`;
    dialog.showModal();
  };
};
