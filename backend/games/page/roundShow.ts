import type { Round, Spin } from '../rules/playRound';
import type { Stops } from '../rules/reelStrips';
import type { App } from './app';
import { pause } from './frames';
import type { Panel } from './panel';
import type { Reels } from './reels/reelsView';
import type { Sounds } from './sounds';
import { isBigWin, type Moments } from './wins/moments';
import type { WinShow } from './wins/winShow';

export type Stage = { app: App; panel: Panel; reels: Reels; wins: WinShow; moments: Moments; sounds: Sounds };

const MS = { settle: 180, bonus: 1500, win: 1500, noWin: 350, countMost: 1600 };

/** Animates the rounds that the server has played. */
export const makeRoundShow = ({ app, panel, reels, wins, moments, sounds }: Stage, first: Stops) => {
  const sign = document.querySelector<HTMLElement>('.free')!;
  let standing = first;
  let hurry = () => {};

  const turnUntil = async (answer: Promise<{ stops: Stops }>) => {
    const startedAt = performance.now();
    const hurried = new Promise<void>((resolve) => (hurry = resolve));
    const endSound = sounds.play('reel_spin', true);
    wins.clear();
    reels.turn();
    try {
      standing = (await answer).stops;
    } finally {
      // Without a reply, the reels return to their previous stops.
      await reels.stopAt(standing, startedAt, hurried);
      endSound();
    }
    await pause(MS.settle);
  };

  /** Shows what a spin has won. `before` was won earlier in the round. */
  const showWin = (spin: Spin, bet: number, before = 0) => {
    wins.show(spin);
    if (!spin.coins) return;
    panel.countWin(before, before + spin.coins, Math.min(MS.countMost, 300 + (spin.coins / bet) * 250));
    if (!isBigWin(spin.coins, bet)) sounds.play('win_small');
  };

  const playFreeGames = async ({ spins, bet }: Round) => {
    const [paid, ...free] = spins;
    let left = paid!.freeGames;
    let won = paid!.coins;
    await pause(MS.bonus);
    await moments.freeGames(left);
    document.body.classList.add('is-free');
    for (const [index, spin] of free.entries()) {
      app.tell('freeGame', { left });
      sign.textContent = `Free game ${index + 1} of ${index + left}`;
      await turnUntil(Promise.resolve(spin));
      showWin(spin, bet, won);
      won += spin.coins;
      left += spin.freeGames - 1;
      await pause(spin.coins || spin.freeGames ? MS.win : MS.noWin);
      if (spin.freeGames) await moments.freeGames(spin.freeGames);
    }
    document.body.classList.remove('is-free');
  };

  return {
    turnUntil,
    /** Stops the reels at once. */
    hurry: () => hurry(),
    /** Plays the rest of the round after the paid spin has stopped. */
    async finish(round: Round) {
      const [paid] = round.spins;
      const isBig = isBigWin(round.coins, round.bet);
      const tellWin = () => app.tell('win', { coins: round.coins });
      // A big win makes the app ask for a rating, which would cover the free games and the celebration.
      const tellsLate = isBig || paid!.freeGames > 0;
      if (!tellsLate) tellWin();
      showWin(paid!, round.bet);
      if (paid!.freeGames) await playFreeGames(round);
      if (isBig) await moments.bigWin(round.coins, round.bet);
      else if (paid!.freeGames) await moments.freeGamesWon(round.coins - paid!.coins);
      if (tellsLate) tellWin();
    },
  };
};
