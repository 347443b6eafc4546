/*
 * Plays a sound through the shared audio context: the file is fetched and decoded once, and each
 * start builds a new source node on that buffer. `play`, `resume`, the end of loading and the
 * first touch all lead to `start`, which does nothing unless the sound is due, not paused and
 * loaded, and a context exists. `voice` is the sound now playing, while `position` and `isDue`
 * carry a loop across a pause.
 */
import { Asset } from 'expo-asset';
import { startUp } from '#/shared/startUp';
import { speaker } from './speaker';
import type { CreateSoundPlayer } from './types';

export type { SoundPlayer } from './types';

const load = async (source: number) => {
  const reply = await fetch(Asset.fromModule(source).uri, { priority: 'low' });
  if (!reply.ok) throw new Error(`A sound file answers ${reply.status}.`);
  return speaker.decode(await reply.arrayBuffer());
};

/** Seconds: the fade-in of a sound whose start was delayed, and the ramp of a volume change. */
const ENTRANCE = 1.5;
const VOLUME_CHANGE = 0.05;

type Voice = { node: AudioBufferSourceNode; gain: GainNode; startedAt: number };

export const createSoundPlayer: CreateSoundPlayer = (source, { loops, onFail }) => {
  let sound: AudioBuffer | undefined;
  let hasFailed = false;
  let voice: Voice | undefined;
  let volume = 1;
  /** Seconds into the sound at which the next start begins. */
  let position = 0;
  let isPaused = false;
  /** Should be playing, but is paused, not loaded yet, or waiting for the first touch. */
  let isDue = false;

  const start = (entrance = 0) => {
    const context = speaker.context();
    if (!isDue || isPaused || !context || !sound) return;
    isDue = false;
    const node = new AudioBufferSourceNode(context, { buffer: sound, loop: loops });
    const gain = new GainNode(context, { gain: volume });
    // The fade-in has its own gain node, so a volume change during it does not disturb the ramp.
    const opening = new GainNode(context, { gain: entrance ? 0 : 1 });
    if (entrance) opening.gain.linearRampToValueAtTime(1, context.currentTime + entrance);
    node.connect(opening).connect(gain).connect(context.destination);
    node.addEventListener('ended', () => {
      // The event of a stopped node can arrive after its successor has started, and must not clear
      // that one.
      if (voice?.node === node) voice = undefined;
    });
    // Backdated by the offset: resuming at 12 s when the clock shows 100 gives 88, so at 105 the
    // sound is 17 s in.
    voice = { node, gain, startedAt: context.currentTime - position };
    node.start(0, position);
  };
  const startLate = () => start(ENTRANCE);
  const stop = () => {
    voice?.node.stop();
    voice = undefined;
    isDue = false;
    position = 0;
  };

  const prepare = async () => {
    try {
      await (loops ? speaker.hasTimeForLongSounds() : startUp.over());
      sound = await load(source);
      startLate();
    } catch (error) {
      hasFailed = true;
      onFail(String(error));
    }
  };
  void prepare();

  return {
    play() {
      if (loops && voice) return;
      stop();
      isDue = true;
      start();
      // Only loops start late; an effect that cannot play now is dropped.
      isDue &&= loops;
      if (isDue && !speaker.context()) speaker.whenAwake(startLate);
    },
    stop,
    pause() {
      isPaused = true;
      // A second pause ends here and keeps the saved `position` and `isDue`.
      if (!voice || !sound) return;
      const heardFor = (speaker.context()?.currentTime ?? 0) - voice.startedAt;
      stop();
      // Set after `stop`, which resets both fields. The remainder removes completed rounds: 150 s
      // of a 64 s loop resumes at 22 s.
      position = heardFor % sound.duration;
      isDue = loops;
    },
    resume() {
      isPaused = false;
      startLate();
    },
    isPlaying: () => Boolean(voice) && speaker.isAwake(),
    setVolume(next) {
      volume = next;
      voice?.gain.gain.setTargetAtTime(next, speaker.context()?.currentTime ?? 0, VOLUME_CHANGE);
    },
    getVolume: () => volume,
    getDuration: () => sound?.duration ?? 0,
    hasFailed: () => hasFailed,
    release() {
      stop();
      sound = undefined;
    },
  };
};
