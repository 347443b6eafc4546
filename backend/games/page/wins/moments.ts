/*
 * Runs the overlays that interrupt the game, each as a promise that resolves once the overlay is
 * hidden again. They share one root element: `during` fills and shows it, awaits the given steps,
 * then plays the leaving animation and hides it. Overlays must therefore follow one another and
 * not overlap.
 */
import { everyFrame, pause } from '../frames';
import { writeDigits } from '../digits';
import { PICTURES } from '../machine';
import type { Sounds } from '../sounds';
import type { CoinShower } from './coinShower';

/** Wins of at least `from` times the bet pause the game for a celebration. */
const TITLES = [
  { from: 50, picture: 'super-win', ms: 5200, coins: 260 },
  { from: 25, picture: 'mega-win', ms: 4200, coins: 170 },
  { from: 10, picture: 'big-win', ms: 3200, coins: 90 },
];
/**
 * The factor must match the lowest `from` in `TITLES`: `bigWin` expects to find a title and fails
 * for smaller wins.
 */
export const isBigWin = (coins: number, bet: number) => coins >= 10 * bet;

const LINGER_MS = 1600;

/** The full-screen overlays: a big win, and the start and end of the free games. */
export const makeMoments = (sounds: Sounds, shower: CoinShower) => {
  const root = document.querySelector<HTMLElement>('.moment')!;
  const picture = root.querySelector<HTMLImageElement>('.words')!;
  const [sum, words] = [root.querySelector('output')!, root.querySelector('p')!];
  // Each step asks for its own click, so the one that hurries the count does not also end the
  // pause after it.
  const touch = () => new Promise((resolve) => root.addEventListener('click', resolve, { once: true }));

  /** Shows the overlay while `run` lasts. */
  const during = async (name: string, text: string, run: () => Promise<unknown>) => {
    picture.src = `${PICTURES}/common/words/${name}.png`;
    sum.textContent = '';
    words.textContent = text;
    root.hidden = false;
    await run();
    root.classList.add('is-leaving');
    await pause(260);
    root.classList.remove('is-leaving');
    root.hidden = true;
  };

  const countUp = (coins: number, ms: number, hurry: Promise<unknown>) =>
    new Promise<void>((resolve) => {
      let since = 0;
      void hurry.then(() => (since = ms));
      everyFrame((seconds) => {
        since += seconds * 1000;
        // Half of the time gives 1 - 0.5 ** 2, so 75 % of the sum is already shown.
        const part = Math.min(1, since / ms);
        // Slows down towards the end, so that the last digits can be read.
        writeDigits(sum, coins * (1 - (1 - part) ** 2));
        if (part < 1) return true;
        resolve();
        return false;
      });
    });

  return {
    bigWin(coins: number, bet: number, text = '') {
      // The titles are sorted from the highest, so the first match is the best one: 300 coins at a
      // bet of 10 miss 500 but reach 250, a mega win.
      const { picture: name, ms, coins: flying } = TITLES.find(({ from }) => coins >= from * bet)!;
      return during(name, text, async () => {
        const endSounds = [sounds.play('win_big'), sounds.play('win_count', true)];
        shower.start(flying);
        await countUp(coins, ms, touch());
        // The counting loop ends with the digits; the other sound may go on while the sum lingers.
        endSounds[1]!();
        await pause(LINGER_MS, touch());
        endSounds[0]!();
        shower.stop();
      });
    },
    freeGames: (count: number) =>
      during('free-games', 'All wins count double', async () => {
        sounds.play('free_games');
        writeDigits(sum, count);
        await pause(2600, touch());
      }),
    freeGamesWon: (coins: number) =>
      during('total-win', coins ? 'in your free games' : 'No win this time', async () => {
        sounds.play('win_small');
        // Without a win the count takes 1 ms, not 0, which could divide 0 by 0 in the first frame.
        await countUp(coins, coins ? 900 : 1, touch());
        await pause(LINGER_MS, touch());
      }),
  };
};

export type Moments = ReturnType<typeof makeMoments>;
