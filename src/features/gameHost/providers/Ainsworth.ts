/*
 * Turns messages, told apart by `name`, into bets, wins and reports. Since no balance arrives, it
 * is worked out from the coins in the store: `startRound` notes what should be left after the bet,
 * and `endRound` adds the win and hands the sum to `agreeOnCoins`.
 */
import { wholeNumber } from '#/shared/wholeNumber';
import type { Amount } from '#/state/balances';
import { store } from '#/state/store';
import { JsonGame } from './JsonGame';
import { agreeOnCoins } from './playerAccount';
import { reportSpin } from './spinReports';

type Content = { isReady?: boolean; totalBet?: Amount; totalWon?: Amount };
type Message = { name: string; data?: Content | null };

const coins = () => wholeNumber(store.getState().coin.value, 0);

/** This provider reports bets and wins, but no balance. */
export class Ainsworth extends JsonGame {
  /** The expected balance after the current round's bet. */
  private coinsLeft?: number;

  protected override soundMessage(isOn: boolean) {
    return { name: 'volumeUpdate', data: { volume: isOn } };
  }

  setDefaultBet() {
    // If the levels or the index are missing, `currentBet` is sent as undefined.
    const { increments: levels, index } = this.betInfo;
    this.send({ name: 'betLevels', data: { coins: levels, currentBet: levels?.[Number(index)] } });
  }

  protected override take({ name, data }: Message) {
    switch (name) {
      case 'gameReady':
        // The bet levels go out only once the page says it is ready, and before the game starts.
        if (data?.isReady !== true) return;
        this.setDefaultBet();
        this.start();
        break;
      case 'gameStart':
        if (Number(data?.totalBet)) this.startRound(Number(data?.totalBet));
        break;
      case 'gameEnd':
        this.endRound(Number(data?.totalWon) || 0);
        break;
      case 'outOfCoins':
        this.showOutOfCoinsScreen();
        break;
      case 'error':
        if (data) this.sendErrorCreatedEvent(JSON.stringify(data));
        break;
      default:
    }
  }

  private startRound(bet: number) {
    // Read before the debit changes the store: with 500 coins and a bet of 20, the report says 500
    // and 480.
    const balanceBefore = coins();
    const balanceAfter = balanceBefore - bet;
    const isPaid = this.DebitCoins(bet);
    this.currentBet = Math.trunc(bet);
    this.coinsLeft = balanceAfter;
    reportSpin('WAGE', bet, { balanceBefore, balanceAfter });
    if (isPaid) this.syncCoinsBalance(balanceAfter);
    this.AddSpinXP(bet);
  }

  private endRound(won: number) {
    // Computed before the win is credited, or it would count twice: 480 coins and a win of 50 give
    // 530.
    const balanceAfter = coins() + won;
    if (won > 0) {
      this.CreditCoins(won);
      reportSpin('WIN', won, { balanceAfter });
      this.syncCoinsBalance(balanceAfter);
      this.rateAfterWin(won, this.currentBet);
    }
    // A server reply during the round may already have included the win.
    if (this.coinsLeft !== undefined) void agreeOnCoins(this.coinsLeft + won);
    // A further `gameEnd` without a new bet then finds no expected balance and does not call
    // `agreeOnCoins`.
    this.coinsLeft = undefined;
  }
}
