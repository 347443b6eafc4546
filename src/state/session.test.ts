import { ActionTypes } from './actionTypes';
import { PropertiesSlice } from './collections';
import { setLTOOffer, setOutOfCoinOfferResponse } from './consumables';
import { setLobbyBackgroundPromo, setLobbyNews, setRewardCenterNotification } from './featureRecords';
import { setCasinoId, setPlayerId, setSoundSettings } from './playerInfo';
import { addPendingMessage } from './pendingMessages';
import {
  clearToken,
  setAttPermissionStatus,
  setAuthorized,
  setFBToken,
  setLastActive,
  setLastLoginInfo,
  setRestart,
  setToken,
} from './session';
import { slices } from './slices';
import { stateAfter } from './stateAfter';

test('signing out empties what belongs to the session, and nothing else', () => {
  const signedIn = stateAfter([
    setToken('session'),
    setRestart('restart'),
    setFBToken('facebook'),
    setAuthorized(true),
    setLastActive(5),
    setLastLoginInfo({ loginMethod: 'guest' }),
    setPlayerId('7'),
    setCasinoId('c7'),
    setSoundSettings({ music: true, soundEffects: false }),
    addPendingMessage({ type: 'BONUS_LINK', id: '1' }),
    setLTOOffer({ NAME: 'Weekend' }),
    setOutOfCoinOfferResponse({ NAME: 'Refill' }),
    setRewardCenterNotification(3),
    setLobbyNews([[{ image: 'a.png' }]]),
    setLobbyBackgroundPromo('snow.png'),
    PropertiesSlice.actions.propertiesRequestDataSuccess({ userProperty: 7, isTermsUpdated: true }),
  ]);
  const { consumables, rewardCenter, promotions, properties } = stateAfter([]);
  expect(stateAfter([clearToken()], signedIn)).toEqual({
    ...signedIn,
    token: { token: '', lastLoginInfo: { loginMethod: 'guest' } },
    restart: { token: '' },
    fbToken: { fb_token: '' },
    lastActive: { timestamp: '' },
    pendingMessages: [],
    playerInfo: { ...signedIn.playerInfo, playerId: null, casinoId: '' },
    consumables,
    rewardCenter,
    promotions: { ...promotions, background: 'snow.png' },
    properties,
  });
});

test('a refused tracking question has been asked', () => {
  expect(stateAfter([setAttPermissionStatus(false)]).attPermission).toEqual({
    isAttPermissionGranted: false,
    isAttPermissionRequested: true,
  });
});

test('no slice answers the types that nobody handles', () => {
  const before = stateAfter([]);
  const unanswered = [
    ActionTypes.SET_ASSET_BASE_URL,
    ActionTypes.SHOW_CUSTOM_MODAL,
    ActionTypes.HIDE_ACTIVE_TRACKER_ON_FINISH,
    ActionTypes.SET_CURRENT_SCREEN,
    ActionTypes.SET_TERMS_VIEWED,
    ActionTypes.SET_GOOGLE_TOKEN,
    ActionTypes.CLEAR_GOOGLE_TOKEN,
    ActionTypes.SET_CDN_BASE_URL,
    ActionTypes.SEND_PUSH_NOTIFICATION,
    ActionTypes.REMOVE_PUSH_NOTIFICATION,
    ActionTypes.SET_FIRST_TIME_FAVOURITE_HELPER,
    ActionTypes.SHOW_FEATURE_COMPLETE_TOOLTIP,
    ActionTypes.SET_AVAILABLE_SERVICE_STATUS,
  ];
  const after = stateAfter(
    unanswered.map((type) => ({ type, payload: 'x' })),
    before,
  );
  expect(
    Object.keys(slices).filter((key) => after[key as keyof typeof slices] !== before[key as keyof typeof slices]),
  ).toEqual([]);
});
