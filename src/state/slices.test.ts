/*
 * Tests the rules of many slices by running short lists of actions through all the reducers and
 * looking at the state that comes out. The large table compares only the part of the state that a
 * row names. The smaller one demands that a finished flow equals a store in which nothing
 * happened. The fixtures at the top are shared between actions and expectations, so a row shows
 * what must be carried over unchanged.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { PropertiesSlice, ProgressiveJackpotsSlice } from './collections';
import { saveDeviceInfo } from './device';
import { setLtoState, tooltipDetails } from './featureRecords';
import { setFeatureFlags } from './featureFlags';
import { removeDownloadedGame, setDownloadedGames, setDownloadFailedGames } from './gameDownload';
import { clearGameInfo, setGameInfo, setLastGameVisited } from './games';
import { markAssetLoaded, setAssetReferenceCount, setInitAppResponse } from './load';
import { setKYCStatus, setPlayerId } from './playerInfo';
import {
  clearPrePurchaseStore,
  isLTOPurchase,
  setAuthCallbackIntent,
  setAuthCallbackPurchaseData,
  setFormUrl,
} from './purchases';
import { setUserResponse } from './rateTheApp';
import { clearToken } from './session';
import { clearSpinEvent, setSpinEvent } from './spinEvents';
import { stateAfter } from './stateAfter';

/**
 * The provider tells two records of one game apart. Game "1" is stored from "a" and then from "b",
 * and one entry with "b" must remain: the later record replaces the earlier.
 */
const game = (gameId: string, provider: string) => ({ gameId, provider, lastPlayedDate: '2030-01-01' });
const device = { os_version: '15', device: 'Phone', id_value: 'abc' };
/**
 * Two rows begin with the same two actions on this purchase; the third action of the second row
 * ends the intent and must take the purchase with it.
 */
const purchaseData = { purchaseType: 'currency', sku: 'coins1', name: 'Coins' };
const answer = { response: 'later', restartToken: 'r', playerId: '1', appVersion: '1.0.0' };
/**
 * `as const` keeps "WAGE" a literal type instead of widening it to `string`.
 */
const spin = { playerId: '1', createdTimestamp: 5, spinPhase: 'WAGE', gameId: '42', amount: 10 } as const;
/**
 * Has no phase or game, so it must be merged into the spin before it. The report after it carries
 * a `balanceAfter` of 0, and the row still expects 5: that last report must not overwrite the
 * balance.
 */
const balance = { balanceBefore: 10, balanceAfter: 5 };
/**
 * In the row about the property, the second reply adds the wheel card and keeps the 7 of the
 * first. Clearing the assets then turns both cards into `null`, but leaves the 7 and the texts.
 */
const { propertiesRequestDataSuccess, propertiesRequestError, propertiesClearAssets } = PropertiesSlice.actions;
/**
 * The error must store its message and end the fetching without touching `data`.
 */
const { progressiveJackpotsRequestDataSuccess, progressiveJackpotsRequestError } = ProgressiveJackpotsSlice.actions;
const jackpot = { gameId: 42, displayValue: '$ 1,000' };

