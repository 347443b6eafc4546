/*
 * Spins one reel for a second, lands it and checks the path at several frame rates.
 */
import { makeReel } from './reelMotion';

test.each([24, 60, 144])('a reel comes to rest on its stop without a jump, at %i frames a second', (frames) => {
  let hits = 0;
  const reel = makeReel(0, 4, () => (hits += 1));
  reel.turn(0);
  for (let frame = 0; frame < frames; frame += 1) reel.step(1 / frames);
  // The place falls below zero while turning, and the second modulo keeps the fraction positive:
  // -0.25 becomes 0.75.
  const part = ((reel.place % 1) + 1) % 1;
  reel.land(17);
  // A step of no time applies the strip's jump alone, which must keep the fraction.
  reel.step(0);
  expect(((reel.place % 1) + 1) % 1).toBeCloseTo(part);

  let farthest = reel.place;
  for (let frame = 0; frame < frames; frame += 1) {
    const before = reel.place;
    reel.step(1 / frames);
    // Slightly above the full speed of 27 symbols a second.
    expect(Math.abs(before - reel.place)).toBeLessThan(30 / frames);
    farthest = Math.min(farthest, reel.place);
  }
  expect(reel.place).toBe(17);
  expect(farthest).toBeLessThan(17);
  expect(farthest).toBeGreaterThan(16.5);
  expect(hits).toBe(1);
});
