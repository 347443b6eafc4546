let context: AudioContext | undefined;
let decoder: OfflineAudioContext | undefined;
const waiting: (() => void)[] = [];

/** The files' own rate: whatever the device's, loops stay exact to the sample. */
const SAMPLE_RATE = 44_100;

/** The app has started by then. */
const START_MS = 5000;
let started: Promise<void> | undefined;

/** A browser lets a page be heard only from the player's first touch on, and may silence it again later. */
const wake = () => {
  context ??= new AudioContext({ sampleRate: SAMPLE_RATE });
  if (context.state !== 'running') context.resume().catch(() => {});
  for (const start of waiting.splice(0)) start();
};

for (const touch of ['pointerdown', 'pointerup', 'keydown'])
  globalThis.addEventListener?.(touch, wake, { capture: true, passive: true });

/** Where the browser build is heard. */
export const speaker = {
  /** Nothing until the first touch. */
  context: () => context,
  isAwake: () => context?.state === 'running',
  /** Runs `start` at the first touch. */
  whenAwake: (start: () => void) => void waiting.push(start),
  /** Long sounds are much work, and can wait until the app has started or a touch lets them be heard. */
  hasTimeForLongSounds: () =>
    (started ??= new Promise((resolve) => {
      waiting.push(resolve);
      setTimeout(resolve, START_MS);
    })),
  decode: (file: ArrayBuffer) => (decoder ??= new OfflineAudioContext(2, 1, SAMPLE_RATE)).decodeAudioData(file),
};
