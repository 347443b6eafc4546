import { material, type Material } from '../core/colour';
import { blur, drop } from '../core/filters';
import { regularPoints, rounded, roundedBox, star, times } from '../core/geometry';
import { word } from '../core/lettering';
import { glint } from '../core/light';
import { linear, radial, stop, vertical } from '../core/paint';
import { at, box, ellipse, group, path, swollen, within } from '../core/shapes';
import { GOLD, RAMPS, SILVER } from '../tones';
import { PATTERNS } from './cardPatterns';
import { gem } from './gem';
import { houseMark } from './houseMark';
import { embossed, sheen } from './item';

const WIDTH = 260;
const HEIGHT = 164;

interface Tier {
  metal: Material;
  /** Metal of the medal, where it differs from the card. */
  medal?: Material;
  pattern: keyof typeof PATTERNS;
  /** Sides of the medal: the higher the tier, the rounder. */
  sides: number;
  nameSize: number;
  /** Stars on the card, of five. */
  stars: number;
}

const EBONY = material(['#000000', '#121016', '#2a2630', '#4a4450', '#c8b890', '#fff6dc']);

const TIERS = {
  bronze: { metal: material(RAMPS.bronze), pattern: 'rings', sides: 4, nameSize: 32, stars: 1 },
  silver: { metal: SILVER, pattern: 'stripes', sides: 5, nameSize: 32, stars: 2 },
  gold: { metal: GOLD, pattern: 'rays', sides: 6, nameSize: 32, stars: 3 },
  platinum: { metal: material(RAMPS.platinum), pattern: 'lattice', sides: 8, nameSize: 24.5, stars: 4 },
  diamond: { metal: material(RAMPS.diamond), medal: SILVER, pattern: 'facets', sides: 10, nameSize: 25.5, stars: 5 },
  premier: { metal: material(RAMPS.violet), medal: GOLD, pattern: 'rays', sides: 10, nameSize: 28, stars: 5 },
  elite: { metal: EBONY, medal: GOLD, pattern: 'lattice', sides: 10, nameSize: 32, stars: 5 },
  trelk: { metal: material(RAMPS.teal), medal: SILVER, pattern: 'rings', sides: 8, nameSize: 32, stars: 5 },
} as const satisfies Record<string, Tier>;

export type TierName = keyof typeof TIERS;

const plate = ({ metal, pattern }: Tier) => {
  const ground = linear(
    [
      stop(0, metal.at(0.72)),
      stop(0.28, metal.at(0.52)),
      stop(0.5, metal.at(0.4)),
      stop(0.74, metal.at(0.3)),
      stop(1, metal.at(0.46)),
    ],
    [0, 0],
    [0.35, 1],
  );
  const light =
    path(`M0 0H${WIDTH}V44Q130 74 0 58Z`, '#ffffff', { opacity: 0.16 }) +
    path('M150 -10L196 -10L116 174L70 174Z', '#ffffff', { opacity: 0.2 }) +
    path('M206 -10L216 -10L136 174L126 174Z', '#ffffff', { opacity: 0.24 }) +
    ellipse(130, 170, 130, 26, radial([stop(0, metal.white, 0.75), stop(1, metal.pale, 0)]));
  return within(
    roundedBox(7, 7, WIDTH - 14, HEIGHT - 14, 13),
    box(0, 0, WIDTH, HEIGHT, 0, ground) + group(PATTERNS[pattern](metal.at(0.86)), { opacity: 0.3 }) + light,
  );
};

const medal = ({ metal, medal: rim = metal, sides }: Tier, emblem: string) => {
  const shape = (radius: number, corner: number) => rounded(regularPoints(sides, radius), corner);
  const dark = metal.at(0.04);
  return (
    at(0, 5, path(shape(43, 8), dark, { opacity: 0.5, filter: blur(3) })) +
    path(shape(42, 8), dark) +
    path(shape(40, 7), sheen(rim), { filter: embossed(rim, 1.8) }) +
    path(shape(31, 5), vertical([metal.at(0.08), metal.at(0.3), metal.at(0.42)])) +
    emblem
  );
};

const stars = (count: number, dark: string) => {
  const gold = vertical(['#ffffff', '#ffe98a', '#ffb020']);
  const earned = swollen(star(5, 7, 3.6), dark, 1.8) + swollen(star(5, 7, 3.6), gold, 0.5);
  const open = path(star(5, 6, 3), dark, { opacity: 0.28 });
  return times(5, (i) => at(i * 17, 0, i < count ? earned : open)).join('');
};

/** A member card, 260 by 164 units, from its upper left corner. */
export const memberCard = (name: TierName, number = '0428 1177 0063') => {
  const tier: Tier = TIERS[name];
  const { metal, nameSize } = tier;
  const rank = tier.stars - 1;
  const dark = metal.at(0.04);
  const emblem =
    name === 'diamond'
      ? at(0, 1, gem({ size: 46, colour: 'blue' }))
      : at(0, -1, houseMark(metal), { scale: 0.46 + rank * 0.035 });
  const frame =
    box(1, 1, WIDTH - 2, HEIGHT - 2, 19, '#12021f') + box(3.5, 3.5, WIDTH - 7, HEIGHT - 7, 16.5, sheen(metal));
  const edgeLight = vertical([stop(0, '#ffffff', 0.95), stop(0.4, '#ffffff', 0.2), stop(1, '#ffffff', 0.45)]);
  const letters = vertical(['#ffffff', '#ffffff', metal.at(0.86)]);
  const small = { weight: 700, spacing: 3.2, ink: dark, inkWidth: 2.6, anchor: 'start' } as const;
  const digits = {
    weight: 600,
    spacing: 2,
    fill: name === 'elite' ? metal.pale : dark,
    opacity: 0.85,
    anchor: 'end',
  } as const;
  return [
    group(frame, { filter: drop(5, 5, 0.55) }),
    box(6, 6, WIDTH - 12, HEIGHT - 12, 14, dark),
    plate(tier),
    box(7.6, 7.6, WIDTH - 15.2, HEIGHT - 15.2, 12.6, 'none', { stroke: edgeLight, strokeWidth: 1.6 }),
    at(62, 78, medal(tier, emblem)),
    at(113, 50, word('MEMBER', 11, small)),
    at(112, 80, word(name.toUpperCase(), nameSize, { fill: letters, ink: dark, inkWidth: 6, anchor: 'start' })),
    at(117, 104, stars(tier.stars, dark)),
    at(240, 143, word(number, 11.5, digits)),
    rank > 1 ? at(228, 26, glint(10 + rank * 2.4)) : '',
    rank > 3 ? at(30, 138, glint(11)) : '',
  ].join('');
};
