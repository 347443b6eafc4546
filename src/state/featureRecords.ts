import { createAction, createReducer } from '@reduxjs/toolkit';
import { wholeNumber } from '#/shared/wholeNumber';
import { ActionTypes } from './actionTypes';
import { clearToken, forgetAccount } from './session';
import { write } from './write';

/** Small slices that each belong to a single feature. */

export type VideoReward = { amount: string; currency?: string };

type VideoAds = {
  value: number;
  remaining?: number;
  secondsUntilReset?: number;
  refreshDate?: number;
  /** Rewards of videos that were watched to their end, by player, until they are collected. */
  rewards: Record<string, VideoReward>;
};

/** How many videos are left, and when there will be new ones. */
export const setVideosAdsInfo = createAction<{ remaining: number | string; secondsUntilReset: number | string }>(
  ActionTypes.SET_VIDEO_ADS_INFO,
);

/** Without a reward, the player's kept one is dropped. */
export const keepVideoReward = createAction<{ playerId: string | null; reward?: VideoReward }>(
  ActionTypes.KEEP_VIDEO_REWARD,
);

export const videoAdsReducer = createReducer({ value: 0, rewards: {} } as VideoAds, (on) => {
  on.addCase(setVideosAdsInfo, (state, { payload }) => {
    state.remaining = wholeNumber(payload.remaining, state.remaining);
    const seconds = wholeNumber(payload.secondsUntilReset, undefined);
    if (seconds === undefined) return;
    state.secondsUntilReset = seconds;
    state.refreshDate = Date.now() + seconds * 1000;
  })
    .addCase(keepVideoReward, ({ rewards }, { payload: { playerId, reward } }) => {
      if (!playerId) return;
      if (reward) rewards[playerId] = reward;
      else delete rewards[playerId];
    })
    .addCase(forgetAccount, ({ rewards }, { payload: playerId }) => {
      if (playerId) delete rewards[playerId];
    });
});

export const setTimeRemaining = createAction(ActionTypes.SET_TIME_REMAINING, (time: number, feature: string) => ({
  payload: { time, feature },
}));

export const timeRemainingReducer = createReducer(
  { value: 0 } as { value: number; timeRemaining?: number; activeFeature?: string },
  (on) => {
    on.addCase(setTimeRemaining, (state, { payload }) => {
      state.timeRemaining = payload.time;
      state.activeFeature = payload.feature;
    });
  },
);

export const setDefaultValuesForAppsflyerLinks = createAction(
  ActionTypes.SET_DEFAULT_VALUES_FOR_APPSFLYER_LINKS,
  (validLink: boolean, iterationCount: number) => ({ payload: { validLink, iterationCount } }),
);

export const appsFlyerValidationReducer = createReducer(
  { value: 0 } as { value: number; isValidLink?: boolean; iterationCount?: number },
  (on) => {
    on.addCase(setDefaultValuesForAppsflyerLinks, (state, { payload }) => {
      state.isValidLink = payload.validLink;
      state.iterationCount = payload.iterationCount;
    });
  },
);

export const setLtoState = createAction<Record<string, unknown> | null>(ActionTypes.SET_LTO_STATE);

/** Not the offer that the screens show, which is `consumables.ltoOffer`. Nothing sets this one yet. */
export const limitedTimeOfferReducer = createReducer(null as Record<string, unknown> | null, (on) => {
  on.addCase(setLtoState, (_state, { payload }) => payload);
});

export const setRewardCenterNotification = createAction<number | null>(ActionTypes.SET_REWARD_CENTER_NOTIFICATION);

export const rewardCenterReducer = createReducer({ unreadOfferCount: null as number | null }, (on) => {
  on.addCase(setRewardCenterNotification, write('unreadOfferCount')).addCase(clearToken, () => ({
    unreadOfferCount: null,
  }));
});

export const setApiRootIndex = createAction<number>(ActionTypes.SET_API_ROOT_INDEX);
export const setUseProd = createAction<boolean>(ActionTypes.SET_USE_PROD);
export const setAdBlocker = createAction<boolean>(ActionTypes.SET_AD_BLOCKER);

export const apiRootIndexReducer = createReducer(
  { value: 0, useProd: null } as { value: number; useProd: boolean | null; adBlockerEnabled?: boolean },
  (on) => {
    on.addCase(setApiRootIndex, write('value'))
      .addCase(setUseProd, write('useProd'))
      .addCase(setAdBlocker, write('adBlockerEnabled'));
  },
);

export const setUpdateDeclined = createAction<boolean>(ActionTypes.SET_UPDATE_DECLINED);
export const setForceUpdate = createAction<boolean>(ActionTypes.SET_FORCE_UPDATE);

export const updateReducer = createReducer({ updateDeclined: false, hasForceUpdate: false }, (on) => {
  on.addCase(setUpdateDeclined, write('updateDeclined')).addCase(setForceUpdate, write('hasForceUpdate'));
});

/** A banner defined by the server. */
export type Promotion = {
  /** File name of its picture. */
  image?: string;
  /** What a press does. Each of the next three fields is the argument of one action. */
  action?: string;
  game?: string;
  externalUrl?: string;
  eventId?: number;
  campaign_id?: string | number;
};

export const setWelcomeNews = createAction<Promotion>(ActionTypes.SET_WELCOME_NEWS);
/** Sets the non-empty slides, each a list of banners. */
export const setLobbyNews = createAction<Promotion[][]>(ActionTypes.SET_LOBBY_NEWS);
export const setLobbyBackgroundPromo = createAction<string | null>(ActionTypes.SET_LOBBY_BACKGROUND_PROMO);

export const promotionsReducer = createReducer(
  { welcomeNews: {} } as { welcomeNews: Promotion; lobbyNews?: Promotion[][]; background?: string | null },
  (on) => {
    on.addCase(setWelcomeNews, write('welcomeNews'))
      .addCase(setLobbyNews, write('lobbyNews'))
      .addCase(setLobbyBackgroundPromo, write('background'))
      // The background stays: the start screen shows it too.
      .addCase(clearToken, ({ background }) => ({ welcomeNews: {}, background }));
  },
);

export const shouldShowTooltip = createAction<boolean>(ActionTypes.SHOULD_SHOW_TOOLTIP);
export const tooltipDetails = createAction<Record<string, unknown>>(ActionTypes.TOOLTIP_DETAILS);

/** The lobby's tooltip. Its record is nested twice: `tooltipDetails.tooltipDetails`. */
export const tooltipReducer = createReducer(
  { shouldShowTooltip: false, tooltipDetails: {} as { tooltipDetails?: Record<string, unknown> } },
  (on) => {
    on.addCase(shouldShowTooltip, write('shouldShowTooltip')).addCase(tooltipDetails, (state, { payload }) => {
      state.tooltipDetails.tooltipDetails = payload;
    });
  },
);
