let context: AudioContext | undefined;
let decoder: OfflineAudioContext | undefined;
const waiting: (() => void)[] = [];

/** The files' sample rate, used whatever the device's is, so that loops stay sample-exact. */
const SAMPLE_RATE = 44_100;

/** Time by which start-up is assumed to be over. */
const START_MS = 5000;
let started: Promise<void> | undefined;

/** Creates or resumes the audio context. Browsers allow audio only after a touch, and may suspend it again later. */
const wake = () => {
  context ??= new AudioContext({ sampleRate: SAMPLE_RATE });
  if (context.state !== 'running') context.resume().catch(() => {});
  for (const start of waiting.splice(0)) start();
};

for (const touch of ['pointerdown', 'pointerup', 'keydown'])
  globalThis.addEventListener?.(touch, wake, { capture: true, passive: true });

/** The browser build's shared audio context. */
export const speaker = {
  /** Undefined until the first touch. */
  context: () => context,
  isAwake: () => context?.state === 'running',
  /** Runs `start` at the first touch. */
  whenAwake: (start: () => void) => void waiting.push(start),
  /** Resolves after start-up or at a touch. Long sounds are expensive to load, so they wait for it. */
  hasTimeForLongSounds: () =>
    (started ??= new Promise((resolve) => {
      waiting.push(resolve);
      setTimeout(resolve, START_MS);
    })),
  decode: (file: ArrayBuffer) => (decoder ??= new OfflineAudioContext(2, 1, SAMPLE_RATE)).decodeAudioData(file),
};
