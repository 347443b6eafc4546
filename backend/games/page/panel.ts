import { PAYS } from '../rules/paytable';
import { everyFrame } from './frames';

export const written = (coins: number) => Math.round(coins).toLocaleString('en');

/** What three, four and five wilds on a line pay for a bet of 1. */
const PRIZES = { mini: PAYS.wild[1] / 10, major: PAYS.wild[2] / 10, grand: PAYS.wild[3] / 10 };

/** A number field whose font shrinks to fit. */
const field = (name: string, size: number, room: number) => {
  const text = document.querySelector<SVGTextElement>(name)!;
  return (coins?: number) => {
    text.textContent = coins === undefined ? '' : written(coins);
    text.style.fontSize = `${Math.min(size, room / (0.62 * Math.max(1, text.textContent.length)))}px`;
  };
};

/** The bar below the reels with its numbers and buttons, and the prizes, which grow with the bet. */
export const makePanel = (onBet: (bet: number) => void) => {
  const show = { balance: field('.balance', 17, 112), bet: field('.bet', 17, 84), win: field('.win', 29, 176) };
  const less = document.querySelector<HTMLButtonElement>('.less')!;
  const more = document.querySelector<HTMLButtonElement>('.more')!;
  const spin = document.querySelector('.spin')!;
  let bets: readonly number[] = [];
  let bet = 0;
  let stopCounting = () => {};

  const change = (next?: number) => next !== undefined && onBet(next);
  less.addEventListener('click', () => change(bets.findLast((one) => one < bet)));
  more.addEventListener('click', () => change(bets.find((one) => one > bet)));

  return {
    balance: show.balance,
    get bet() {
      return bet;
    },
    setBet(next: number, allowed: readonly number[], isOpen: boolean) {
      [bet, bets] = [next, allowed];
      show.bet(bet);
      less.disabled = !isOpen || bet <= bets[0]!;
      more.disabled = !isOpen || bet >= bets.at(-1)!;
      spin.classList.toggle('is-turning', !isOpen);
      for (const [name, factor] of Object.entries(PRIZES))
        document.querySelector(`.${name}`)!.textContent = written(bet * factor);
    },
    win(coins?: number) {
      stopCounting();
      show.win(coins);
    },
    /** Animates the win from one amount to the next. */
    countWin(from: number, to: number, ms: number) {
      stopCounting();
      let since = 0;
      stopCounting = everyFrame((seconds) => {
        since += seconds * 1000;
        const part = Math.min(1, since / ms);
        show.win(from + (to - from) * part);
        return part < 1;
      });
    },
  };
};

export type Panel = ReturnType<typeof makePanel>;
