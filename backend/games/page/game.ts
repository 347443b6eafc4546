/*
 * Plays rounds on request and keeps the panel and the app in step with the server's purse. A press
 * takes the bet off the shown balance, turns the reels until the server answers, shows the win and
 * only then adopts the new purse. `isBusy` keeps bet changes and new balance checks out of a
 * round, and `questions` discards balance replies that have become outdated.
 */
import type { Stops } from '../rules/reelStrips';
import { pause } from './frames';
import { notice } from './notice';
import { makeRoundShow, type Stage } from './roundShow';
import { Refused, server, type Opened, type Purse } from './server';

const LOOK_AGAIN_MS = 4000;

/** The game's client: bets, the SPIN button and the balance, which only the server changes. */
export const makeGame = (stage: Stage, opened: Opened, first: Stops) => {
  const { app, panel } = stage;
  const show = makeRoundShow(stage, first);
  let { coins, bets, bet, rounds } = opened;
  let isBusy = false;
  let questions = 0;

  // Redraws the bet as well, so a bet or bet list that changed during the round appears when the
  // controls are released.
  const setBusy = (busy: boolean) => {
    isBusy = busy;
    panel.setBet(bet, bets, !busy);
  };
  const takePurse = (purse: Purse) => {
    ({ coins, bets } = purse);
    panel.balance(coins);
  };
  /** Refetches the balance, which level-ups and purchases change too. Only the latest request counts. */
  const lookAgain = async () => {
    const question = (questions += 1);
    // After 1.5 seconds or a failure this gives undefined, and the known purse stays.
    const purse = await Promise.race([server.purse(rounds), pause(1500)]).catch(() => undefined);
    if (purse && question === questions) takePurse(purse);
  };

  const playRound = async () => {
    // Outdates any balance request still under way, whose reply would otherwise overwrite the
    // display in the middle of the round.
    questions += 1;
    panel.win();
    panel.balance(coins - bet);
    const answer = server.spin(rounds + 1, bet);
    const paidSpin = async () => {
      const { round, ...purse } = await answer;
      rounds += 1;
      bet = round.bet;
      // The server's purse already includes the win. With 1,000 coins, a bet of 100 and a win of
      // 250 it holds 1,150, so 900 is shown until the win has been presented.
      const balance = purse.coins - round.coins;
      panel.balance(balance);
      app.tell('stake', { bet, balance });
      return round.spins[0]!;
    };
    await show.turnUntil(paidSpin());
    // Awaits the same promise again, which sends no second spin.
    const { round, ...purse } = await answer;
    await show.finish(round);
    takePurse(purse);
    await lookAgain();
    app.tell('roundEnd', { bet, coins: round.coins, balance: coins });
  };

  const sayTooFewCoins = async () => {
    app.tell('tooFewCoins', { bet, balance: coins });
    if (!app.isFramed) await notice('You have too few coins for this bet.');
  };
  const explain = async (error: unknown) => {
    // Puts back the bet that was taken off the display before the server had answered.
    panel.balance(coins);
    if (!(error instanceof Refused)) {
      // The round number is kept: if the server did play it, the next press shows it, and nothing is charged twice.
      await notice('There is no connection to the game. Your coins are safe.', 'Try again');
      return;
    }
    await lookAgain();
    if (error.status === 402) {
      await sayTooFewCoins();
      return;
    }
    app.tell('error', { text: error.message });
    await notice(error.message);
    app.tell('closed', {});
  };

  const press = async () => {
    if (isBusy) {
      show.hurry();
      return;
    }
    setBusy(true);
    try {
      // Coins may have been added since the last check, so the server is asked before the player
      // is turned down.
      if (coins < bet) await lookAgain();
      await (coins < bet ? sayTooFewCoins() : playRound());
    } catch (error) {
      await explain(error);
    } finally {
      setBusy(false);
    }
  };

  setInterval(() => {
    if (isBusy || document.hidden) return;
    const before = coins;
    void lookAgain().finally(() => {
      // A press may have started a round while the reply was under way; that round reports its own
      // balance.
      if (coins !== before && !isBusy) app.tell('balance', { balance: coins });
    });
  }, LOOK_AGAIN_MS);

  takePurse(opened);
  setBusy(false);
  app.tell('ready', {});
  app.tell('bet', { bet });
  app.tell('balance', { balance: coins });

  return {
    press: () => void press(),
    chooseBet(next: number) {
      // Ignores a bet that the latest purse no longer allows.
      if (isBusy || !bets.includes(next)) return;
      bet = next;
      panel.setBet(bet, bets, true);
      app.tell('bet', { bet });
    },
  };
};

export type Game = ReturnType<typeof makeGame>;
