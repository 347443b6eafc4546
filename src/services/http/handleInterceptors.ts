import type { ActionCommand } from '../../state/actionCommands';
import { type Amount, setCoin, setLoyalty, setPremium } from '../../state/balances';
import {
  setCurrentLevelBonusCoins,
  setLevel,
  setMaxBet,
  setNextLevelBonusCoins,
  setNextLevelMaxBet,
  setPreviousLevelBonusCoins,
  setXp,
  setXpRequired,
} from '../../state/progression';
import { store } from '../../state/store';
import { handleActionsCommands } from './handleActionsCommands';
import { ServerResponseCurrencyKeys, ServerResponseKeys } from './responseKeys';

type Members = Readonly<Record<string | number, unknown>>;

const isMembers = (value: unknown): value is Members => typeof value === 'object' && value !== null;

/** The leading whole number of "120.9". */
const whole = (value: unknown) => parseInt(String(value), 10);
const hasDigits = (value: unknown) => !Number.isNaN(whole(value));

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

/**
 * Takes over what every reply of the server may tell beside its answer: balances, progression and commands. A value
 * without digits leaves the one before.
 */
export const handleInterceptors = (reply: unknown) => {
  if (!isMembers(reply)) return;
  const { dispatch } = store;

  const balances = reply[ServerResponseKeys.CURRENCY_BALANCES];
  if (isMembers(balances)) {
    const { COINS, PREMIUM, LOYALTY } = ServerResponseCurrencyKeys;
    if (hasDigits(balances[COINS])) dispatch(setCoin(whole(balances[COINS])));
    if (hasDigits(balances[PREMIUM])) dispatch(setPremium(balances[PREMIUM] as Amount));
    if (hasDigits(balances[LOYALTY])) dispatch(setLoyalty(whole(balances[LOYALTY])));
  }

  const progression = reply[ServerResponseKeys.PROGRESSION];
  if (isMembers(progression)) {
    for (const [name, set] of Object.entries(PROGRESSION))
      if (hasDigits(progression[name])) dispatch(set(progression[name] as number));
  }

  const commands = reply[ServerResponseKeys.ACTIONS_COMANDS];
  const list = isMembers(commands) ? (Object.values(commands) as ActionCommand[]) : [];
  if (list.length > 0) void handleActionsCommands(list);
};
