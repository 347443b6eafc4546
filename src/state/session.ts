import { createAction, createReducer, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { ActionTypes } from './actionTypes';
import { formerGuestsAfter } from './savedAccounts';
import { write } from './write';

/** How the player last signed in, and the credentials for resuming that account. */
export type LastLoginInfo = {
  loginMethod?: string;
  userToken?: string;
  userRestartToken?: string;
  casinoId?: string;
  playerId?: string | null;
  /** The text "true" or "false" on iOS and at lobby entry, true after a guest's sign-out elsewhere. */
  logout?: string | boolean;
  /**
   * What a guest's account was last to be linked to: an e-mail address, or the user's id at Facebook or Apple. Stays while
   * the server's answer is missing: the account may have a log-in by now.
   */
  linkingTo?: string;
};

export const setToken = createAction<string>(ActionTypes.SET_TOKEN);
export const setFBToken = createAction<string>(ActionTypes.SET_FB_TOKEN);
export const setRestart = createAction<string>(ActionTypes.SET_RESTART);
export const setAuthorized = createAction<boolean>(ActionTypes.SET_AUTHORIZED);
export const setLastActive = createAction<number>(ActionTypes.SET_LAST_ACTIVE);
export const setLastLoginInfo = createAction<LastLoginInfo>(ActionTypes.UPDATE_LAST_LOGIN_INFO);
export const clearLastLoginInfo = createAction(ActionTypes.CLEAR_LOGIN_INFO);
/** Signs out. Every slice that holds session data handles it. */
export const clearToken = createAction(ActionTypes.CLEAR_TOKEN);
/** Dispatched with the player's id after a member signs out or is deleted. Slices that store the account handle it. */
export const forgetAccount = createAction<string | null>(ActionTypes.FORGET_ACCOUNT);
export const setAttPermissionStatus = (attPermissionStatus: boolean) => ({
  type: ActionTypes.SET_ATT_PERMISSION_STATUS,
  attPermissionStatus,
});

const noTokens = {
  token: '',
  lastLoginInfo: {} as LastLoginInfo,
  /** Copies of the `lastLoginInfo` of guests who played before, if other players have signed in since. Unused on iOS. */
  formerGuests: [] as LastLoginInfo[],
};

/** One dispatch copies and replaces: the app cannot stop in between. */
const replaceLastLogin = (state: typeof noTokens, next: LastLoginInfo) => ({
  ...state,
  lastLoginInfo: next,
  formerGuests: formerGuestsAfter(state.lastLoginInfo, next, state.formerGuests),
});

export const tokenReducer = createReducer(noTokens, (on) => {
  on.addCase(setToken, write('token'))
    .addCase(clearToken, (state) => {
      state.token = '';
    })
    .addCase(setLastLoginInfo, (state, { payload }) => replaceLastLogin(state, payload))
    .addCase(clearLastLoginInfo, (state) => replaceLastLogin(state, {}));
});

export const fbTokenReducer = createReducer({ fb_token: '' }, (on) => {
  on.addCase(setFBToken, write('fb_token')).addCase(clearToken, () => ({ fb_token: '' }));
});

export const restartReducer = createReducer({ token: '' }, (on) => {
  on.addCase(setRestart, write('token')).addCase(clearToken, () => ({ token: '' }));
});

export const authorizedReducer = createReducer({ authorized: false }, (on) => {
  on.addCase(setAuthorized, write('authorized'));
});

export const lastActiveReducer = createReducer({ timestamp: null as number | null | '' }, (on) => {
  on.addCase(setLastActive, write('timestamp')).addCase(clearToken, () => ({ timestamp: '' as const }));
});

const loginProgress = createSlice({
  name: 'LOGIN_PROGRESS',
  initialState: { facebookLoginInProgress: false },
  reducers: {
    setFacebookLoginProgress: (state, { payload }: PayloadAction<boolean>) => {
      state.facebookLoginInProgress = payload;
    },
  },
});
export const { setFacebookLoginProgress } = loginProgress.actions;
export const loginProgressReducer = loginProgress.reducer;

export const attPermissionReducer = createReducer(
  { isAttPermissionGranted: false, isAttPermissionRequested: false },
  (on) => {
    on.addMatcher(
      (action): action is ReturnType<typeof setAttPermissionStatus> =>
        action.type === ActionTypes.SET_ATT_PERMISSION_STATUS,
      (_state, { attPermissionStatus }) => ({
        isAttPermissionGranted: attPermissionStatus,
        isAttPermissionRequested: true,
      }),
    );
  },
);
