import { highpass, highShelf, through } from '../core/filters';
import { eachSide, samples, type Stereo } from '../core/signal';

const toDb = (power: number) => -0.691 + 10 * Math.log10(power + 1e-12);

/** The perceptually weighted power of 0.4 s windows (after ITU-R BS.1770). */
const windows = (sound: Stereo) => {
  const heard = eachSide(sound, (side) => through(side, highShelf(1500, 4), highpass(38, 0.5)));
  const [size, step] = [samples(0.4), samples(0.1)];
  const powers: number[] = [];
  for (let from = 0; from === 0 || from + size <= heard.left.length; from += step) {
    let power = 0;
    for (let i = from; i < Math.min(from + size, heard.left.length); i++)
      power += heard.left[i]! ** 2 + heard.right[i]! ** 2;
    powers.push(power / size);
  }
  return powers;
};

const mean = (powers: number[]) => powers.reduce((all, power) => all + power, 0) / Math.max(1, powers.length);

/** Gated overall loudness, for music and ambience. */
export const loudness = (sound: Stereo) => {
  const heard = windows(sound).filter((power) => toDb(power) > -70);
  return toDb(mean(heard.filter((power) => toDb(power) > toDb(mean(heard)) - 10)));
};

/** For effects: their loudest moment. */
export const loudestMoment = (sound: Stereo) => toDb(Math.max(...windows(sound)));
