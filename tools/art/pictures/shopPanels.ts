// The shop's room, and the panel with the two tabs that stands in it.
import { label } from '../controls/label';
import { mix } from '../core/colour';
import { glint } from '../core/light';
import { linearAt, stop } from '../core/paint';
import type { Pictures } from '../core/picture';
import { at, group, path, stroke } from '../core/shapes';
import { edition } from '../editions';
import { coinBurst, coinPile, coinStack } from '../objects/coinHeaps';
import { crown } from '../objects/crown';
import { gem } from '../objects/gem';
import { hall } from '../places/hall';
import { METALS, OUTLINE } from '../tones';
import { stacks } from './offers';
import { halo, headline } from './poster';

/**
 * Drawn at the aspect ratio at which it is shown, then scaled to that of its file. The tabs take 16 % of its height.
 */
const PANEL = { width: 1000, height: 430, strip: 69 };
const [LEFT, RIGHT, TOP, FOOT, R] = [5, PANEL.width - 5, 5, PANEL.height - 5, 18];
const MIDDLE = PANEL.width / 2;

/** The panel and its open left tab as one outline, so that the rim runs around both. */
const OPEN = `M${LEFT} ${TOP + R}q0 -${R} ${R} -${R}H${MIDDLE - R}q${R} 0 ${R} ${R}V${PANEL.strip - R}q0 ${R} ${R} ${R}H${RIGHT - R}q${R} 0 ${R} ${R}V${FOOT - R}q0 ${R} -${R} ${R}H${LEFT + R}q-${R} 0 -${R} -${R}Z`;
const CLOSED = `M${MIDDLE - R} ${TOP + 8}H${RIGHT - R}q${R} 0 ${R} ${R}V${PANEL.strip + 30}H${MIDDLE - R}Z`;

const goodsPanel = (active: 'coins' | 'vip') => () => {
  const { metal, window, bar, barLight } = edition();
  const { width, height, strip } = PANEL;
  const down = (colours: Parameters<typeof linearAt>[0], to: number) => linearAt(colours, [0, 0], [0, to]);
  const rimmed = (shape: string, fill: string, rim: number) =>
    stroke(shape, OUTLINE, rim + 3.5) + path(shape, fill) + stroke(shape, down(METALS[metal].frame, height), rim);
  const ground = [stop(0, bar[0]), stop(0.14, bar[1]), stop(0.4, mix(bar[2], window[1], 0.6)), stop(1, window[1])];
  const shapes =
    rimmed(CLOSED, down([mix(bar[2], '#000000', 0.25), mix(bar[3], '#000000', 0.45)], strip), 2) +
    rimmed(OPEN, down(ground, height), 4);

  const tab = (name: 'coins' | 'vip', x: number, icon: string) => {
    const isOpen = name === active;
    const colours = isOpen ? undefined : [barLight, mix(barLight, bar[1], 0.3)];
    const letters = label(name.toUpperCase(), 42, { ink: mix(bar[3], '#000000', 0.4), inkWidth: 8, colours });
    return at(x, strip / 2 + (isOpen ? 4 : 7), at(32, 0, letters) + at(-14 - name.length * 15, 0, icon), {
      scale: isOpen ? 1 : 0.84,
    });
  };
  return group(
    (active === 'coins' ? shapes : group(shapes, { transform: `translate(${width} 0) scale(-1 1)` })) +
      tab('coins', width * 0.25, at(0, 10, coinStack({ size: 52, count: 5 }))) +
      tab('vip', width * 0.75, at(0, 0, crown(), { scale: 0.28 })),
    { transform: `scale(${2031 / width} ${1149 / height})` },
  );
};

const ROOM = { width: 760, height: 410 };

/** The panel leaves the top and the sides in sight; a sale's badge takes the upper right corner. */
const shopRoom = () => {
  const { width, height } = ROOM;
  const side =
    stacks(54, [
      [14, 380, 30],
      [52, 400, 20],
    ]) + at(30, 420, coinPile({ width: 150, height: 50, size: 34, rows: 4 }));
  return (
    hall({ ...ROOM, seed: 3 }) +
    at(width / 2, 50, halo(380, 0.5)) +
    at(width / 2, 110, coinBurst({ radius: 420, count: 64, smallest: 14, largest: 40, flat: 0.3, seed: 6 })) +
    side +
    group(side, { transform: `translate(${width} 0) scale(-1 1)` }) +
    at(width / 2, height + 12, coinPile({ width: 720, height: 30, size: 34, rows: 3 })) +
    at(252, 38, gem({ size: 36, colour: 'red' })) +
    at(508, 38, gem({ size: 36, colour: 'blue' })) +
    at(width / 2, 50, headline('STORE', 240, 44, 0.06)) +
    at(150, 26, glint(10)) +
    at(590, 22, glint(8))
  );
};

export const shopPanels: Pictures = {
  'Coin_Store_Assets/Default_Background.jpg': { ...ROOM, scale: 1.8, draw: shopRoom },
  'Coin_Store_Assets/COINS_tab_active.png': { width: 2031, height: 1149, draw: goodsPanel('coins') },
  'Coin_Store_Assets/VIP_tab_active.png': { width: 2031, height: 1149, draw: goodsPanel('vip') },
};
