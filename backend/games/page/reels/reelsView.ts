import { everyFrame, pause } from '../frames';
import { CELL, OPENING, sharpContext, STEP, SYMBOL } from '../machine';
import type { Symbols } from '../pictures';
import type { Sounds } from '../sounds';
import { standAt, type Stops } from '../../rules/reelStrips';
import { ROWS } from '../../rules/symbols';
import { makeReel, type Reel } from './reelMotion';

/** From this speed on, symbols are drawn blurred. */
const BLURRED_FROM = 11;
/** The delay between the starts of neighbouring reels. */
const START_AFTER_S = 0.03;
const MS = { fullSpeed: 400, firstStop: 620, nextStop: 210, hurriedStop: 45, suspense: 1500 };

/** The five reels, drawn on a canvas. */
export const makeReels = (canvas: HTMLCanvasElement, symbols: Symbols, first: Stops, sounds: Sounds) => {
  const { context, fit } = sharpContext(canvas, OPENING.width);
  /** The glow on a reel that may trigger the free games. */
  const suspense = document.querySelector<HTMLElement>('.suspense')!;
  const waiting: (() => void)[] = [];
  const reels = first.map((stop, reel) =>
    makeReel(reel, stop, () => {
      sounds.play('reel_stop');
      suspense.hidden = true;
      waiting[reel]?.();
    }),
  );
  let stopWatching: (() => void) | undefined;

  const drawSymbol = (reel: Reel, x: number, at: number) => {
    const name = reel.symbol(at);
    const y = (at - reel.place + 0.5) * CELL.height + 2;
    const size = SYMBOL.size * SYMBOL.atRest;
    const { sharp, blurred } = symbols[name];
    context.drawImage(Math.abs(reel.speed) < BLURRED_FROM ? sharp : blurred, x - size / 2, y - size / 2, size, size);
  };
  const draw = () => {
    context.clearRect(0, 0, OPENING.width, OPENING.height);
    for (const [index, reel] of reels.entries()) {
      const x = 3 + index * STEP + CELL.width / 2;
      // Rows outside the window are not drawn at rest, because some symbols are a little taller than their cell.
      const hidden = reel.isMoving ? 1 : 0;
      const top = Math.floor(reel.place);
      for (let at = top - hidden; at < top + ROWS + 2 * hidden; at += 1) drawSymbol(reel, x, at);
    }
  };
  const watch = () => {
    stopWatching ??= everyFrame((seconds) => {
      for (const reel of reels) reel.step(seconds);
      draw();
      if (reels.some(({ isMoving }) => isMoving)) return true;
      stopWatching = undefined;
      return false;
    });
  };
  draw();

  return {
    /** Call it after a resize. */
    fit() {
      fit();
      draw();
    },
    turn() {
      for (const [index, reel] of reels.entries()) reel.turn(index * START_AFTER_S);
      watch();
    },
    /** Stops the reels from left to right. Once `hurry` resolves, all stop as fast as they can. */
    async stopAt(stops: Stops, startedAt: number, hurry: Promise<unknown>) {
      let isHurried = false;
      void hurry.then(() => (isHurried = true));
      const since = () => performance.now() - startedAt;
      await pause(MS.fullSpeed - since());
      await pause(MS.firstStop - since(), hurry);
      const stand = standAt(stops);
      let bonuses = 0;
      const stopped: Promise<void>[] = [];
      for (const [index, reel] of reels.entries()) {
        if (bonuses === 2 && index >= 2 && !isHurried) {
          await stopped.at(-1);
          suspense.style.left = `${OPENING.x + 1 + index * STEP}px`;
          suspense.hidden = false;
          const endSound = sounds.play('near_win');
          await pause(MS.suspense, hurry);
          endSound();
        }
        stopped.push(new Promise((resolve) => (waiting[index] = resolve)));
        reel.land(stops[index]!);
        bonuses += stand[index]!.filter((symbol) => symbol === 'bonus').length;
        if (index < reels.length - 1)
          await pause(isHurried ? MS.hurriedStop : MS.nextStop, isHurried ? undefined : hurry);
      }
      await Promise.all(stopped);
    },
  };
};

export type Reels = ReturnType<typeof makeReels>;
