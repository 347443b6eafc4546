/*
 * Turns messages, told apart by `id`, into reports, XP and balance updates. The wager is reported
 * as soon as it is made, while the win, the XP and the balance wait for the result. Nothing is
 * debited or credited for the single amounts.
 */
import { wholeNumber } from '#/shared/wholeNumber';
import type { Amount } from '#/state/balances';
import { JsonGame } from './JsonGame';
import { reportSpin } from './spinReports';

type Content = { bet?: Amount; win?: Amount; balance?: Amount };
type Message = { id: string; data?: Content | null };

/** Only the server changes the balance. */
export class Everi extends JsonGame {
  protected override take(message: Message) {
    const { id, data } = message;
    switch (id) {
      case 'GAME_LOADED':
        this.start();
        break;
      case 'WAGER':
        if (Number(data?.bet)) reportSpin('WAGE', Number(data?.bet));
        break;
      case 'RESULT':
        if (data) this.takeResult(data);
        break;
      case 'INSUFFICIENT_FUND':
        this.showOutOfCoinsScreen();
        break;
      case 'UNDEFINED_ERROR':
        this.sendErrorCreatedEvent(JSON.stringify(message));
        break;
      default:
    }
  }

  private takeResult({ bet, win, balance }: Content) {
    // A missing win becomes NaN, which is not above 0, so nothing is reported.
    if (Number(win) > 0) reportSpin('WIN', Number(win));
    this.currentBet = wholeNumber(bet, 0);
    this.AddSpinXP(this.currentBet);
    // Comes after the XP, whose check needs the balance from before this result.
    this.takeBalance(Number(balance));
  }
}
