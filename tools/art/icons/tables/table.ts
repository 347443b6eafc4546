// What all table games share: the felt, and a frame of gold and lacquer with the four suits at its corners.
import { drop } from '../../core/filters';
import { times } from '../../core/geometry';
import { radial, vertical } from '../../core/paint';
import { at, circle, group, path } from '../../core/shapes';
import { playingCard, SUITS, type Suit } from '../../objects/playingCards';
import { inked } from '../parts/figure';
import { GILT } from '../parts/metal';
import { backdrop, darkCorners, rays } from '../scenery';
import { aroundTile, band, downTheTile, GOLD_BAND, tileFrame } from '../tile';

const ORDER: readonly Suit[] = ['spade', 'heart', 'club', 'diamond'];

/** Lit cloth with a faint pattern of suits. */
export const felt = (light: string, colour: string, shade: string) => {
  const pattern = times(25, (i) => {
    const [row, column] = [Math.floor(i / 5), i % 5];
    return at(30 + column * 60 + (row % 2) * 30, 36 + row * 54, path(SUITS[ORDER[(row + column) % 4]!], '#ffffff'), {
      scale: 0.36,
    });
  });
  return [
    backdrop(radial([light, colour, shade], { centre: [0.5, 0.4], radius: 0.75 })),
    group(pattern.join(''), { opacity: 0.09 }),
    rays({ from: [150, 110], radius: 240, count: 16, opacity: 0.28, turn: 6 }),
    darkCorners(shade, 0.5),
  ];
};

export const tableFrame = (light: string, lacquer: string, shade: string) => {
  const boss = (x: number, y: number, suit: Suit) => {
    const plate = circle(0, 0, 15, GILT) + circle(0, 0, 11.5, vertical(['#3a1030', '#12040f']));
    const red = suit === 'heart' || suit === 'diamond';
    const sign = path(SUITS[suit], red ? vertical(['#ff8a9a', '#f0203f']) : '#ffffff');
    return inked({ colour: '#1a0a08', width: 1.3 }, at(x, y, plate + at(0, 0, sign, { scale: 0.21 })));
  };
  return tileFrame({
    bands: [band(4, GOLD_BAND), band(8, downTheTile(light, lacquer, shade)), band(3, GOLD_BAND)],
    seam: '#1a0a08',
    ornaments: [
      aroundTile(52, 8, (i) => (i % 13 ? circle(0, 0, 1.5, '#ffe9a0', { opacity: 0.85 }) : '')),
      boss(33, 31, 'spade') + boss(267, 31, 'heart') + boss(33, 265, 'diamond') + boss(267, 265, 'club'),
    ],
  });
};

/** A card on the felt. It brings its own outline and only needs a shadow. */
export const dealt = (rank: string, suit: Suit, place: { x: number; y: number; scale: number; turn: number }) =>
  group(at(place.x, place.y, playingCard(rank, suit), place), { filter: drop(5, 4, 0.5) });
