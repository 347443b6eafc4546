import { ServerResponseCurrencyKeys, ServerResponseKeys } from '#/services/http/responseKeys';
import type { Player } from './player';
import { progression, xpInLevel } from './progression';

/** Converts a list to the form that the app expects, an object keyed by index: {"0": ..., "1": ...}. */
export const byIndex = <Entry>(entries: readonly Entry[]): Record<string, Entry> =>
  Object.fromEntries(entries.entries());

/** Wraps a result with what every reply carries: the current balances, level and XP, and pending server commands. */
export const envelope = (player: Player, result: unknown) => ({
  [ServerResponseKeys.CALL_RESPONSE]: result,
  [ServerResponseKeys.LEVEL]: player.level,
  [ServerResponseKeys.XP]: xpInLevel(player),
  [ServerResponseKeys.CURRENCY_BALANCES]: {
    [ServerResponseCurrencyKeys.COINS]: String(player.coins),
    [ServerResponseCurrencyKeys.PREMIUM]: String(player.premium),
    [ServerResponseCurrencyKeys.LOYALTY]: String(player.loyalty),
  },
  [ServerResponseKeys.PROGRESSION]: progression(player),
  [ServerResponseKeys.ACTIONS_COMANDS]: byIndex(player.commands.splice(0)),
});
