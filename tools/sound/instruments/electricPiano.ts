import { dying, held, smooth } from '../core/envelope';
import { highpass, lowpass, through } from '../core/filters';
import { signal } from '../core/signal';
import { detuned, type Instrument } from './note';

const RELEASE = 0.24;

/** Mellow when played softly. Played hard, it has a bright attack that decays to a warm tone. */
export const electricPiano: Instrument = (note) => {
  const { force, seconds } = note;
  const hz = detuned(note, 2.5);
  const wave = 2 * Math.PI * hz;
  const long = 1.5 * (220 / hz) ** 0.45;
  const bite = (0.5 + 1.5 * force) * Math.min(1, (330 / hz) ** 0.5);
  const tone = signal(seconds + RELEASE, (time) => {
    const tine = 0.3 * force * Math.sin(wave * 5.02 * time) * dying(time, 0.06);
    const bend = bite * (0.7 * dying(time, 1.3) + 0.55 * dying(time, 0.14));
    const bar = Math.sin(wave * time + bend * Math.sin(wave * 1.0007 * time));
    const body = (bar + tine) * dying(time, long) * smooth(time / 0.004);
    return (body + 0.3 * body * body) * held(time, 0.001, seconds, RELEASE) * (0.35 + 0.65 * force);
  });
  return through(tone, highpass(70), lowpass(3000 + 3000 * force));
};
