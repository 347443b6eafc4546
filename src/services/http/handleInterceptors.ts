import { AppEventBus, EVENT_EMITTER_TYPE } from '#/shared/appEventBus';
import { wholeNumber } from '#/shared/wholeNumber';
import type { ActionCommand } from '#/state/actionCommands';
import { type Amount, setCoin, setLoyalty, setPremium } from '#/state/balances';
import {
  setCurrentLevelBonusCoins,
  setLevel,
  setMaxBet,
  setNextLevelBonusCoins,
  setNextLevelMaxBet,
  setPreviousLevelBonusCoins,
  setXp,
  setXpRequired,
} from '#/state/progression';
import { store } from '#/state/store';
import { handleActionsCommands } from './handleActionsCommands';
import { ServerResponseCurrencyKeys, ServerResponseKeys } from './responseKeys';

type Members = Readonly<Record<string | number, unknown>>;

const isMembers = (value: unknown): value is Members => typeof value === 'object' && value !== null;

const hasDigits = (value: unknown) => wholeNumber(value, undefined) !== undefined;

const PROGRESSION = {
  level: setLevel,
  xp: setXp,
  xpneeded: setXpRequired,
  maxbet: setMaxBet,
  nextLevelMaxbet: setNextLevelMaxBet,
  nextLevelCoins: setNextLevelBonusCoins,
  coins: setCurrentLevelBonusCoins,
  previousLevelCoins: setPreviousLevelBonusCoins,
};

/** Stores the reply's balances and progression. A non-numeric value keeps the previous one. */
const takeAccount = (reply: Members) => {
  const { dispatch } = store;
  const balances = reply[ServerResponseKeys.CURRENCY_BALANCES];
  if (isMembers(balances)) {
    const { COINS, PREMIUM, LOYALTY } = ServerResponseCurrencyKeys;
    if (hasDigits(balances[COINS])) dispatch(setCoin(wholeNumber(balances[COINS], 0)));
    if (hasDigits(balances[PREMIUM])) dispatch(setPremium(balances[PREMIUM] as Amount));
    if (hasDigits(balances[LOYALTY])) dispatch(setLoyalty(wholeNumber(balances[LOYALTY], 0)));
  }

  const progression = reply[ServerResponseKeys.PROGRESSION];
  if (isMembers(progression)) {
    for (const [name, set] of Object.entries(PROGRESSION))
      if (hasDigits(progression[name])) dispatch(set(progression[name] as Amount));
  }
};

const accountNow = () => {
  const { coin, loyalty } = store.getState();
  return [coin.value, loyalty.value];
};

/** Sequence number of the latest request whose balances were applied. */
let latest = 0;

type Request = {
  /** Sequence number, in the order of sending. */
  number: number;
  /** The request changed nothing on the server. */
  isRead: boolean;
};

/**
 * Applies what any reply may carry besides its result: balances, progression and commands. Balances from a read that a
 * later request has overtaken are stale and ignored, as when a list requested before a bonus claim arrives after it.
 * Those of a change that was overtaken are applied, and read again if they differ.
 * Returns whether the reply had balances.
 */
export const handleInterceptors = (reply: unknown, { number, isRead }: Request) => {
  if (!isMembers(reply)) return false;
  const hasBalances = Boolean(reply[ServerResponseKeys.CURRENCY_BALANCES]);
  const isOvertaken = number < latest;
  const [coin, loyalty] = accountNow();
  if (!isRead || !isOvertaken) takeAccount(reply);
  const [newCoin, newLoyalty] = accountNow();
  // The server may have done the two changes in either order, so only it knows which balances are the newer ones.
  if (isOvertaken && (coin !== newCoin || loyalty !== newLoyalty))
    AppEventBus.emit(EVENT_EMITTER_TYPE.BALANCES_UNKNOWN, undefined);
  if (hasBalances) latest = Math.max(latest, number);

  const commands = reply[ServerResponseKeys.ACTIONS_COMANDS];
  const list = isMembers(commands) ? (Object.values(commands) as ActionCommand[]) : [];
  if (list.length > 0) void handleActionsCommands(list);
  return hasBalances;
};
