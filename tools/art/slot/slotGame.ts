import { roundButton } from '../controls/roundButton';
import { lettering } from '../core/lettering';
import type { Picture } from '../core/picture';
import { at, flipped } from '../core/shapes';
import { gameTitle } from '../icons/gameTitle';
import { spinButton } from './domeButton';
import { cornerOf, SCREEN } from './grid';
import { jackpot, type Jackpot } from './jackpots';
import { landscape } from './landscape';
import { panel, type Amounts } from './panel';
import { payline, PAYLINES, paylineTab, tabPlace } from './paylines';
import { reelFrame, reels, type Stand } from './reels';
import type { SlotTheme } from './theme';
import { winningCell } from './winningCell';

export interface Win {
  line: number;
  /** On how many reels, from the left. */
  reels: number;
}

export interface SlotState {
  stand: Stand;
  win?: Win;
  amounts: Amounts;
  jackpots: readonly Jackpot[];
  spinning?: boolean;
}

/** Sample data for previews. */
export const SAMPLE_STATE: SlotState = {
  stand: [
    ['king', 'first', 'ace'],
    ['first', 'queen', 'third'],
    ['fourth', 'wild', 'jack'],
    ['ace', 'second', 'first'],
    ['bonus', 'king', 'fourth'],
  ],
  win: { line: 4, reels: 4 },
  amounts: { balance: '1,250,000', bet: '5,000', win: '48,000' },
  jackpots: [
    { name: 'GRAND', sum: '12,500,000', tone: 'pink' },
    { name: 'MAJOR', sum: '850,000', tone: 'purple' },
    { name: 'MINI', sum: '60,000', tone: 'blue' },
  ],
};

/** The name of the game over the reels, between two of its emblems. */
const heading = ({ game, emblem }: SlotTheme) => {
  const text = game.name.toUpperCase();
  const { width } = lettering(text, 72);
  const name = gameTitle({ ...game.title, lines: [{ text, x: 0, y: 0, width, height: 54, top: 9, bottom: 5 }] });
  const left = at(-width / 4 - 24, -12, emblem());
  return at(SCREEN.width / 2, 41, left + flipped(left) + at(0, 0, name, { scale: 0.5 }));
};

const winningCells = ({ symbols }: SlotTheme, stand: Stand, win: Win) =>
  PAYLINES[win.line - 1]!.rows.slice(0, win.reels)
    .map((row, reel) => at(...cornerOf({ reel, row }), winningCell(symbols[stand[reel]![row]!].draw())))
    .join('');

/** The whole screen of a slot game. The app draws the same parts one by one, because the reels turn. */
export const slotGame = (theme: SlotTheme, state: SlotState = SAMPLE_STATE): Picture => ({
  ...SCREEN,
  draw: () => {
    const { stand, win, amounts, jackpots, spinning } = state;
    return [
      ...landscape(theme.landscape, theme.props()),
      reels(theme, stand, { veiled: !!win }),
      win ? payline(PAYLINES[win.line - 1]!) : '',
      reelFrame(theme),
      win ? winningCells(theme, stand, win) : '',
      ...PAYLINES.map((line) => at(...tabPlace(line), paylineTab(line, { active: line.number === win?.line }))),
      heading(theme),
      ...jackpots.map((one, i) => at(50, 62 + i * 50, jackpot(one))),
      at(747, 142, theme.guest(), { scale: 1.1, turn: 5 }),
      at(68, 32, roundButton({ size: 40, sign: 'back' })) + at(776, 32, roundButton({ size: 40, sign: 'menu' })),
      panel(theme, amounts),
      at(745, 300, spinButton({ size: 116, tone: theme.spin, state: spinning ? 'pressed' : 'normal' })),
    ].join('');
  },
});
