import { dice } from '../core/dice';
import type { Instrument } from '../instruments/note';
import { type Channel, mixer } from '../mix/mixer';
import type { Room } from '../mix/room';
import { type Feel, play } from './play';

type Scene = { seconds: number; seed: number; loop?: boolean; room?: Room; feel?: Partial<Feel> };

/** A mixer with instrument parts, from which most sounds are built. */
export const scene = ({ seed, feel = {}, ...stage }: Scene) => {
  const { channel, mixdown } = mixer(stage);
  let players = 0;
  /** Each part has its own random generator, so that changing one leaves the others unchanged. */
  const roll = () => dice(seed * 1000 + players++);
  const part = (instrument: Instrument, score: string, setup: Channel & Partial<Feel> = {}) => {
    const { gain, room, effect, ...own } = setup;
    const touch: Feel = { step: 0.1, ...feel, ...own };
    play(channel({ gain, room, effect }), instrument, score, touch, roll());
  };
  return { part, channel, roll, mixdown };
};
