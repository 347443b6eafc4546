import { ShowRateUs } from '#/features/bonuses/public';
import { getUnlockLevel, isFeaturedGame } from '#/features/games/public';
import { isNativeApp } from '#/platform/device/platformChecks';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { getFeatureConfig } from '#/services/featureFlags/hasFeature';
import { openPopup } from '#/services/navigation/openPopup';
import { FE_PROVIDER_SYNC_COINS } from '#/shared/featureFlags';
import { Routes } from '#/shared/routes';
import { wholeNumber } from '#/shared/wholeNumber';
import { addCoins, setCoin, setLastWin, subtractCoins } from '#/state/balances';
import { setLastTimeRatingSeen } from '#/state/playerInfo';
import { addXp } from '#/state/progression';
import { store } from '#/state/store';
import type { BetInfo } from './betInfo';
import {
  type GameMessage,
  jsonParser,
  type KeyValueMessage,
  KeyValuePairParser,
  parseEvent,
  type WebViewMessage,
} from './parseEvent';
import { agreeOnCoins, tryLevelUp } from './playerAccount';
import { reportBalance } from './spinReports';

const DAY_MS = 86_400_000;
/** A multiple of the bet. */
const BIG_WIN = 10;

/** Sends a message to the game's page. */
export type Dispatcher = (message: string) => void;

/**
 * The base class of the provider adapters, which translate between a game's page and the app. An opened game keeps one
 * instance across page reloads (returning from the background reloads the page). Subclasses handle their provider's
 * messages.
 */
export class GameInterface {
  private sender?: Dispatcher;
  private hasSentGameLoadedEvent = false;

  constructor(
    protected readonly betInfo: BetInfo,
    /** Leaves the game. */
    readonly exitFunc: () => void,
  ) {}

  // Overridden by the providers' subclasses.

  protected jsonParserEvent(_payload: object) {}
  protected kvpParserEvent(_message: KeyValueMessage) {}
  /** Called when the page is reloaded: the new page has none of the state that was sent to the old one. */
  pageReplaced() {}
  /** Sends changes of the player's sound settings to the page. */
  followSettings() {}

  // Messages.

  protected parse(event: WebViewMessage): GameMessage | false {
    return parseEvent(event, [jsonParser, KeyValuePairParser]);
  }

  messageHandle(event: WebViewMessage) {
    const message = this.parse(event);
    if (!message) return;
    if (message.from === 'JsonParser') this.jsonParserEvent(message.payload);
    else this.kvpParserEvent(message);
  }

  get dispatcher(): Dispatcher | undefined {
    return this.sender;
  }
  /** Only the first sender is kept: it always posts to the game's current page. */
  set dispatcher(sender: Dispatcher) {
    this.sender ??= sender;
  }

  sendEvent(message: string) {
    this.sender?.(message);
  }
  sendKeyValuePair(name: string, value?: string | number | boolean | null) {
    this.sendEvent(`${name}:${value ?? ''}`.toUpperCase());
  }

  // Coins and XP.

  CreditCoins(amount: number) {
    store.dispatch(addCoins(amount));
  }
  /** Deducts the amount if the balance covers it, and returns whether it did. */
  DebitCoins(amount: number) {
    const isPaid = this.canPay(amount);
    if (isPaid) store.dispatch(subtractCoins(amount));
    return isPaid;
  }
  /** Sets the coins to the provider's balance, but only if `FE_PROVIDER_SYNC_COINS` is enabled. */
  syncCoinsBalance(balance: number | string) {
    const flag = getFeatureConfig(FE_PROVIDER_SYNC_COINS) as { enabled?: boolean } | undefined;
    if (flag?.enabled) store.dispatch(setCoin(balance));
  }
  /** Records the balance that the game reports after a round. */
  protected takeBalance(balance: number) {
    if (Number.isNaN(balance)) return;
    reportBalance(balance);
    this.syncCoinsBalance(balance);
    void agreeOnCoins(balance);
  }
  GetLastWin() {
    return store.getState().lastWin.value;
  }
  SetLastWin(amount: number | string) {
    store.dispatch(setLastWin(amount));
  }

  GetSpinXP(bet: number | string) {
    const { xpPerSpin, xpBetMultiplier } = store.getState().xpInfo;
    return Number(xpPerSpin) + Number(xpBetMultiplier) * Number(bet);
  }
  AddSpinXP(bet: number | string) {
    if (this.canPay(bet)) this.AddLocalXP(this.GetSpinXP(bet));
  }
  AddLocalXP(amount: number) {
    const { xp, xpRequired } = store.getState().xpInfo;
    store.dispatch(addXp(amount));
    if (Number(xp) + amount >= Number(xpRequired)) void tryLevelUp();
  }

  private canPay(amount: number | string) {
    return wholeNumber(store.getState().coin.value, 0) >= wholeNumber(amount, 0);
  }

  // Prompts.

  showOutOfCoinsScreen() {
    const { id, price } = store.getState().consumables.outOfCoins;
    openPopup(Routes.OutOfCoin);
    MetricsFacade.sendEvent(EVENT_TYPES.OOC_POP_UP_SHOWED, { product_id: id, amount: price });
  }

  /** A big win is a good moment to ask for a rating. */
  protected rateAfterWin(win: number, bet: number) {
    if (isNativeApp && win >= BIG_WIN * bet) this.showRateUsScreen();
  }

  /** Asks for a rating, at most once a day. */
  showRateUsScreen() {
    const { lastTimeRated } = store.getState().playerInfo;
    const isDue = !lastTimeRated || Date.now() - new Date(lastTimeRated).getTime() > DAY_MS;
    if (!isDue) return;
    ShowRateUs();
    store.dispatch(setLastTimeRatingSeen(new Date()));
  }

  // Analytics.

  /** Sent once per opened game, as soon as the game is found in the lobby's lists. */
  sendAnalyticEvent() {
    const { gameId, gameType } = store.getState().gameInfo;
    const game = getUnlockLevel(gameId, gameType);
    if (!game || this.hasSentGameLoadedEvent) return;
    this.hasSentGameLoadedEvent = true;
    MetricsFacade.sendEvent(EVENT_TYPES.GAME_LOADED, {
      trigger: MetricsFacade.getActionTrigger(),
      game_type: gameType,
      is_featured: String(isFeaturedGame(gameId)),
      unlock_level: game.UNLOCK_LEVEL,
    });
  }

  sendErrorCreatedEvent(description: string) {
    const { gameId, gameProvider } = store.getState().gameInfo;
    MetricsFacade.sendEvent(EVENT_TYPES.ERROR_CREATED, {
      game_id: gameId,
      game_provider: gameProvider,
      description,
      code: 1,
    });
  }
}
