// The pictures of one theme: its symbols and scenery.
import { mix } from '../../core/colour';
import { filter } from '../../core/filters';
import { times } from '../../core/geometry';
import { stop, vertical, type Stop } from '../../core/paint';
import type { Picture, Pictures } from '../../core/picture';
import { at, box, feathered, group, path } from '../../core/shapes';
import { GRID } from '../../slot/grid';
import { landscape } from '../../slot/landscape';
import { panel } from '../../slot/panel';
import { reelFrame, reels } from '../../slot/reels';
import type { SlotTheme } from '../../slot/theme';
import { AREAS, BACKGROUND, SYMBOL, type Area } from './places';

/** One area of the screen, cropped into a picture of its own. */
export const cut = ({ x, y, width, height }: Area, draw: () => string, scale = 2): Picture => ({
  width,
  height,
  scale,
  draw: () => at(-x, -y, draw()),
});

/** The scenery, with more sky above and more ground below for screens that are less wide. */
const scenery = ({ landscape: land, props }: SlotTheme) => {
  const { y, width, height } = BACKGROUND;
  const [light, middle, dark] = land.ground;
  const wave = (top: number, bend: number, colours: readonly Stop[]) =>
    path(`M0 ${top}Q${width * 0.26} ${top - bend} ${width / 2} ${top}T${width} ${top}V${height}H0Z`, vertical(colours));
  return (
    box(0, 0, width, 1 - y, 0, land.sky[0]!) +
    at(0, -y, landscape(land, props()).join('')) +
    box(0, 389 - y, width, height - 389 + y, 0, dark) +
    wave(484, 16, [mix(light, middle, 0.5), stop(0.3, middle), dark]) +
    wave(548, -18, [mix(light, middle, 0.35), stop(0.35, middle), dark])
  );
};

/** The shadows that the window's edges cast on the reels. */
const openingShade = ({ colours: { ink } }: SlotTheme) => {
  const shade = (y: number, from: number, to: number) =>
    box(GRID.x - 3, y, GRID.width + 6, 26, 0, vertical([stop(0, ink, from), stop(1, ink, to)]));
  return shade(GRID.y - 3, 0.75, 0) + shade(GRID.y + GRID.height - 22, 0, 0.4);
};

/** A symbol with motion blur, for a spinning reel. */
const rushing = (symbol: string) => group(symbol, { filter: filter('<feGaussianBlur stdDeviation="0.6 9"/>', 0.3) });

export const themePictures = (theme: SlotTheme): Pictures => {
  const { size } = SYMBOL;
  const centred = (draw: () => string, scale = 2): Picture => ({
    width: size,
    height: size,
    scale,
    // Feathered, because some glows extend beyond the cell.
    draw: () => feathered(size, size, 9, at(size / 2, size / 2, draw())),
  });
  const symbols = Object.entries(theme.symbols).flatMap(([role, { draw }]) => [
    [`symbols/${role}.png`, centred(draw)] as const,
    [`symbols/${role}-blurred.png`, centred(() => rushing(draw()), 1.4)] as const,
  ]);
  return {
    'background.jpg': { width: BACKGROUND.width, height: BACKGROUND.height, scale: 2, draw: () => scenery(theme) },
    'reels.png': cut(AREAS.reels, () =>
      reels(
        theme,
        times(5, () => []),
      ),
    ),
    'frame.png': cut(AREAS.frame, () => openingShade(theme) + reelFrame(theme)),
    'panel.png': cut(AREAS.panel, () => panel(theme, { balance: '', bet: '', win: '' })),
    ...Object.fromEntries(symbols),
  };
};
