/*
 * Turns a parsed login reply into a signed-in session: it clears what the former player left,
 * reports the login, stores the new ids and tokens, and then opens the lobby and changes the
 * sound.
 */
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { SoundManager } from '#/services/audio/soundManager';
import { NavigationService } from '#/services/navigation/navigationService';
import { Routes } from '#/shared/routes';
import { setCasinoId, setPlayerId } from '#/state/playerInfo';
import { setAuthorized, setRestart, setToken } from '#/state/session';
import { store } from '#/state/store';
import type { AuthType } from './authTypes';
import { leaveFormerPlayer } from './leaveFormerPlayer';
import type { Login } from './loginReply';
import { postLoginActions } from './loginTracking';

/** The last step of every login method: takes the player to the lobby. */
export const handleLoginSuccess = (login: Login, kind: AuthType) => {
  const { dispatch } = store;
  // Must come before the new id and token are stored. It compares the new id with the stored one,
  // and its clean-up clears the token, which would otherwise be the new session's.
  leaveFormerPlayer(login.playerId);
  // A session restart may have left the previous player's e-mail address here.
  MetricsFacade.loginData = null;
  postLoginActions(kind, true);
  if (login.isNewAccount) MetricsFacade.sendEvent(EVENT_TYPES.REGISTRATION_COMPLETE, { type: kind });
  dispatch(setPlayerId(login.playerId));
  dispatch(setCasinoId(login.casinoId));
  dispatch(setAuthorized(true));
  dispatch(setToken(login.sessionToken));
  dispatch(setRestart(login.restartToken));
  // Comes after the dispatches, so that the lobby finds the new session in the store.
  NavigationService.navigate(Routes.Lobby);
  SoundManager.fadeOut('crowdsTalking');
  SoundManager.playMusic('backgroundMusic');
};
