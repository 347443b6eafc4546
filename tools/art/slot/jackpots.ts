import { label } from '../controls/label';
import { enamel, layers } from '../controls/surface';
import { at, box } from '../core/shapes';
import { inked, modelled } from '../icons/parts/figure';
import { GILT } from '../icons/parts/metal';
import { TONES, type ToneName } from '../tones';

export interface Jackpot {
  name: string;
  sum: string;
  tone: ToneName;
}

const [WIDTH, HEIGHT] = [106, 42];

/** A jackpot plate, from its upper left corner. */
export const jackpot = ({ name, sum, tone }: Jackpot) => {
  const { layer } = layers(WIDTH, HEIGHT, 12);
  const { ink } = TONES[tone];
  return inked(
    { colour: '#04103a', width: 1.2 },
    modelled({ depth: 1.6, softness: 1 }, layer(0, GILT), layer(3, enamel(TONES[tone]))),
    box(5, 5, 96, 13, 6, '#ffffff', { opacity: 0.26 }),
    at(WIDTH / 2, 12, label(name, 12, { ink })),
    box(7, 20, 92, 16, 8, '#14021f', { opacity: 0.6 }),
    at(WIDTH / 2, 28, label(sum, 12.5, { colours: ['#fffbe0', '#ffd23a'], ink: '#14021f', inkWidth: 1.6 })),
  );
};
