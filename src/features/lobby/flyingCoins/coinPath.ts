type Point = { x: number; y: number };

/** How many coins fly, and how much of the flight each needs. */
export const COINS = 14;
const PART = 0.6;
const STEPS = 10;

/** Slow at first, as if thrown, and fast where it lands. */
const eased = (time: number) => time * time * (1.9 - 0.9 * time);

const between = (from: number, over: number, to: number, at: number) =>
  (1 - at) ** 2 * from + 2 * (1 - at) * at * over + at ** 2 * to;

/** Spreads the coins evenly, without a pattern: -1 to 1. */
const spread = (index: number) => 2 * ((index * 0.618) % 1) - 1;

/** Where a coin is while the flight goes from 0 to 1: all leave one place in a spray, one after another, and meet again. */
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
