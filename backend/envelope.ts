import { ServerResponseCurrencyKeys, ServerResponseKeys } from '../src/services/http/responseKeys';
import type { Player } from './player';
import { progression, xpInLevel } from './progression';

/** The app reads lists as records with a number for each entry: {"0": ..., "1": ...}. */
export const byIndex = <Entry>(entries: readonly Entry[]): Record<string, Entry> =>
  Object.fromEntries(entries.entries());

/** A call's own result with what every reply carries: true balances, level and XP, and waiting server commands. */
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
