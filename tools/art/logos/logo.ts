import { radial } from '../core/paint';
import type { Picture } from '../core/picture';
import { at, box } from '../core/shapes';
import { corvast } from './corvast';
import { dmu } from './dmu';
import { kez } from './kez';
import { plix } from './plix';
import { quilborne } from './quilborne';
import { tolve } from './tolve';
import { vo } from './vo';

const WIDTH = 300;
const HEIGHT = 170;

/** Each mark is drawn round 0, 0 and stands on its own ground: light in the middle, dark at the edge. */
const LOGOS = {
  Corvast: { mark: corvast, ground: ['#4a0a86', '#1c0433'] },
  Tolve: { mark: tolve, ground: ['#1450c8', '#092870'] },
  Kez: { mark: kez, ground: ['#ffd23a', '#ff8a1e'] },
  DMU: { mark: dmu, ground: ['#7a2030', '#38101a'] },
  Plix: { mark: plix, ground: ['#3a2a8a', '#1a1050'] },
  VO: { mark: vo, ground: ['#2c2430', '#0e0a10'] },
  Quilborne: { mark: quilborne, ground: ['#00607c', '#003348'] },
};
export type Operator = keyof typeof LOGOS;
export const OPERATORS = Object.keys(LOGOS) as Operator[];

/** The logo of an operator on its tile. */
export const logo = (operator: Operator): Picture => ({
  width: WIDTH,
  height: HEIGHT,
  draw: () => {
    const { mark, ground } = LOGOS[operator];
    const edge = { stroke: '#ffffff', strokeOpacity: 0.16, strokeWidth: 2 };
    return (
      box(0, 0, WIDTH, HEIGHT, 18, radial(ground, { centre: [0.5, 0.42], radius: 0.72 })) +
      box(1, 1, WIDTH - 2, HEIGHT - 2, 17, 'none', edge) +
      at(WIDTH / 2, HEIGHT / 2, mark())
    );
  },
});
