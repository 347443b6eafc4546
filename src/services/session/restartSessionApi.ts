import { createApi } from '@reduxjs/toolkit/query/react';
import { getPlatform } from '#/platform/device/platformChecks';
import { handleQueryLoggerEvents } from '#/services/analytics/errorReporters';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { gameVersion } from '#/services/http/gameVersion';
import { httpBaseQuery } from '#/services/http/httpBaseQuery';
import type { ServerResponse } from '#/services/http/responseKeys';
import { RestartResponseKeys } from '#/shared/sessionReplyKeys';
import { Endpoints } from '#/shared/endpoints';
import { clearActionCommands } from '#/state/actionCommands';
import { watchPlayer } from '#/state/perPlayer';
import { setPlayerId } from '#/state/playerInfo';
import { isLinkedTo } from '#/state/savedAccounts';
import { setAuthorized, setRestart, setToken } from '#/state/session';

type Tokens = {
  Authentication: string;
  restarttoken: string;
  /** Of a guest who wanted to link the account. If that has been done the reply signs nobody in: see `isLinkedTo`. */
  linkingTo?: string;
};
type Texts = Readonly<Record<number, string>>;

/**
 * A timeout is needed, because the app shows no screen during the restart. It is long, since a slow server may take the
 * tokens only once.
 */
const TIME_LIMIT_MS = 60_000;

const hasSession = (reply: unknown) => {
  if (typeof reply !== 'object' || reply === null) return false;
  const token = (reply as ServerResponse)[RestartResponseKeys.AUTH_TOKEN];
  return typeof token === 'string' && token !== '';
};

/** Exchanges an old session's tokens for a new session, and signs the player in with it. */
export const restartSessionApi = createApi({
  reducerPath: 'restartSessionQuery',
  baseQuery: httpBaseQuery,
  tagTypes: ['RestartSession'],
  keepUnusedDataFor: 10,
  endpoints: (build) => ({
    postRestartSession: build.mutation<Texts, Tokens>({
      query: ({ Authentication, restarttoken }) => ({
        url: Endpoints.RESTART_SESSION,
        method: 'post',
        body: {
          data: { Authentication, restarttoken, platform: getPlatform(), bundlever: gameVersion() },
          timeout: TIME_LIMIT_MS,
        },
        accept: hasSession,
      }),
      onQueryStarted: async ({ linkingTo }, { dispatch, queryFulfilled }) => {
        const isStillHere = watchPlayer();
        try {
          const { data } = await queryFulfilled;
          // Who has signed out meanwhile stays out.
          if (!isStillHere() || isLinkedTo(linkingTo, data[RestartResponseKeys.EMAIL])) return;
          MetricsFacade.loginData = { type: 'persistent', email: data[RestartResponseKeys.EMAIL] };
          dispatch(setAuthorized(true));
          dispatch(setPlayerId(data[RestartResponseKeys.PLAYER_ID]!));
          dispatch(setToken(data[RestartResponseKeys.AUTH_TOKEN]!));
          dispatch(setRestart(data[RestartResponseKeys.RETURN_TOKEN]!));
          dispatch(clearActionCommands());
          MetricsFacade.sendEvent(EVENT_TYPES.SUCCESFUL_LOGIN, { success: true });
        } catch (failure) {
          handleQueryLoggerEvents(failure);
        }
      },
    }),
  }),
});
