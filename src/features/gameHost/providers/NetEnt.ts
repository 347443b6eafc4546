import { wholeNumber } from '#/shared/wholeNumber';
import type { Amount } from '#/state/balances';
import { JsonGame } from './JsonGame';
import { type GameMessage, jsonParser, KeyValuePairParser, parseEvent, type WebViewMessage } from './parseEvent';
import { reportSpin } from './spinReports';

type Message = {
  event?: string;
  eventName: string;
  /** The error code. In a browser the message carries it in a field of its own. */
  params?: unknown;
  item: string;
  value?: Amount;
};

/** Converts ["eventName", "gameReady", ...] to {"eventName":"gameReady", ...}. */
const recordOf = (list: readonly unknown[]) =>
  Object.fromEntries(list.flatMap((key, at) => (at % 2 === 0 && key ? [[key, list[at + 1]]] : [])));

/** Drops what the provider's page posts besides messages, such as plain error text. */
const netEntParseEvent = ({ nativeEvent: { data } }: WebViewMessage): GameMessage | false => {
  const text = Array.isArray(data) ? JSON.stringify(recordOf(data)) : data;
  if (typeof text !== 'string' || !text.startsWith('{')) return false;
  return parseEvent({ nativeEvent: { data: text } }, [jsonParser, KeyValuePairParser]);
};

/** Errors that mean that the player cannot pay the bet. */
const NO_COINS = [10, 15, 100];

/**
 * This provider reports only that a round is over; the app then queries the amounts, which come in hundredths of coins.
 * The server changes the balance.
 */
export class NetEnt extends JsonGame {
  protected override parse(event: WebViewMessage) {
    return netEntParseEvent(event);
  }

  protected override soundMessage(isOn: boolean) {
    return { eventType: 'SET', event: 'audio', value: isOn };
  }

  /** Requests a property of the game. The value arrives as a message. */
  getEvent(name: string) {
    this.send({ eventType: 'GET', event: name });
  }

  protected override take(message: Message) {
    const { event, eventName, params, item, value } = message;
    switch (event ?? eventName) {
      case 'gameReady':
        this.start();
        break;
      case 'gameRoundEnded':
        for (const name of ['betInCents', 'winInCents', 'balanceInCents']) this.getEvent(name);
        break;
      case 'gameError':
        if (NO_COINS.some((code) => params === code || (message as Record<number, unknown>)[code]))
          this.showOutOfCoinsScreen();
        break;
      case 'gameProp':
        this.checkEventData(value, item);
        break;
      default:
    }
  }

  checkEventData(value: unknown, item: string) {
    const cents = wholeNumber(value, undefined);
    if (cents === undefined) return;
    const coins = cents / 100;
    switch (item) {
      case 'betInCents':
        this.currentBet = coins;
        this.AddSpinXP(coins);
        reportSpin('WAGE', coins);
        break;
      case 'winInCents':
        if (coins > 0) this.takeWin(coins);
        break;
      case 'balanceInCents':
        this.takeBalance(coins);
        if (coins < this.currentBet) this.showOutOfCoinsScreen();
        break;
      default:
    }
  }

  private takeWin(coins: number) {
    this.rateAfterWin(coins, this.currentBet);
    reportSpin('WIN', coins);
    this.SetLastWin(coins);
  }
}
