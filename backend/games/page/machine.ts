import parts from '../../pictures/common/app/images/games/slots/index.json';

/** The base path of the slot games' pictures. */
export const PICTURES = '/cdn/app/images/games/slots';

const { areas, grid } = parts;
export const { symbol: SYMBOL, winningCell: CELL_PICTURE, coin: COIN, digits: DIGITS } = parts;

// All positions on the machine are relative to the corner of its frame picture.
export const MACHINE = areas.frame;
export const CELL = grid.cell;
export const STEP = grid.cell.width + grid.gap;
const GRID = { x: grid.x - MACHINE.x, y: grid.y - MACHINE.y };
/** The window in which the reels spin. */
export const OPENING = { x: GRID.x - 3, y: GRID.y - 2, width: grid.width + 6, height: grid.height + 4 };

/** The paylines' number tabs, on both sides of the frame. */
export const TABS = parts.lines.map(({ tab: [x, y] }) => ({ x: x! - MACHINE.x, y: y! - MACHINE.y, size: parts.tab }));

export const middleOf = (reel: number, row: number) => ({
  x: GRID.x + reel * STEP + CELL.width / 2,
  y: GRID.y + row * CELL.height + CELL.height / 2,
});

/** The pictures' resolution, in pixels per unit. */
const SHARPEST = 2;

/** A canvas context in the machine's units, at the highest resolution that the screen and the pictures allow. */
export const sharpContext = (canvas: HTMLCanvasElement, units: number) => {
  const context = canvas.getContext('2d')!;
  const fit = () => {
    const { width, height } = canvas.getBoundingClientRect();
    const scale = Math.min(SHARPEST, (width / units) * window.devicePixelRatio);
    Object.assign(canvas, { width: Math.round(units * scale), height: Math.round((units * scale * height) / width) });
    context.setTransform(scale, 0, 0, scale, 0, 0);
  };
  fit();
  return { context, fit };
};
