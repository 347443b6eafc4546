import { around, type Mono, samples, silence, type Stereo } from '../core/signal';
import { LOUNGE, reverb, type Room } from './room';

export type Effect = (sound: Stereo) => Stereo;
export type Channel = { gain?: number; room?: number; effect?: Effect };
/** `at` in seconds, `pan` from -1 (left) to 1 (right). */
export type Place = { at?: number; gain?: number; pan?: number };
export type Put = (sound: Mono, place?: Place) => void;

/** Mixes channels on one timeline. In a loop, whatever rings past the end wraps around to the start. */
export const mixer = ({ seconds, loop = false, room = LOUNGE }: { seconds: number; loop?: boolean; room?: Room }) => {
  const length = samples(seconds);
  const channels: { sound: Stereo; setup: Channel }[] = [];

  const channel = (setup: Channel = {}): Put => {
    const sound = silence(length);
    channels.push({ sound, setup });
    return (added, { at = 0, gain = 1, pan = 0 } = {}) => {
      const angle = ((pan + 1) * Math.PI) / 4;
      const [left, right] = [gain * Math.cos(angle) * Math.SQRT2, gain * Math.sin(angle) * Math.SQRT2];
      const start = samples(at);
      for (let i = 0; i < added.length; i++) {
        const to = loop ? (((start + i) % length) + length) % length : start + i;
        if (to < 0 || to >= length) continue;
        sound.left[to]! += added[i]! * left;
        sound.right[to]! += added[i]! * right;
      }
    };
  };

  const settled = (sound: Stereo, effect: Effect) => (loop ? around(sound, room.seconds * 1.5, effect) : effect(sound));

  const mixdown = (): Stereo => {
    const dry = silence(length);
    const send = silence(length);
    for (const { sound, setup } of channels) {
      const { gain = 1, room: amount = 0.2, effect } = setup;
      const played = effect ? settled(sound, effect) : sound;
      for (const side of ['left', 'right'] as const)
        played[side].forEach((value, i) => {
          dry[side][i]! += value * gain;
          send[side][i]! += value * gain * amount;
        });
    }
    const wet = settled(send, (sound) => reverb(room, sound));
    for (const side of ['left', 'right'] as const) wet[side].forEach((value, i) => (dry[side][i]! += value));
    return dry;
  };

  return { channel, mixdown };
};
