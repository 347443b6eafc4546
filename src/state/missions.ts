/*
 * Keeps the server's mission list and derives from it the one mission the player is in. The three
 * server replies share `takeReply`, which stores the list and builds `currentMission`; each
 * reducer then corrects the progress for its own case. Progress is held twice: `serverProgress`
 * comes from the last reply, while `clientProgress` can be moved by `setCurrentProgress` between
 * replies.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { currentRunningMission, gameIdOf } from '#/shared/MissionHelpers';
import type { Mission, MissionsFeature, MissionsFeatureState } from '#/shared/missionTypes';
import { write } from './write';

/** The mission the player is in. Its progress grows with play and survives a restart. */
type CurrentMission = {
  missionId: number | null;
  missionGameId: number | null;
  counterType: string | null;
  counterGoal: number | null;
  serverProgress: number;
  clientProgress: number;
  endTimestamp: number | null;
  goalMessage: string | null;
  missionStatus: string | null;
};

const noMission: CurrentMission = {
  missionId: null,
  missionGameId: null,
  counterType: null,
  counterGoal: null,
  serverProgress: 0,
  clientProgress: 0,
  endTimestamp: null,
  goalMessage: null,
  missionStatus: null,
};

const initialState = {
  data: [] as Mission[],
  missionsFeature: { missionsGameplayStatus: null, isTutorialComplete: null } as MissionsFeature,
  currentMission: noMission,
  /** The top bar shows the progress of the current mission. */
  showMissionsProgressBar: false,
};

type Reply = PayloadAction<MissionsFeatureState>;

/** Stores a reply and derives the current mission from it. Returns that mission's record, if there is one. */
const takeReply = (state: typeof initialState, { missions, missionsFeature }: MissionsFeatureState) => {
  state.data = missions;
  // A reply without this part resets both flags to null; the values of an earlier reply are not
  // kept.
  state.missionsFeature = missionsFeature ?? initialState.missionsFeature;
  const mission = currentRunningMission(missions);
  state.showMissionsProgressBar = mission !== undefined;
  // Leaves `currentMission` as it was. Only `missionsRequestDataSuccess` clears it in this case;
  // after a start or claim reply the old mission stays, with its bar hidden.
  if (!mission) return undefined;

  const { missionId, missionStatus, endTimestamp, counter } = mission;
  const before = state.currentMission;
  // The same mission keeps its client progress: 60 stays 60 when the server says 40. Another
  // mission starts from the server's percentage.
  state.currentMission = {
    missionId,
    missionGameId: gameIdOf(mission) ?? null,
    counterType: counter.counterType,
    counterGoal: counter.goal,
    serverProgress: counter.percentage,
    clientProgress: missionId === before.missionId ? before.clientProgress : counter.percentage,
    endTimestamp,
    goalMessage: counter.goalMessage ?? null,
    missionStatus,
  };
  // This object is part of the new state, so callers correct the progress by writing to it.
  return state.currentMission;
};

const MissionsSlice = createSlice({
  name: 'MISSIONS',
  initialState,
  reducers: {
    missionsRequestDataSuccess(state, { payload }: Reply) {
      const current = takeReply(state, payload);
      // At 100 a kept client value such as 80 is raised to 100. Below that it stays, even if the
      // server is ahead.
      if (!current) state.currentMission = noMission;
      else if (current.serverProgress === 100) current.clientProgress = 100;
    },
    missionRequestActionStartMission(state, { payload }: Reply) {
      const current = takeReply(state, payload);
      if (current) Object.assign(current, { serverProgress: 0, clientProgress: 0 });
    },
    missionRequestActionClaimReward(state, { payload }: Reply) {
      const current = takeReply(state, payload);
      // Progress must not fall here: client 90 and server 70 give 90, client 40 gives 70.
      if (current) current.clientProgress = Math.max(current.clientProgress, current.serverProgress);
    },
    setCurrentProgress(state, { payload }: PayloadAction<number>) {
      state.currentMission.clientProgress = payload;
    },
    setShowMissionsProgressBar: write('showMissionsProgressBar')<boolean>,
    cleanMissions: () => initialState,
  },
});
export const {
  missionsRequestDataSuccess,
  missionRequestActionStartMission,
  missionRequestActionClaimReward,
  setCurrentProgress,
  setShowMissionsProgressBar,
  cleanMissions,
} = MissionsSlice.actions;
export const missionsReducer = MissionsSlice.reducer;
