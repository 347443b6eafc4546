/*
 * Animates coins on a canvas with a frame loop that ends when nothing is left to launch or draw.
 * `start` sets `left`, the number of coins still to launch; each frame launches those that are
 * due, moves and draws the ones in flight, and drops those that fell out of sight. `stop` only
 * sets `left` to 0, so coins in the air finish their fall.
 */
import { everyFrame } from '../frames';
import { COIN } from '../machine';
import { picture } from '../pictures';

type Coin = { x: number; y: number; vx: number; vy: number; size: number; turn: number; spin: number; tilt: number };

const GRAVITY = 1500;

/** Coins that fly up from the foot of the screen and fall. */
export const makeCoinShower = (canvas: HTMLCanvasElement) => {
  const context = canvas.getContext('2d')!;
  /** A sprite sheet with the frames of one rotation, side by side. */
  const turn = picture('coin');
  const coins: Coin[] = [];
  let left = 0;
  let isRunning = false;

  const fly = (width: number, height: number): Coin => {
    const side = Math.random() - 0.5;
    // Coins start in the middle half of the width and drift towards the centre, with some scatter.
    // The launch speed is the root of 2 * GRAVITY * rise, so they climb 0.65 to 1.15 times the
    // canvas height.
    return {
      x: width * (0.5 + side * 0.5),
      y: height + 30,
      vx: -side * width * 0.35 + (Math.random() - 0.5) * 300,
      vy: -Math.sqrt(2 * GRAVITY * height * (0.65 + Math.random() * 0.5)),
      size: height * (0.06 + Math.random() * 0.05),
      turn: Math.random() * COIN.steps,
      spin: 12 + Math.random() * 14,
      tilt: Math.random() * 6,
    };
  };

  return {
    /** Launches `count` coins, about 60 per second. */
    start(count: number) {
      left = count;
      // The running loop picks up the new `left`. A second loop would move each coin twice per
      // frame.
      if (isRunning) return;
      isRunning = true;
      const ratio = Math.min(window.devicePixelRatio, 2);
      const { clientWidth: width, clientHeight: height } = canvas;
      Object.assign(canvas, { width: width * ratio, height: height * ratio });
      let due = 0;
      everyFrame((seconds) => {
        due += seconds * 60;
        // `due` carries fractions over: a frame of 0.02 s adds 1.2, which launches one coin and
        // keeps 0.2. It is also used up while `left` is 0, so no backlog bursts out later.
        for (; due >= 1; due -= 1) if (left > 0) left = (coins.push(fly(width, height)), left - 1);
        context.setTransform(1, 0, 0, 1, 0, 0);
        context.clearRect(0, 0, canvas.width, canvas.height);
        for (const coin of coins) {
          coin.vy += GRAVITY * seconds;
          coin.x += coin.vx * seconds;
          coin.y += coin.vy * seconds;
          coin.turn += coin.spin * seconds;
          const [cos, sin] = [Math.cos(coin.tilt), Math.sin(coin.tilt)];
          context.setTransform(ratio * cos, ratio * sin, -ratio * sin, ratio * cos, coin.x * ratio, coin.y * ratio);
          const [side, step] = [turn.naturalHeight, Math.floor(coin.turn) % COIN.steps];
          context.drawImage(turn, step * side, 0, side, side, -coin.size / 2, -coin.size / 2, coin.size, coin.size);
        }
        const inSight = coins.filter(({ y, vy }) => y < height + 60 || vy < 0);
        coins.splice(0, coins.length, ...inSight);
        isRunning = left > 0 || coins.length > 0;
        return isRunning;
      });
    },
    stop: () => void (left = 0),
  };
};

export type CoinShower = ReturnType<typeof makeCoinShower>;
