import { join } from 'node:path';
import { format, resolveConfig } from 'prettier';
import { fileOf, writeFile } from '../../files';
import { CELL, GRID, SCREEN } from '../../slot/grid';
import { PAYLINES, tabPlace } from '../../slot/paylines';
import { SLOT_THEMES } from '../../slot/themes';
import { ALL_GAMES } from '../icons';
import { SLOT_FOLDER } from './folder';
import { AREAS, BACKGROUND, COIN, DIGITS, SYMBOL, TAB, WINNING_CELL } from './places';

/** The theme (symbols and scenery) that each game uses. */
const THEME_OF: Record<keyof typeof ALL_GAMES, keyof typeof SLOT_THEMES> = {
  pearlHollow: 'pearlHollow',
  polarGlow: 'pearlHollow',
  captainGrin: 'pearlHollow',
  koiCourtyard: 'pearlHollow',
  toucanCove: 'pearlHollow',
  lollyParade: 'pearlHollow',
  dragonLanterns: 'dragonLanterns',
  cherryParlour: 'dragonLanterns',
  scarabNoon: 'dragonLanterns',
  roseRegalia: 'dragonLanterns',
  emberRoost: 'dragonLanterns',
  masqueCanal: 'dragonLanterns',
  prickleCounty: 'prickleCounty',
  thunderHorn: 'prickleCounty',
  sunmane: 'prickleCounty',
  deepFacet: 'prickleCounty',
  idolGrove: 'prickleCounty',
  honeyMeadow: 'prickleCounty',
  wispManor: 'wispManor',
  howlHour: 'wispManor',
  elixirCellar: 'wispManor',
  cogwing: 'wispManor',
  bleepArcade: 'wispManor',
  cometFerry: 'wispManor',

  blackjack: 'cardRoom',
  roulette: 'cardRoom',
  baccarat: 'cardRoom',
  videoPoker: 'cardRoom',
  penaltyKick: 'stadium',
  derbyDay: 'stadium',
  freeThrow: 'stadium',
  testBench: 'prickleCounty',
  oldReels: 'dragonLanterns',
};

/** What a page must know about the parts of a slot game: places and sizes in pixels of its 844 × 390 screen. */
const slotIndex = () => ({
  screen: SCREEN,
  grid: { ...GRID, cell: CELL, gap: 4, reels: 5, rows: 3 },
  background: BACKGROUND,
  areas: AREAS,
  symbol: { ...SYMBOL, names: Object.keys(SLOT_THEMES.pearlHollow.symbols) },
  winningCell: WINNING_CELL,
  lines: PAYLINES.map((line) => ({
    number: line.number,
    colour: line.colour,
    rows: line.rows,
    tab: tabPlace(line),
  })),
  tab: TAB,
  digits: DIGITS,
  coin: COIN,
  games: Object.fromEntries(
    Object.entries(ALL_GAMES).map(([key, { name }]) => [key, { name, theme: THEME_OF[key as keyof typeof ALL_GAMES] }]),
  ),
});

/** Writes `index.json` beside the pictures. */
export const writeSlotIndex = async () => {
  const file = fileOf('backend', 'common', join(SLOT_FOLDER, 'index.json'));
  writeFile(file, await format(JSON.stringify(slotIndex()), { ...(await resolveConfig(file)), filepath: file }));
};
