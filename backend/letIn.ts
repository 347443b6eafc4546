import { ERROR_TYPES } from '#/features/accounts/authTypes';
import type { Backend } from './backend';
import { casinoIdOf } from './player';
import { Refusal } from './refusal';

/** Refuses any sign-in or sign-up while the operator has set a blocked country. */
export const refuseBlockedCountry = ({ settings: { blockedCountry } }: Backend) => {
  if (!blockedCountry) return;
  const message = `Players from ${blockedCountry} cannot play here.`;
  throw new Refusal(message, 200, { message, error_code: ERROR_TYPES.GEO_BLOCK });
};

/** Starts a session and returns the reply that all login methods share. */
export const letIn = ({ sessions, players }: Backend, playerId: string, isNew = false) => {
  players.change(playerId, (player) => {
    player.isOnlyAtSignOn = false;
  });
  const { token, restartToken } = sessions.start(playerId);
  return {
    playerId,
    casinoId: casinoIdOf(players.get(playerId)),
    sessionId: token,
    restartToken,
    is_new_account: isNew ? 'yes' : 'no',
  };
};
