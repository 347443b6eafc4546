// Variants of any game's icon: VIP replaces the frame and adds a ribbon, locked covers the finished icon.
import { filter } from '../core/filters';
import { fitted } from '../core/lettering';
import { glint, shine } from '../core/light';
import { vertical } from '../core/paint';
import type { Picture } from '../core/picture';
import { at, box, circle, group, path, swollen } from '../core/shapes';
import { padlock } from '../objects/padlock';
import { iconLayers, type Game } from './gameIcon';
import { inked, MIDDLE, modelled } from './parts/figure';
import { GILT } from './parts/metal';
import { SQUARE } from './scenery';
import { aroundTile, band, downTheTile, GOLD_BAND, tileFrame } from './tile';

const VIOLET_BLACK = '#1a0628';

const label = (text: string, width: number, height: number, fill: string) => {
  const letters = fitted(text, { width, height, spacing: 25 }).letters.join('');
  return swollen(letters, '#24003f', 2.2) + path(letters, fill);
};

const vipFrame = () => {
  const diamond =
    path('M0 -5.5L5.5 0L0 5.5L-5.5 0Z', vertical(['#ffffff', '#bfe9ff', '#6aa8f0']), {
      stroke: '#ffffff',
      strokeWidth: 0.6,
    }) + path('M0 -5.5L5.5 0H-5.5Z', '#ffffff', { opacity: 0.5 });
  return tileFrame({
    bands: [band(4, GOLD_BAND), band(10, downTheTile('#5a1a9a', '#2a0458', '#12002a')), band(4, GOLD_BAND)],
    seam: VIOLET_BLACK,
    ornaments: [aroundTile(32, 9, (i) => (i % 2 ? diamond : circle(0, 0, 2, '#ffe08a')))],
  });
};

const vipRibbon = () => {
  const ends = 'M-62 -6L-44 -16V20L-62 26L-54 10ZM62 -6L44 -16V20L62 26L54 10Z';
  return inked(
    { colour: VIOLET_BLACK, width: 1.9 },
    modelled(
      { depth: 2, softness: 1.2 },
      path(ends, vertical(['#ff6ad8', '#a81298', '#5a0458'])),
      path('M-50 -18H50L44 4L50 24H-50L-44 4Z', GILT),
      path('M-44 -13H44L39 4L44 19H-44L-39 4Z', vertical(['#c23af0', '#7a12b8', '#3d0470'])),
    ),
    at(0, 16, label('VIP', 56, 25, vertical(['#ffffff', '#ffe9a0', '#ffb81f']))),
  );
};

/** The app draws a jackpot band across the top of a tile, so such a game's ribbon goes below it, at the side. */
export const vipIcon = (game: Game, { hasJackpot = false } = {}): Picture => ({
  width: SQUARE,
  height: SQUARE,
  draw: () =>
    [
      iconLayers({ ...game, frame: vipFrame }),
      hasJackpot ? at(54, 104, vipRibbon(), { scale: 0.78, turn: -10 }) : at(MIDDLE, 25, vipRibbon()),
      at(262, 34, glint(13)) + at(34, 262, glint(10)) + at(272, 226, glint(8)),
    ].join(''),
});

/** Takes most of the colour and light out of a picture and leaves a violet dusk. */
const dusk = () =>
  filter(
    '<feColorMatrix type="saturate" values=".42"/>' +
      '<feColorMatrix values=".44 0 .04 0 .05  0 .40 .03 0 .03  .03 0 .54 0 .11  0 0 0 1 0"/>',
    0.02,
  );

const levelPlate = (level: number) =>
  modelled(
    { depth: 2, softness: 1.2 },
    box(-96, -23, 192, 46, 23, GILT),
    box(-91.5, -18.5, 183, 37, 18.5, vertical(['#8a35d6', '#5f0ba7', '#3a0470'])),
  ) + at(0, 11, label(`LEVEL ${level}`, 146, 22, vertical(['#ffffff', '#ffe9a8'])));

/** The icon of a game that unlocks at a higher level. The game stays recognisable. */
export const lockedIcon = (game: Game, level: number): Picture => ({
  width: SQUARE,
  height: SQUARE,
  draw: () =>
    [
      group(iconLayers(game), { filter: dusk() }),
      shine(MIDDLE, 112, 110, '#d8a8ff', 0.6),
      at(MIDDLE, 92, padlock(), { scale: 0.78 }),
      inked({ colour: '#14002a', width: 2.1 }, at(MIDDLE, 176, levelPlate(level))),
    ].join(''),
});
