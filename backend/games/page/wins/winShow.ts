/*
 * Draws the wins of a spin over the reels. `show` turns the spin into scenes, and a frame loop
 * redraws the current one from scratch, with `index` and `ms` telling which scene it is and how
 * long it has been on. `end` holds the function that stops the loop. `show` calls `clear` first,
 * so two loops never share the canvas, and a spin without wins leaves it empty.
 */
import { PAYLINES } from '../../rules/paytable';
import type { Spin } from '../../rules/playRound';
import { standAt } from '../../rules/reelStrips';
import type { SymbolName } from '../../rules/symbols';
import { everyFrame } from '../frames';
import { CELL_PICTURE, MACHINE, middleOf, OPENING, sharpContext, SYMBOL, TABS } from '../machine';
import { picture, type Symbols } from '../pictures';

type Place = { reel: number; row: number; symbol: SymbolName };
/** Paylines and their winning cells that are shown together. */
type Scene = { lines: number[]; places: Place[] };

/**
 * `all` and `line` are how long the combined scene and each later one stay. `draw` and `pop` are
 * the lengths of the animations, and `between` is the delay from one reel to the next.
 */
const MS = { all: 1300, line: 1700, draw: 260, pop: 260, between: 55 };

/** All wins together, then one after the other. */
const scenesOf = ({ wins, stops, freeGames }: Spin): Scene[] => {
  const stand = standAt(stops);
  const place = (reel: number, row: number) => ({ reel, row, symbol: stand[reel]![row]! });
  const scenes: Scene[] = wins.map(({ line, count }) => ({
    lines: [line],
    places: PAYLINES[line]!.slice(0, count).map((row, reel) => place(reel, row)),
  }));
  // This goes by the free games granted, not by the symbols: a spin whose free games were cut to 0
  // by the limit gets no bonus scene.
  if (freeGames) {
    const all = stand.flatMap((rows, reel) => rows.map((_symbol, row) => place(reel, row)));
    scenes.push({ lines: [], places: all.filter(({ symbol }) => symbol === 'bonus') });
  }
  if (scenes.length < 2) return scenes;
  // Lines can share cells: the first two both start in the top left one. Keyed by reel and row,
  // such a cell is drawn once in the combined scene.
  const places = new Map(scenes.flatMap((scene) => scene.places).map((one) => [`${one.reel} ${one.row}`, one]));
  return [{ lines: scenes.flatMap(({ lines }) => lines), places: [...places.values()] }, ...scenes];
};

/** The scale of a winning cell as it pops. */
const sizeAt = (ms: number) => {
  const part = Math.min(1, ms / MS.pop);
  // The scale starts at 0.8, overshoots to about 1.02 after some 150 ms and settles at 1.
  return 1 + 0.2 * (2.7 * (part - 1) ** 3 + 1.7 * (part - 1) ** 2);
};

/** Cycles through the winning lines until it is stopped. */
export const makeWinShow = (canvas: HTMLCanvasElement, symbols: Symbols) => {
  const cell = picture('winning-cell');
  const lines = TABS.map(({ x, y, size }, line) => {
    const name = `lines/${line + 1}`;
    const tab = picture(`${name}-tab`);
    tab.style.cssText = `left: ${x - size / 2}px; top: ${y - size / 2}px; width: ${size}px`;
    return { course: picture(name), tab, litTab: picture(`${name}-tab-active`) };
  });
  // The tabs come before the canvas in the document, and the canvas paints its own copies while
  // wins are shown.
  canvas.before(...lines.map(({ tab }) => tab));
  const { context, fit } = sharpContext(canvas, MACHINE.width);
  let end: (() => void) | undefined;

  const drawAround = (image: CanvasImageSource, x: number, y: number, width: number, height = width) =>
    context.drawImage(image, x - width / 2, y - height / 2, width, height);

  const drawLine = (line: number, part: number) => {
    const { course } = lines[line]!;
    // The line is revealed from its number tab; odd numbers are on the left.
    const shown = MACHINE.width * part;
    // `line` counts from 0, so an odd index is an even number, with its tab on the right. Half way
    // through, such a line shows its right half.
    const left = line % 2 ? MACHINE.width - shown : 0;
    const scale = course.naturalWidth / MACHINE.width;
    if (shown)
      context.drawImage(course, left * scale, 0, shown * scale, course.naturalHeight, left, 0, shown, MACHINE.height);
  };
  /** The number tabs are on the frame. While wins are shown they are also drawn over the winning cells. */
  const drawTabs = (winning: readonly number[]) => {
    for (const [line, { x, y, size }] of TABS.entries()) {
      const { tab, litTab } = lines[line]!;
      drawAround(winning.includes(line) ? litTab : tab, x, y, size);
    }
  };
  const drawPlace = ({ reel, row, symbol }: Place, ms: number) => {
    // The time is negative until the reel's turn comes: cells on reel 3 appear 165 ms into the
    // scene.
    if (ms < 0) return;
    const scale = sizeAt(ms);
    const { x, y } = middleOf(reel, row);
    drawAround(cell, x, y, CELL_PICTURE.width * scale, CELL_PICTURE.height * scale);
    // Swells and shrinks the symbol by 5 %, once in about 1.2 s.
    const breath = 1 + 0.05 * Math.sin(ms / 190);
    drawAround(symbols[symbol].sharp, x, y, SYMBOL.size * SYMBOL.winning * scale * breath);
  };
  const clear = () => {
    end?.();
    end = undefined;
    context.clearRect(0, 0, MACHINE.width, MACHINE.height);
  };
  // The order sets the layers: the shade over the reels, then lines, cells and tabs. `ms` counts
  // from the start of the scene.
  const draw = (scene: Scene, ms: number) => {
    context.clearRect(0, 0, MACHINE.width, MACHINE.height);
    context.fillStyle = 'rgb(4 4 32 / 0.42)';
    context.beginPath();
    context.roundRect(OPENING.x, OPENING.y, OPENING.width, OPENING.height, 13);
    context.fill();
    for (const line of scene.lines) drawLine(line, Math.min(1, ms / MS.draw));
    for (const place of scene.places) drawPlace(place, ms - place.reel * MS.between);
    drawTabs(scene.lines);
  };

  return {
    fit,
    clear,
    show(spin: Spin) {
      clear();
      const scenes = scenesOf(spin);
      if (!scenes.length) return;
      let [index, ms] = [0, 0];
      end = everyFrame((seconds) => {
        ms += seconds * 1000;
        // With several scenes, index 0 is the combined one and comes round again after the last. A
        // single scene is never restarted, so its line and cells animate in only once.
        if (scenes.length > 1 && ms > (index ? MS.line : MS.all)) {
          index = (index + 1) % scenes.length;
          ms = 0;
        }
        draw(scenes[index]!, ms);
        return true;
      });
    },
  };
};

export type WinShow = ReturnType<typeof makeWinShow>;
