/*
 * Turns this provider's messages, told apart by `event`, into app actions. As a round arrives
 * complete, its bet, XP, win and balance are all booked in one go by `takeRound`.
 */
import type { Amount } from '#/state/balances';
import { JsonGame } from './JsonGame';
import { agreeOnCoins } from './playerAccount';
import { reportSpin } from './spinReports';

type Message = { event: string; bet?: Amount; won?: Amount; playerBalance?: Amount };

/** This provider reports each round in a single message, at its end. */
export class Abzorba extends JsonGame {
  protected override soundMessage(isOn: boolean) {
    return { name: isOn ? 'unmuteAll' : 'muteAll' };
  }

  protected override take(message: Message) {
    switch (message.event) {
      case 'load_completed':
        this.start();
        break;
      case 'round_result':
        if (Number(message.bet)) this.takeRound(message);
        break;
      case 'out_of_coins':
        this.showOutOfCoinsScreen();
        break;
      case 'error':
        this.sendErrorCreatedEvent(JSON.stringify(message));
        break;
      default:
    }
  }

  private takeRound(message: Message) {
    const [bet, won, balance] = [message.bet, message.won, message.playerBalance].map(Number) as [
      number,
      number,
      number,
    ];
    this.currentBet = Math.trunc(bet);
    // XP goes first because `AddSpinXP` grants it only if the balance covers the bet. With 100
    // coins and a bet of 60, debiting first would leave 40 and give none.
    this.AddSpinXP(bet);
    this.DebitCoins(bet);
    // A missing balance is NaN here and, like 0, is skipped.
    if (balance) this.syncCoinsBalance(balance);
    reportSpin('WAGE', this.currentBet);
    if (won > 0) {
      this.CreditCoins(won);
      reportSpin('WIN', Math.trunc(won));
      this.rateAfterWin(won, this.currentBet);
    }
    if (balance) void agreeOnCoins(balance);
  }
}
