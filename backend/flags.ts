import { Endpoints } from '#/shared/endpoints';
import { FLAG_DEFAULT_VALUES } from '#/shared/featureFlags';
import type { Backend } from './backend';

/** The flags of the features that this back-end supports. */
const ON = {
  fe_animation: { enabled: true },
  fe_link_guest_login: { enabled: true },
  fe_missions: { enabled: true },
  fe_sweepstakes: { enabled: true },
  fe_progressive_jackpots: { enabled: true },
  fe_sneak_peek: { enabled: true },
  fe_social: { enabled: true },
  // A busy machine exceeds the default five seconds, and a feature is hidden without its pictures.
  fe_timeouts: { ...FLAG_DEFAULT_VALUES.fe_timeouts, [Endpoints.ASSETS]: { GET: 60_000 } },
};

/** A player's remote configuration: the global flags, overridden by this player's own. */
export const flagsFor = ({ settings, players }: Backend, playerId = '') => ({
  ...ON,
  ...settings.flags,
  ...(players.has(playerId) ? players.get(playerId).flags : {}),
});
