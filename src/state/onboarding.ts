/*
 * Holds three pieces of onboarding state that last for different times: the step and highlight on
 * screen, what players have seen on this device, and the running tutorial. `clearToken` resets the
 * first, leaves the second alone and only switches the tutorial off. `forgetAccount` removes that
 * player's seen list and resets the tutorial completely, but does not touch the highlight.
 */
import { createAction, createReducer, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { wholeNumber } from '#/shared/wholeNumber';
import { ActionTypes } from './actionTypes';
import type { Rectangle } from './interface';
import { clearToken, forgetAccount } from './session';
import { write } from './write';

type HighlightTooltip = { message: string | null; customStyles?: object | null; position?: string | null };

type CurrentOnboarding = {
  ftueEnabled: boolean;
  ftueGameId: string | number | null;
  /** The highlighted view's rectangle, with extra options for the highlight layer. */
  position: (Rectangle & Record<string, unknown>) | null;
  tooltip: HighlightTooltip;
  currentStep: string | number | null;
  /** One of `FTUE_STEPS_KEYS`. */
  ftueStep: number | null;
};

/**
 * Shared by the initial state and by each change of the game tutorial's step, so both mean the
 * same by an empty tooltip.
 */
const noTooltip: HighlightTooltip = { message: null, customStyles: null, position: null };

const initialOnboarding: CurrentOnboarding = {
  ftueEnabled: false,
  ftueGameId: null,
  position: null,
  tooltip: noTooltip,
  currentStep: null,
  ftueStep: null,
};

/**
 * The default tooltip has a null message, so a highlight without a text does not inherit the text
 * of the one before.
 */
export const setOnboardingHighlightedPosition = createAction(
  ActionTypes.SET_ONBOARDING_HIGHLIGHTED_POSITION,
  (position: CurrentOnboarding['position'], tooltip: HighlightTooltip = { message: null }) => ({
    payload: { position, tooltip },
  }),
);
export const setOnboardingStep = createAction<CurrentOnboarding['currentStep']>(ActionTypes.SET_ONBOARDING_STEP);
export const clearOnboarding = createAction(ActionTypes.CLEAR_ONBOARDING);
export const setFtueState = createAction<boolean>(ActionTypes.SET_FTUE_STATE);
export const setFtueGameId = createAction<CurrentOnboarding['ftueGameId']>(ActionTypes.SET_FTUE_GAME);
export const setOnboardingFtueStep = createAction<number | null>(ActionTypes.SET_FTUE_STEP);

/** The onboarding step currently shown to a new player. */
export const currentOnboardingReducer = createReducer(initialOnboarding, (on) => {
  // The payload's keys are the state's own field names. Position and tooltip are therefore
  // replaced whole, not merged with the old ones.
  on.addCase(setOnboardingHighlightedPosition, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setOnboardingStep, write('currentStep'))
    .addCase(clearOnboarding, () => initialOnboarding)
    .addCase(clearToken, () => initialOnboarding)
    .addCase(setFtueState, write('ftueEnabled'))
    .addCase(setFtueGameId, write('ftueGameId'))
    .addCase(setOnboardingFtueStep, (state, { payload }) => ({
      ...state,
      ftueStep: payload,
      position: null,
      tooltip: noTooltip,
    }));
});

/** Onboardings that are shown once to each player. */
export const ONBOARDING_FLOWS = {
  FAVOURITES: 'favourites',
  DAILY_SPIN: 'dailySpin',
  REWARD_CENTER: 'reward_center',
  SNEAK_PEEK: 'sneak_peek',
} as const;

/** Values of `currentStep`. */
export const FAVOURITE_ONBOARDING_STEPS = { FINISH: 'finish_favourite_onboarding' } as const;
export const REWARD_CENTER_ONBOARDING_STEPS = { SECOND_VISIT: 'second_visit', LINK_ACCOUNT: 'link_account' } as const;

type FtueState = {
  /** The VIP room has not been visited yet. */
  vipRoom: boolean;
  /**
   * Keyed by player id, with names in the order they were marked. A name marked twice is listed
   * twice.
   */
  onboardingsSeen: Record<string, string[]>;
  onboardingsUnlockLevels: Record<string, number>;
};

const initialFtue: FtueState = { vipRoom: true, onboardingsSeen: {}, onboardingsUnlockLevels: {} };

/**
 * The reducer tests this limit for equality. That is enough because one marking adds at most one
 * player.
 */
const MOST_PLAYERS = 10;

export const setFirstTimeVisitVipRoom = createAction<boolean>(ActionTypes.SET_FIRST_TIME_VISIT_VIP_ROOM);
/** Marks an onboarding as seen. The caller passes the player's id, which this reducer cannot read. */
export const onboardingSeen = createAction<{ playerId: string; onboarding: string }>(ActionTypes.MARK_ONBOARDING_SEEN);
export const setOnboardingUnlockLevel = createAction(
  ActionTypes.SET_ONBOARDING_UNLOCK_LEVEL,
  (onboarding: string, level: number | string) => ({ payload: { onboarding, level } }),
);

export const ftueReducer = createReducer(initialFtue, (on) => {
  on.addCase(setFirstTimeVisitVipRoom, write('vipRoom'))
    .addCase(onboardingSeen, ({ onboardingsSeen }, { payload: { playerId, onboarding } }) => {
      // Copy the list before the removal below: the player may be the one with the smallest id,
      // and their earlier entries would be lost.
      const seen = [...(onboardingsSeen[playerId] ?? []), onboarding];
      const players = Object.keys(onboardingsSeen);
      // Runs for a known player too. With ten players and '12' marked again, the smallest id goes
      // and nine remain.
      if (players.length === MOST_PLAYERS) {
        // Ids are compared as numbers: of '9' and '100' the '9' goes, whereas a text comparison
        // would pick '100'.
        const oldest = players.reduce((least, id) => (Number(id) < Number(least) ? id : least));
        delete onboardingsSeen[oldest];
      }
      // Comes after the removal, so the player just marked is present whoever was dropped.
      onboardingsSeen[playerId] = seen;
    })
    .addCase(forgetAccount, ({ onboardingsSeen }, { payload: playerId }) => {
      // Without an id there is no list to pick, and all players keep theirs.
      if (playerId) delete onboardingsSeen[playerId];
    })
    .addCase(setOnboardingUnlockLevel, ({ onboardingsUnlockLevels }, { payload: { onboarding, level } }) => {
      const unlockLevel = wholeNumber(level, onboardingsUnlockLevels[onboarding]);
      // An undefined result leaves the entry as it is. If there was none, `selectCanFavourite`
      // goes on comparing with Infinity and answers false.
      if (unlockLevel !== undefined) onboardingsUnlockLevels[onboarding] = unlockLevel;
    });
});

type LevelState = { levelInfo: { level: number }; ftue: FtueState };

/** Whether the player's level allows favourites. Nobody may have any before the server has named that level. */
export const selectCanFavourite = ({ levelInfo, ftue }: LevelState) =>
  levelInfo.level >= (ftue.onboardingsUnlockLevels[ONBOARDING_FLOWS.FAVOURITES] ?? Infinity);

type TutorialState = {
  activeTutorial: boolean;
  tutorialName: string | null;
  tutorialStep: number;
  /** The player that the step belongs to. A step stored without one goes to whoever signs in next. */
  playerId?: string;
  /**
   * Written by both `setTutorialStep` and `setActiveTutorial`; the later action decides.
   */
  blockLobby: boolean;
};

const initialTutorial: TutorialState = {
  activeTutorial: false,
  tutorialName: null,
  tutorialStep: 0,
  blockLobby: false,
};

/**
 * A reducer here either changes the draft or returns a new state, as Immer does not allow both.
 * `setTutorialPlayer` keeps step 3 of player '7' when '7' comes back, or when no player is stored
 * yet, but starts '8' at step 0.
 */
const tutorial = createSlice({
  name: 'TUTORIAL',
  initialState: initialTutorial,
  reducers: {
    setTutorialStep: (state, { payload }: PayloadAction<number>) => {
      state.tutorialStep = payload;
      // Depends on the step alone, whether or not a tutorial is active: going from 0 to 1 opens
      // the lobby.
      state.blockLobby = payload === 0;
    },
    /** Resets the tutorial if its step belongs to another player. */
    setTutorialPlayer: (state, { payload }: PayloadAction<string>) =>
      (state.playerId ?? payload) === payload
        ? { ...state, playerId: payload }
        : { ...initialTutorial, playerId: payload },
    setActiveTutorial: (
      state,
      { payload }: PayloadAction<{ activeTutorial: boolean; tutorialName: string | null; blockLobby?: boolean | null }>,
    ) => {
      state.activeTutorial = payload.activeTutorial;
      state.tutorialName = payload.tutorialName;
      // The fallback applies to null and undefined only, so a tutorial can run with false and
      // leave the lobby open.
      state.blockLobby = payload.blockLobby ?? payload.activeTutorial;
    },
  },
  // `clearToken` keeps the step and its `playerId`, so `setTutorialPlayer` can let the same player
  // continue. `forgetAccount` drops both, and the next player starts at step 0.
  extraReducers: (on) =>
    on
      .addCase(clearToken, (state) => ({ ...state, activeTutorial: false, tutorialName: null, blockLobby: false }))
      .addCase(forgetAccount, () => initialTutorial),
});
export const { setTutorialStep, setTutorialPlayer, setActiveTutorial } = tutorial.actions;
export const tutorialReducer = tutorial.reducer;
