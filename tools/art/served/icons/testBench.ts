import { times } from '../../core/geometry';
import { shine } from '../../core/light';
import { vertical } from '../../core/paint';
import { at, line, path } from '../../core/shapes';
import type { Game } from '../../icons/gameIcon';
import { inked, modelled } from '../../icons/parts/figure';
import { cog, COPPER, GILT, rivet } from '../../icons/parts/metal';
import { backdrop, darkCorners } from '../../icons/scenery';
import { aroundTile, band, downTheTile, SILVER_BAND, tileFrame } from '../../icons/tile';
import { screwdriver, spanner } from './tools';

const blueprint = () => {
  const grid = times(16, (i) => `M${i * 20} 0V300M0 ${i * 20}H300`).join('');
  const sketch =
    'M40 60H96V104H40ZM58 60V104M76 60V104M214 70a26 26 0 1 0 52 0a26 26 0 1 0 -52 0M240 34V106M204 70H276';
  return line(grid, '#8ad0ff', 1, { opacity: 0.35 }) + line(sketch, '#d8f2ff', 2.2, { opacity: 0.6 });
};

/** Tools on a plan: the hidden game for developers. */
export const testBench: Game = {
  name: 'Test Bench',
  scene: () => [
    backdrop(vertical(['#2a8ad8', '#125aa8', '#06306a'])),
    blueprint(),
    shine(150, 110, 130, '#a8e4ff', 0.6),
    darkCorners('#02183a', 0.5),
  ],
  frame: () =>
    tileFrame({
      bands: [band(3, SILVER_BAND), band(12, downTheTile('#ffe04a', '#ffc21a', '#d08a00')), band(3, SILVER_BAND)],
      seam: '#1a1408',
      ornaments: [
        aroundTile(44, 9, () => path('M-7 5.6L1 -5.6H8L0 5.6Z', '#1c1a24')),
        rivet(33, 31, 5),
        rivet(267, 31, 5),
      ],
    }),
  light: { colour: '#d8f4ff', softness: 8, opacity: 0.7 },
  figure: () => [
    inked(
      '#0a1a34',
      at(150, 116, modelled({ depth: 4, softness: 3 }, cog(62, 12, GILT, 0.42))),
      at(206, 170, modelled({ depth: 3, softness: 2 }, cog(28, 9, COPPER, 0.36))),
      at(146, 118, spanner(), { turn: 42, scale: 1.04 }),
      at(154, 118, screwdriver(), { turn: -42, scale: 1.04 }),
    ),
  ],
  glints: [[214, 62, 11]],
  title: {
    lines: [
      { text: 'TEST', y: 225, width: 104, height: 22, spacing: 60, fill: vertical(['#ffffff', '#bfe9ff']) },
      { text: 'BENCH', y: 278, width: 238, height: 46, top: 7, bottom: -3 },
    ],
    fill: vertical(['#ffffff', '#fff2a0', '#ffc81a', '#e88a00']),
    rim: '#fff6cc',
    outline: '#0a2450',
    side: '#04122a',
  },
};
