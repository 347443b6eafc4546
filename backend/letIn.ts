import { ERROR_TYPES } from '../src/features/accounts/authTypes';
import type { Backend } from './backend';
import { casinoIdOf } from './player';
import { Refusal } from './refusal';

/** Nobody signs in or signs up from a country that the operator has closed. */
export const refuseBlockedCountry = ({ settings: { blockedCountry } }: Backend) => {
  if (!blockedCountry) return;
  const message = `Players from ${blockedCountry} cannot play here.`;
  throw new Refusal(message, 200, { message, error_code: ERROR_TYPES.GEO_BLOCK });
};

/** A new session, in the form of every sign-in's reply. */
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
