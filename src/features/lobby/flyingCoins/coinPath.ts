type Point = { x: number; y: number };

/** The number of coins, and the fraction of the animation that each one is in flight. */
export const COINS = 14;
const PART = 0.6;
const STEPS = 10;

/** Slow at first, as if thrown, and fast where it lands. */
const eased = (time: number) => time * time * (1.9 - 0.9 * time);

const between = (from: number, over: number, to: number, at: number) =>
  (1 - at) ** 2 * from + 2 * (1 - at) * at * over + at ** 2 * to;

/** An evenly spread pseudo-random offset from -1 to 1. */
const spread = (index: number) => 2 * ((index * 0.618) % 1) - 1;

/**
 * A coin's keyframes over the animation's 0 to 1. The coins start one after another, fan out and meet at the target.
 */
export const coinPath = (index: number, from: Point, to: Point) => {
  const start = (index / (COINS - 1)) * (1 - PART);
  const [width, height] = [from.x - to.x, from.y - to.y];
  const over = {
    x: from.x - width * (0.3 + 0.25 * spread(index)),
    y: to.y + height * (0.15 + 0.35 * spread(index + 5)),
  };
  const steps = Array.from({ length: STEPS + 1 }, (_step, step) => step / STEPS);
  return {
    at: steps.map((step) => start + PART * step),
    x: steps.map((step) => between(from.x, over.x, to.x, eased(step))),
    y: steps.map((step) => between(from.y, over.y, to.y, eased(step))),
  };
};