// A row holds the rule, the actions in order and the expected part of the state. `toMatchObject`
// ignores further keys of an object but not further items of an array, so `['a', 'a']` demands
// exactly two entries. The cast in `7 as never` gets a number past the type, as a reply may carry
// one at run time.
test.each<[string, UnknownAction[], object]>([
  [
    'pictures are counted as they come, twice the same too',
    [setAssetReferenceCount(3), markAssetLoaded(['a']), markAssetLoaded(['a'])],
    { load: { assets: { referenceCount: 3, processed: ['a', 'a'] } } },
  ],
  ['a start without a session is remembered as such', [setInitAppResponse(-1)], { load: { initAppResponse: -1 } }],
  [
    'the device record lies one level deeper, and the last one counts',
    [saveDeviceInfo({ ...device, device: 'Old' }), saveDeviceInfo(device)],
    { device: { deviceInfo: { deviceInfo: device } } },
  ],
  [
    'so does the tooltip',
    [tooltipDetails({ text: 'old', x: 1 }), tooltipDetails({ text: 'new' })],
    { tooltip: { tooltipDetails: { tooltipDetails: { text: 'new' } } } },
  ],
  [
    'each downloaded game is listed once; an unknown one cannot be removed',
    [setDownloadedGames(game('1', 'a')), setDownloadedGames(game('1', 'b')), removeDownloadedGame('2')],
    { gameDownload: { downloadedGames: { 1: game('1', 'b') } } },
  ],
  [
    'a failed download is remembered by its game',
    [setDownloadFailedGames('1'), setDownloadFailedGames('1')],
    { gameDownload: { downloadFailedGames: { 1: '1' } } },
  ],
  ["a player's id is text, however a reply carries it", [setPlayerId(7 as never)], { playerInfo: { playerId: '7' } }],
  [
    'a failed identity check leaves no identity',
    [setKYCStatus({ isKYCDone: true, KYCResult: 'Fail' })],
    { playerInfo: { isKYCDone: true, KYCResult: 'Fail', KYCInfo: undefined } },
  ],
  [
    'the next player does not find the game that the last one played',
    [setLastGameVisited('5'), clearToken()],
    { gameInfo: { lastGameVisited: '' } },
  ],
  [
    'what to do after the sign-on page keeps its purchase',
    [setAuthCallbackPurchaseData(purchaseData), setAuthCallbackIntent('link')],
    { callbackIntent: { auth: 'link', purchaseData } },
  ],
  [
    'and forgets it once it is done',
    [setAuthCallbackPurchaseData(purchaseData), setAuthCallbackIntent('link'), setAuthCallbackIntent('')],
    { callbackIntent: { auth: '', purchaseData: null } },
  ],
  [
    'the last answer to the rating question counts',
    [setUserResponse({ ...answer, response: 'no_thanks' }), setUserResponse(answer)],
    { rateTheApp: { userResponse: { response: answer } } },
  ],
  [
    'a balance report does not look like a new spin',
    [setSpinEvent(spin), setSpinEvent(balance), setSpinEvent({ balanceAfter: 0 })],
    { lastSpinEvents: { ...spin, ...balance } },
  ],
  [
    'a failed load keeps the jackpots of the last one',
    [
      progressiveJackpotsRequestDataSuccess({ result: { progressiveJackpots: [jackpot] } }),
      progressiveJackpotsRequestError('offline'),
    ],
    { progressiveJackpots: { data: [jackpot], errorMsg: 'offline', isFetchingData: false } },
  ],
  [
    'a reply about the property changes what it names',
    [
      propertiesRequestDataSuccess({ userProperty: 7, linkCards: 'card.png', textsFile: { VIP: 'VIP' } }),
      propertiesRequestDataSuccess({ dailyWheelCard: 'wheel.png' }),
      propertiesRequestError('offline'),
      propertiesClearAssets(),
    ],
    { properties: { data: { userProperty: 7, linkCards: null, dailyWheelCard: null, textsFile: { VIP: 'VIP' } } } },
  ],
])('%s', (_rule, actions, expected) => expect(stateAfter(actions)).toMatchObject(expected));

// Comparing the whole state also catches a leftover in a slice that the row does not name.
// `toEqual` treats a key with the value `undefined` as missing, so a reducer may clear a field
// either way.
test.each([
  ['game', [setGameInfo({ gameId: '42', favoriteGames: { 42: true } }), clearGameInfo()]],
  ['purchase', [isLTOPurchase(true), setFormUrl('/form'), clearPrePurchaseStore()]],
  ['spin', [setSpinEvent(spin), clearSpinEvent()]],
  ['offer', [setLtoState({ price: 1 }), setLtoState(null)]],
])('a finished %s leaves nothing behind', (_what, actions) => expect(stateAfter(actions)).toEqual(stateAfter([])));

test('a flag that is set leaves the others as they were', () => {
  // Reads the defaults from an untouched store, so the test needs no change when a flag is added.
  // A reducer that replaced the record instead of merging into it would lose the other flags and
  // fail.
  const { enabledFeatures } = stateAfter([]).featureFlags;
  const after = stateAfter([setFeatureFlags({ fe_missions: { enabled: true } })]);
  expect(after.featureFlags.enabledFeatures).toEqual({ ...enabledFeatures, fe_missions: { enabled: true } });
});

test('before the first load there is one room of table games, without games', () => {
  // An empty room, not an empty list: whoever reads the first room before the load finds a `games`
  // array there.
  expect(stateAfter([]).tableGames.gameList).toEqual([{ games: [] }]);
});
