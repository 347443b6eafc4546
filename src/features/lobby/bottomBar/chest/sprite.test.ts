/*
 * Tests the sprite's state functions without rendering, by playing scripts in which props and tick
 * counts alternate. `film` feeds props to `follow` and ticks to `step`, passing the state from one
 * to the next, and the frames it collects are compared with the expected list.
 */
import { follow, newSprite, step, type Wishes } from './sprite';

const LAST = 17;
const ready: Wishes = { shouldPlay: false, restart: true, showEnd: false };
const claiming: Wishes = { ...ready, shouldPlay: true };
const waiting: Wishes = { shouldPlay: false, restart: false, showEnd: true };

type Sprite = typeof newSprite;

/** Runs a script of props and tick counts, and returns the frames shown. */
const film = (script: (Wishes | number)[]) => {
  const frames: number[] = [];
  let sprite: Sprite = newSprite;
  for (const part of script) {
    if (typeof part !== 'number') sprite = follow(sprite, part, LAST);
    // Props take one turn, which records the frame they lead to without advancing it.
    for (let tick = 0; tick < (typeof part === 'number' ? part : 1); tick += 1) {
      if (typeof part === 'number' && sprite.isPlaying) sprite = step(sprite, LAST);
      // Repeats of a frame are dropped, so 30 ticks are enough to reach frame 17 and the surplus
      // leaves no trace.
      if (frames.at(-1) !== sprite.shown) frames.push(sprite.shown);
    }
  }
  return frames;
};

const all = Array.from({ length: LAST + 1 }, (_frame, index) => index);

// In the second case the early answer jumps from frame 2 to 17 and resets the position to 0, while
// the playback goes on; the next ticks therefore show 1 to 17.
test.each<[string, (Wishes | number)[], number[]]>([
  ['opens once while the answer is on its way, and stays empty', [ready, claiming, 30, waiting, 30], all],
  [
    'opens to its end though the answer came early',
    [ready, claiming, 2, waiting, 30],
    [0, 1, 2, LAST, ...all.slice(1)],
  ],
  [
    'is closed again after a claim in vain, and opens at the next',
    [ready, claiming, 30, ready, claiming, 30],
    [...all, ...all],
  ],
  ['does not go on after a claim that failed at once', [ready, claiming, 3, ready, 30], [0, 1, 2, 3, 0]],
  ['is ready again when the time is up', [waiting, ready], [LAST, 0]],
])('the chest %s', (_what, script, frames) => expect(film(script)).toEqual(frames));
