import { vertical } from '../../core/paint';
import { at, circle, flipped, path } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { ball } from '../parts/figure';
import { bubble, coral, farSand, shell } from '../parts/sea';
import { backdrop, darkCorners, rays } from '../scenery';
import { aroundTile, band, downTheTile, SILVER_BAND, tileFrame } from '../tile';

const rimPearl = (i: number) =>
  circle(0, 0, i % 7 ? 3 : 5.6, ball('#ffffff', '#f3dff5', '#9d8ed0'), { stroke: '#0a3a66', strokeWidth: 0.8 });

/** An open shell with its pearl in a shallow, sunny sea. */
export const pearlHollow: Game = {
  name: 'Pearl Hollow',
  scene: () => [
    backdrop(vertical(['#7df3ea', '#12b6c8', '#04699c', '#052c5e'])),
    rays({ from: [150, -60], radius: 330, count: 22, colour: '#eaffff', opacity: 0.55, turn: 4, share: 0.42 }),
    farSand('M0 210Q40 180 80 196Q130 170 190 196Q240 178 300 204V300H0Z', '#06497c'),
    path('M0 232Q70 206 150 224Q230 206 300 230V300H0Z', vertical(['#fff0c0', '#e8cf9a', '#3fa0a8'])),
    at(48, 236, coral('#ff7a4a', '#a92a1e'), { scale: 1.15 }),
    at(254, 238, flipped(coral('#ffb52e', '#b35a06')), { scale: 1.2 }),
    darkCorners('#00204a', 0.5),
  ],
  frame: () =>
    tileFrame({
      bands: [band(4, SILVER_BAND), band(6, downTheTile('#6ff0e6', '#0c9db8', '#07507f')), band(3, SILVER_BAND)],
      shade: '#04508a',
      ornaments: [aroundTile(28, 7, rimPearl)],
    }),
  light: { colour: '#dcffff', softness: 11, opacity: 0.85 },
  figure: () => [
    at(150, 122, shell(), { scale: 1.06 }),
    bubble(52, 72, 12) + bubble(70, 46, 6) + bubble(246, 64, 9) + bubble(232, 90, 5),
  ],
  glints: [[176, 92, 13]],
  title: {
    lines: [
      { text: 'PEARL', y: 250, width: 236, height: 52, top: 12, bottom: 2 },
      { text: 'HOLLOW', y: 281, width: 138, height: 19, spacing: 60, fill: vertical(['#ffffff', '#ffd1ee']) },
    ],
    fill: vertical(['#ffffff', '#c8fbff', '#35c8e6']),
    rim: '#e9ffff',
    outline: '#06306b',
    side: '#031a40',
  },
};
