/*
 * Loads the player's missions, posts actions on them and copies the replies into the missions
 * state. A query reply is cut down to its missions state, may wait for an assets package, and is
 * stored only if the player watch and the list order still allow it. A mutation reply is stored
 * through the action creator that STORE_REPLY pairs with its action, then its commands run and its
 * reward is added. Both endpoints share listOrder: the query asks for a turn before it waits, the
 * mutation reports a change before it stores.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { handleQueryLoggerEvents } from '#/services/analytics/errorReporters';
import { assetsPackageApi } from '#/services/assets/assetsPackageApi';
import { handleActionsCommands } from '#/services/http/handleActionsCommands';
import { httpBaseQuery } from '#/services/http/httpBaseQuery';
import { UNSUBSCRIBED } from '#/services/http/UNSUBSCRIBED';
import { validateJson } from '#/services/http/validateJson';
import type { ActionCommand } from '#/shared/actionCommandTypes';
import { Endpoints } from '#/shared/endpoints';
import { MISSIONS_ACTIONS } from '#/shared/MissionsConstants';
import type { MissionReward, MissionsFeatureState } from '#/shared/missionTypes';
import {
  missionRequestActionClaimReward,
  missionRequestActionStartMission,
  missionsRequestDataSuccess,
} from '#/state/missions';
import { watchPlayer } from '#/state/perPlayer';
import { listOrder } from './listOrder';
import { missionsRewardsClaim } from './missionsRewardsClaim';

type MissionsReply = { missionsFeatureState: MissionsFeatureState; reward?: MissionReward; actions?: ActionCommand[] };
type Question = { playerId: string | null; requestAssetsData?: boolean };
type Action = { playerId: string | null; action: keyof typeof MISSIONS_ACTIONS; missionId?: number };

const { MISSIONS_PLAYER } = Endpoints;
const { getAssetsPackage } = assetsPackageApi.endpoints;

/**
 * FINISH_TUTORIAL has no entry, so exclude it before indexing: calling the missing creator would
 * throw.
 */
const STORE_REPLY = {
  [MISSIONS_ACTIONS.START_MISSION]: missionRequestActionStartMission,
  [MISSIONS_ACTIONS.CLAIM_MISSION_REWARD]: missionRequestActionClaimReward,
};

/** The schemas require no field, so a refusal with status 200 would pass them. */
const accept = (method: 'GET' | 'POST') => (reply: unknown) =>
  validateJson(MISSIONS_PLAYER, reply, method) &&
  Array.isArray((reply as Partial<MissionsReply> | null)?.missionsFeatureState?.missions);

export const missionsApi = createApi({
  reducerPath: 'missionsQuery',
  baseQuery: httpBaseQuery,
  keepUnusedDataFor: 10,
  tagTypes: ['Missions'],
  endpoints: (build) => ({
    getMissions: build.query<MissionsFeatureState, Question>({
      // Spins change the missions on the server, so a cached reply would be stale.
      query: ({ playerId }) => ({
        url: `${MISSIONS_PLAYER}/${playerId}`,
        body: { cache: { ignoreCache: true } },
        accept: accept('GET'),
      }),
      transformResponse: (reply: MissionsReply) => reply.missionsFeatureState,
      onQueryStarted: async ({ requestAssetsData }, { dispatch, getState, queryFulfilled }) => {
        // Both watches start before the first await, so that they cover the whole wait for the
        // reply and the package.
        const isStillHere = watchPlayer();
        const takeTurn = listOrder.asked();
        try {
          const { data } = await queryFulfilled;
          const assetsPackageId = data.missionsFeature?.assetsPackageId;
          // The missions wait for the package. If it fails they are still stored, because a
          // dispatched initiate resolves with an error result instead of rejecting.
          if (requestAssetsData && assetsPackageId)
            await dispatch(getAssetsPackage.initiate({ assetsPackageId }, UNSUBSCRIBED));
          // Checked after the package has loaded, since much can change during that wait. Once the
          // player has changed, no turn is taken.
          if (isStillHere() && takeTurn()) dispatch(missionsRequestDataSuccess(data));
        } catch (failure) {
          handleQueryLoggerEvents(failure, getState, MISSIONS_PLAYER);
        }
      },
    }),

    postMissions: build.mutation<MissionsReply, Action>({
      // A missionId that is absent or 0 adds no parameter; with 7 the address ends in
      // &missionId=7.
      query: ({ playerId, action, missionId }) => ({
        url: `${MISSIONS_PLAYER}/${playerId}?action=${action}${missionId ? `&missionId=${missionId}` : ''}`,
        method: 'post',
        accept: accept('POST'),
      }),
      onQueryStarted: async ({ action }, { dispatch, getState, queryFulfilled }) => {
        const isStillHere = watchPlayer();
        try {
          const { missionsFeatureState, actions, reward } = (await queryFulfilled).data;
          // Leaving here skips the missions, the commands and the reward together.
          if (!isStillHere()) return;
          // A FINISH_TUTORIAL reply leaves the stored missions alone, but a reward in it is still
          // added below.
          if (action !== MISSIONS_ACTIONS.FINISH_TUTORIAL) {
            listOrder.changed();
            dispatch(STORE_REPLY[action](missionsFeatureState));
          }
          // Not awaited, so the reward is added without waiting for the commands to finish.
          if (action === MISSIONS_ACTIONS.CLAIM_MISSION_REWARD && actions?.length) void handleActionsCommands(actions);
          if (reward) missionsRewardsClaim(reward);
        } catch (failure) {
          handleQueryLoggerEvents(failure, getState, MISSIONS_PLAYER);
        }
      },
    }),
  }),
});

export const { useGetMissionsQuery } = missionsApi;
export const { getMissions, postMissions } = missionsApi.endpoints;
