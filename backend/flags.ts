import { Endpoints } from '../src/shared/endpoints';
import { FLAG_DEFAULT_VALUES } from '../src/shared/featureFlags';
import type { Backend } from './backend';

/** Features that this back-end has a part in. */
const ON = {
  fe_animation: { enabled: true },
  fe_link_guest_login: { enabled: true },
  fe_missions: { enabled: true },
  fe_sweepstakes: { enabled: true },
  fe_progressive_jackpots: { enabled: true },
  fe_sneak_peek: { enabled: true },
  fe_social: { enabled: true },
  // A busy machine misses the app's own five seconds, and a feature without its pictures stays away.
  fe_timeouts: { ...FLAG_DEFAULT_VALUES.fe_timeouts, [Endpoints.ASSETS]: { GET: 60_000 } },
  // The demo games tell the true balance.
  fe_provider_sync_coins: { enabled: true },
};

/** A player's remote configuration: what holds for all, and over it what was set for this player. */
export const flagsFor = ({ settings, players }: Backend, playerId = '') => ({
  ...ON,
  ...settings.flags,
  ...(players.has(playerId) ? players.get(playerId).flags : {}),
});
