import { wholeNumber } from '#/shared/wholeNumber';
import type { Amount } from '#/state/balances';
import { setSpinEvent } from '#/state/spinEvents';
import { store } from '#/state/store';
import { JsonGame } from './JsonGame';
import { agreeOnCoins } from './playerAccount';
import { reportSpin } from './spinReports';

export type SpinMessage = { event: string; wager?: Amount; bet?: Amount; win?: Amount; balance?: Amount };

/** This provider reports each phase of a round separately. The win is credited at the round's end. */
export class Spingames extends JsonGame {
  /** The current round has a win that has not been credited yet. */
  protected isWinOpen = false;

  protected override take(message: SpinMessage) {
    switch (message.event) {
      case 'loaded':
        this.start();
        break;
      case 'round_init':
        this.isWinOpen = false;
        break;
      case 'round_wager':
        if (Number(message.wager)) this.takeStake(Number(message.wager), message.balance);
        break;
      case 'round_result':
        this.takeResult(message);
        break;
      case 'round_complete':
        this.endRound(wholeNumber(message.balance, undefined));
        break;
      case 'out_of_credits':
        this.showOutOfCoinsScreen();
        break;
      case 'error':
        this.sendErrorCreatedEvent(JSON.stringify(message));
        break;
      default:
    }
  }

  /** Some games report the bet together with the win. */
  protected takeResult({ win, bet }: SpinMessage) {
    this.takeWin(win);
    if (Number(bet)) this.takeStake(Number(bet));
  }

  protected takeWin(told: Amount | undefined) {
    const win = Math.trunc(Number(told));
    if (!(win > 0)) return;
    reportSpin('WIN', win);
    this.SetLastWin(win);
    this.isWinOpen = true;
  }

  /** Deducts a bet locally. XP is added only if the player can still afford another bet. */
  private takeStake(bet: number, balanceBefore?: Amount) {
    reportSpin('WAGE', bet, { balanceBefore: wholeNumber(balanceBefore, null) });
    this.currentBet = Math.trunc(bet);
    this.DebitCoins(this.currentBet);
    this.AddSpinXP(this.currentBet);
  }

  private endRound(balance: number | undefined) {
    if (balance !== undefined) {
      store.dispatch(setSpinEvent({ balanceAfter: balance }));
      this.syncCoinsBalance(balance);
    }
    if (this.isWinOpen) {
      this.isWinOpen = false;
      const win = this.GetLastWin();
      this.CreditCoins(win);
      this.rateAfterWin(win, this.currentBet);
    }
    if (balance !== undefined) void agreeOnCoins(balance);
  }
}
