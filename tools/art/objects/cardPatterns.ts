// The faint pattern in the ground of a member card, one for each tier. Cards are 260 by 164 units.
import { disc, fan, points, polygon, times } from '../core/geometry';
import { at, path, stroke } from '../core/shapes';

const lines = (outline: string, colour: string, width: number) => stroke(outline, colour, width);

const CORNERS = points('0,0 90,30 180,0 270,40 40,90 130,100 220,92 0,170 90,170 180,170 270,170 270,110 0,60');
/** Triangles between the corners, as on a cut stone. */
const FACETS = '0-1-4 1-2-5 1-4-5 2-3-6 2-5-6 4-7-8 4-5-8 5-8-9 5-6-9 6-9-10 6-11-10 3-6-11 0-4-12 12-4-7'
  .split(' ')
  .map((facet) => facet.split('-').map((corner) => CORNERS[Number(corner)]!));

export const PATTERNS = {
  rings: (colour: string) => lines(times(9, (i) => disc(18 + i * 17, [232, 40])).join(''), colour, 1.6),
  stripes: (colour: string) => lines(times(30, (i) => `M${i * 14 - 60} 0l90 170`).join(''), colour, 1.4),
  rays: (colour: string) => at(62, 78, path(fan(36, 300, 4), colour, { opacity: 0.6 })),
  lattice: (colour: string) =>
    lines(
      times(126, (i) => `M${(i % 14) * 22} ${Math.floor(i / 14) * 22 - 11}l11 11l-11 11l-11 -11Z`).join(''),
      colour,
      1.3,
    ),
  facets: (colour: string) =>
    FACETS.map((corners, i) =>
      path(polygon(corners), i % 3 === 0 ? '#ffffff' : colour, { opacity: [0.3, 0.18, 0.4][i % 3] }),
    ).join(''),
};
