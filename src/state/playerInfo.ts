/*
 * Stores what the app knows about the player: identity, casino account, settings and a few
 * counters and times for popups. Two actions from the session clear it to different depths.
 * `clearToken` empties only the player id and casino id, while `forgetAccount` puts back
 * everything in `noAccount`; the remaining fields outlive both.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from './actionTypes';
import { clearToken, forgetAccount } from './session';
import { write } from './write';

type KycInfo = { firstname?: string; lastname?: string; dob?: string };

/** The switches in the settings. The server keeps their values, and the device until the start data have come. */
export const SETTING_NAMES = ['soundEffects', 'music'] as const;
export type SettingName = (typeof SETTING_NAMES)[number];
type Settings = Record<SettingName, boolean>;

/**
 * The settings are optional: until one has been set it is undefined, which is not the same as
 * switched off.
 */
export type PlayerInfo = Partial<Settings> & {
  playerId: string | null;
  /** One of `casinoIdStatus`. */
  casinoIdStatus: string;
  casinoId: string;
  /** Only "yes" means that a loyalty card is linked. */
  isAccountLinked: string | false;
  memberLevel: string;
  propertyId: string;
  propertyName?: string;
  isDevUser: boolean;
  aff_id: string | null;
  KYCInfo?: KycInfo;
  isKYCDone?: boolean;
  KYCResult?: string;
  /**
   * The setter takes a Date, but a date that has been through JSON is a string, so readers must
   * cope with both.
   */
  lastTimeRated: Date | string | null;
  lastTimeAdBlockerSeen: Date | string | null;
  gamesOpenedAmount: number;
  /** The number of opened games that triggers the analytics event. */
  appsflyerGamesOpenedAmountConfig?: number | string;
  inviteLink: string | null;
};

/**
 * Serves twice, as part of the initial state and as what `forgetAccount` writes back. A field
 * added here is wiped together with the account; one added only to `initialState` survives.
 */
const noAccount = {
  playerId: null,
  casinoIdStatus: '',
  casinoId: '',
  isAccountLinked: false,
  memberLevel: '',
  propertyId: '',
  isDevUser: false,
} satisfies Partial<PlayerInfo>;

const initialState: PlayerInfo = {
  ...noAccount,
  aff_id: null,
  KYCInfo: {},
  lastTimeRated: null,
  lastTimeAdBlockerSeen: null,
  gamesOpenedAmount: 0,
  inviteLink: null,
};

export const setPlayerId = createAction<string>(ActionTypes.SET_PLAYER_ID);
export const setCasinoIdStatus = createAction<string>(ActionTypes.SET_CASINO_ID_STATUS);
export const setCasinoId = createAction<string>(ActionTypes.SET_CASINO_ID);
/**
 * The three fields are written together. One that is left out becomes undefined and does not keep
 * its old value.
 */
export const setKYCStatus = createAction<Pick<PlayerInfo, 'isKYCDone' | 'KYCResult' | 'KYCInfo'>>(
  ActionTypes.SET_KYC_STATUS,
);
export const setPropertyName = createAction<string>(ActionTypes.SET_PROPERTY_NAME);
export const setPropertyId = createAction<string>(ActionTypes.SET_PROPERTY_ID);
/**
 * Merged into the state, so a payload with `music` alone leaves `soundEffects` as it was.
 */
export const setSoundSettings = createAction<Partial<Settings>>(ActionTypes.SET_SOUND_SETTINGS);
/**
 * An action creator with the same name as the field it writes; it does not answer whether a card
 * is linked.
 */
export const isAccountLinked = createAction<string | false>(ActionTypes.IS_ACCOUNT_LINKED);
/** The tier of the player's card. Without a card the server sends null. */
export const setCurrentMemberLevel = createAction(ActionTypes.SET_CURRENT_MEMBER_LEVEL, (tier?: string | null) => ({
  payload: tier ?? '',
}));
export const setIsDevUser = createAction<boolean>(ActionTypes.SET_IS_DEV_USER);
export const setUserAffId = createAction<string | null>(ActionTypes.SET_AFF_ID);
export const setLastTimeRatingSeen = createAction<Date>(ActionTypes.SET_RATING_POPUP_TIME);
export const setLastTimeAdBlockerSeen = createAction<Date>(ActionTypes.SET_AD_BLOCKER_POPUP_TIME);
/**
 * Takes the new total and not an increment, so the caller has to read the old count first.
 */
export const setGamesOpenedAmount = createAction<number>(ActionTypes.SET_GAMES_OPENED_AMOUNT);
export const setAppsflyerGamesOpenedAmountConfig = createAction<number | string>(
  ActionTypes.SET_APPSFLYER_GAMES_OPENED_AMOUNT_CONFIG,
);
export const setInviteLink = createAction<string | null>(ActionTypes.SET_INVITE_LINK);

export const playerInfoReducer = createReducer(initialState, (on) => {
  // The payload is typed wider than the action declares. The number 12 becomes '12', and an absent
  // or empty id becomes null, so "no player" has one form only.
  on.addCase(setPlayerId, (state, { payload }: { payload?: string | number }) => {
    // Some replies carry the id as a number, and the same player must not look like another.
    state.playerId = String(payload ?? '') || null;
  })
    .addCase(clearToken, (state) => {
      // Account details such as `memberLevel` and `casinoIdStatus` stay as they were until they
      // are overwritten or `forgetAccount` arrives.
      state.playerId = null;
      state.casinoId = '';
    })
    .addCase(forgetAccount, (state) => ({ ...state, ...noAccount }))
    .addCase(setCasinoIdStatus, write('casinoIdStatus'))
    .addCase(setCasinoId, write('casinoId'))
    .addCase(setKYCStatus, (state, { payload: { isKYCDone, KYCResult, KYCInfo } }) => ({
      ...state,
      isKYCDone,
      KYCResult,
      KYCInfo,
    }))
    .addCase(setPropertyName, write('propertyName'))
    .addCase(setPropertyId, write('propertyId'))
    .addCase(setSoundSettings, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(isAccountLinked, write('isAccountLinked'))
    .addCase(setCurrentMemberLevel, write('memberLevel'))
    .addCase(setIsDevUser, write('isDevUser'))
    .addCase(setUserAffId, write('aff_id'))
    .addCase(setLastTimeRatingSeen, write('lastTimeRated'))
    .addCase(setLastTimeAdBlockerSeen, write('lastTimeAdBlockerSeen'))
    .addCase(setGamesOpenedAmount, write('gamesOpenedAmount'))
    .addCase(setAppsflyerGamesOpenedAmountConfig, write('appsflyerGamesOpenedAmountConfig'))
    .addCase(setInviteLink, write('inviteLink'));
});
