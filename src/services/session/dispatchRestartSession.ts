import { tabs } from '#/platform/tabs';
import { describeFailure } from '#/services/analytics/describeFailure';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import type { QueryFailure } from '#/services/http/httpBaseQuery';
import { NavigationService } from '#/services/navigation/navigationService';
import { Routes } from '#/shared/routes';
import { setRestartSession, setRestartUnanswered } from '#/state/app';
import { perPlayer, watchPlayer } from '#/state/perPlayer';
import { clearToken, setRestart, setToken } from '#/state/session';
import { store } from '#/state/store';
import { findRenewedSession, readRenewed } from './findRenewedSession';
import { isSessionGone } from './isSessionGone';
import { keepGuestAccount } from './keepGuestAccount';
import { restartSessionApi } from './restartSessionApi';

/** Remembered, because the store may take over the session that another browser tab has renewed. */
const refused = perPlayer(() => ({ token: '' }));

/** A session so new has not ended: what it is refused is refused for another reason, also after the next restart. */
const FRESH_MS = 10_000;
const newSession = perPlayer(() => ({ begunAt: 0 }));

/** Call it when the server has accepted the session for the start data: when they are slow, the restart is long ago. */
export const sessionIsValid = () => {
  const session = newSession();
  if (session.begunAt > 0) session.begunAt = Date.now();
};

const endSession = async (refusal: unknown, isStillHere: () => boolean) => {
  // Ignored: without the secure store the saved record stays unchanged.
  await keepGuestAccount().catch(() => {});
  if (!isStillHere()) return;
  store.dispatch(clearToken());
  NavigationService.navigate(Routes.SessionExpired);
  MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, {
    body: describeFailure(refusal),
    code: FrontendErrorCodes.RESTART_SESSION_LOGIN_ERROR_HANDLER,
  });
};

const goOnWith = ({ token, restartToken }: { token: string; restartToken: string }) => {
  store.dispatch(setToken(token));
  store.dispatch(setRestart(restartToken));
  NavigationService.navigate(Routes.Lobby);
};

/** Returns whether there was an answer. Without one the tokens stay: only a refusal ends the session. */
const askForSession = async (isStillHere: () => boolean) => {
  if (!isStillHere()) return true;
  // A second restart would make the server end the session that the other browser tab has just got.
  const known = tabs.mayBeMany ? await readRenewed(refused().token) : undefined;
  if (known) {
    goOnWith(known);
    return true;
  }
  const { token, restart } = store.getState();
  const tokens = { Authentication: token.token, restarttoken: restart.token };
  const { postRestartSession } = restartSessionApi.endpoints;
  const { error } = await store.dispatch(postRestartSession.initiate(tokens, { track: false }));
  if (!isStillHere()) return true;
  if (error) {
    if (!isSessionGone(error as QueryFailure)) return false;
    const renewed = await findRenewedSession(refused().token);
    // Otherwise a guest's saved tokens would be overwritten with none, or the next player signed out.
    if (!isStillHere()) return true;
    if (renewed) goOnWith(renewed);
    else await endSession(error, isStillHere);
    return true;
  }
  newSession().begunAt = Date.now();
  NavigationService.navigate(Routes.Lobby);
  return true;
};

const restart = async () => {
  const isStillHere = watchPlayer();
  let isAnswered = true;
  try {
    isAnswered = await tabs.takeTurns('session', () => askForSession(isStillHere));
  } finally {
    // A sign-out has ended the restart, and another player may be here.
    if (isStillHere()) {
      store.dispatch(setRestartUnanswered(!isAnswered));
      store.dispatch(setRestartSession(!isAnswered));
    }
  }
};

/** Repeats a restart that got no answer. */
export const restartAgain = async () => {
  if (!store.getState().app.isRestartUnanswered) return;
  store.dispatch(setRestartUnanswered(false));
  await restart();
};

/**
 * Handles a session that was rejected in a request sent at this time: requests a new one and returns to the lobby, or
 * shows that the session has expired. Only one restart runs at a time, and no other request is sent meanwhile.
 */
export const dispatchRestartSession = async (sentAt: number) => {
  const state = store.getState();
  // The distance either way: the device's clock may have been set back.
  const isFresh = Math.abs(sentAt - newSession().begunAt) < FRESH_MS;
  if (state.app.restartSession || isFresh) return;
  if (state.token.token) {
    refused().token = state.token.token;
    store.dispatch(setRestartSession(true));
    await restart();
    return;
  }
  store.dispatch(clearToken());
  NavigationService.navigate(Routes.Start);
};
