import { symbolAt } from '../../rules/reelStrips';

/** Symbols per second. */
export const FULL_SPEED = 27;
const START_S = 0.27;
/** The number of symbols over which a reel slows down. */
const LANDING = 3;
/** How far it overshoots its stop. */
const BOUNCE = 1.35;

const SLOPE = BOUNCE + 3;
/** An ease-out from 0 to 1 that overshoots a little. */
const settle = (part: number) => 1 + (BOUNCE + 1) * (part - 1) ** 3 + BOUNCE * (part - 1) ** 2;

type Motion =
  | { kind: 'rest' }
  | { kind: 'turning'; since: number }
  | { kind: 'landing'; since: number; stop: number; way: number; seconds: number; hasHit: boolean };

/** One reel. `place` is the strip index of its top row, fractional while it moves. */
export const makeReel = (reel: number, stop: number, onHit: () => void) => {
  let place = stop;
  let speed = 0;
  let motion: Motion = { kind: 'rest' };

  return {
    get place() {
      return place;
    },
    get speed() {
      return speed;
    },
    get isMoving() {
      return motion.kind !== 'rest';
    },
    symbol: (at: number) => symbolAt(reel, at),
    /** Starts spinning after `delay` seconds. */
    turn: (delay: number) => void (motion = { kind: 'turning', since: -delay }),
    /** Stops at `to`. The strip jumps for this, which is invisible at full speed. */
    land(to: number) {
      const way = LANDING + (place - Math.floor(place));
      motion = { kind: 'landing', since: 0, stop: to, way, seconds: (SLOPE * way) / FULL_SPEED, hasHit: false };
    },
    step(seconds: number) {
      if (motion.kind === 'rest') return;
      motion.since += seconds;
      if (motion.kind === 'turning') {
        // Winds back a little before it accelerates.
        const part = Math.max(0, Math.min(1, motion.since / START_S));
        speed = FULL_SPEED * part * part * (2.2 * part - 1.2);
        place -= speed * seconds;
        return;
      }
      const part = Math.min(1, motion.since / motion.seconds);
      const before = place;
      place = motion.stop + motion.way * (1 - settle(part));
      speed = seconds ? Math.abs(before - place) / seconds : speed;
      if (!motion.hasHit && place <= motion.stop) {
        motion.hasHit = true;
        onHit();
      }
      if (part === 1) {
        place = motion.stop;
        speed = 0;
        motion = { kind: 'rest' };
      }
    },
  };
};

export type Reel = ReturnType<typeof makeReel>;
