/*
 * Checks when browser sounds are heard, using fakes for the speaker, the file and the audio nodes.
 * `touch` and `sleep` switch the fake speaker on and off, and `heard` counts the nodes started
 * minus those stopped. Players are made while the speaker is asleep, so each test decides when the
 * first touch comes.
 */
import { createSoundPlayer } from '.';
import { speaker } from './speaker';

jest.mock('expo-asset', () => ({ Asset: { fromModule: () => ({ uri: '/a.mp3' }) } }));
// Jest moves this call above the imports, so the fake's state lives inside the factory.
jest.mock('./speaker', () => {
  let [isAwake, waiting] = [false, [] as (() => void)[]];
  return {
    speaker: {
      context: () => (isAwake ? { currentTime: 0 } : undefined),
      isAwake: () => isAwake,
      whenAwake: (start: () => void) => void waiting.push(start),
      hasTimeForLongSounds: async () => {},
      decode: async () => ({ duration: 64 }),
      touch() {
        // Must come before the queued starts, which give up while `context` is undefined.
        isAwake = true;
        for (const start of waiting.splice(0)) start();
      },
      sleep() {
        isAwake = false;
        waiting = [];
      },
    },
  };
});
const { touch, sleep } = speaker as unknown as { touch: () => void; sleep: () => void };

/** How many sounds are heard at once. */
let heard = 0;
/**
 * Serves as both source and gain node. Gain nodes are never started, so they do not affect the
 * count, and `connect` returns its argument to keep the chain going.
 */
class Part {
  gain = { linearRampToValueAtTime() {}, setTargetAtTime() {} };
  connect = (next: unknown) => next;
  addEventListener() {}
  start = () => void (heard += 1);
  stop = () => void (heard -= 1);
}

const make = async (loops: boolean) => {
  const player = createSoundPlayer(1, { loops, onFail: () => {} });
  // Gives the promises of the loading a chance to settle before the player is used.
  await new Promise(setImmediate);
  return player;
};

beforeEach(() => {
  heard = 0;
  sleep();
  const fetch = async () => ({ ok: true, arrayBuffer: async () => new ArrayBuffer(0) });
  Object.assign(globalThis, { fetch, AudioBufferSourceNode: Part, GainNode: Part });
});

test('music waits for the first touch, an effect does not', async () => {
  const [music, click] = await Promise.all([make(true), make(false)]);
  music.play();
  click.play();
  expect(heard).toBe(0);
  touch();
  expect([heard, music.isPlaying(), click.isPlaying()]).toEqual([1, true, false]);
});

test('music that is told to play several times is heard once', async () => {
  const music = await make(true);
  music.play();
  music.play();
  // Both calls have queued a start; the first one clears `isDue`, so the second does nothing.
  touch();
  music.play();
  expect(heard).toBe(1);
});

test.each([
  ['goes on after a pause', [], 1],
  ['told to play during a pause, starts after it', ['play'], 1],
  ['stopped during a pause, stays silent', ['stop'], 0],
  ['paused twice, goes on all the same', ['pause'], 1],
] as const)('music %s', async (_what, meanwhile, after) => {
  const music = await make(true);
  touch();
  music.play();
  music.pause();
  for (const step of meanwhile) music[step]();
  expect(heard).toBe(0);
  music.resume();
  expect(heard).toBe(after);
});
