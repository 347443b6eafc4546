import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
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

/** As the server sends them. */
type Missions = {
  missions: { missionStatus: string }[];
  missionsFeature?: { missionsGameplayStatus?: string } | null;
};

const initialState = {
  data: [] as Missions['missions'],
  missionsFeature: null as Missions['missionsFeature'],
  currentMission: noMission,
  /** The top bar shows the progress of the current mission. */
  showMissionsProgressBar: false,
};

const missions = createSlice({
  name: 'MISSIONS',
  initialState,
  reducers: {
    missionsRequestDataSuccess: (state, { payload }: PayloadAction<Missions>) => {
      state.data = payload.missions;
      state.missionsFeature = payload.missionsFeature;
    },
    setShowMissionsProgressBar: write('showMissionsProgressBar')<boolean>,
    cleanMissions: () => initialState,
  },
});
export const { missionsRequestDataSuccess, setShowMissionsProgressBar, cleanMissions } = missions.actions;
export const missionsReducer = missions.reducer;
