/*
 * Checks two rules of the session's actions on the state of the whole store: what a sign-out
 * empties, and what an answer to the tracking question records. `stateAfter` applies a list of
 * actions to the initial state, or to the state given as its second argument.
 */
import type { Offer } from '#/shared/product';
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
import { stateAfter } from './stateAfter';

const offer: Offer = { kind: 'offer', id: 1, sku: 'refill', price: '4.99', coins: 7 };

test('signing out empties what belongs to the session, and nothing else', () => {
  // Fills slices on both sides of the rule: some that `clearToken` must empty, and some that it
  // must keep, such as `authorized` and the sound settings.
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
    setLTOOffer({ ...offer, endsAt: 5 }),
    setOutOfCoinOfferResponse(offer),
    setRewardCenterNotification(3),
    setLobbyNews([[{ image: 'a.png' }]]),
    setLobbyBackgroundPromo('snow.png'),
    PropertiesSlice.actions.propertiesRequestDataSuccess({ userProperty: 7, isTermsUpdated: true }),
  ]);
  // Taken from an untouched store, so the expectation follows these slices when their defaults
  // change.
  const { consumables, rewardCenter, promotions, properties } = stateAfter([]);
  // Spreading `signedIn` first means that a slice not named below must come out unchanged.
  // `lastActive` does not return to its initial `null`, so it is written out.
  expect(stateAfter([clearToken()], signedIn)).toEqual({
    ...signedIn,
    token: { token: '', lastLoginInfo: { loginMethod: 'guest' }, formerGuests: [] },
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
  // A refusal gives the two flags different values, which shows that the second records the asking
  // and not the answer.
  expect(stateAfter([setAttPermissionStatus(false)]).attPermission).toEqual({
    isAttPermissionGranted: false,
    isAttPermissionRequested: true,
  });
});
