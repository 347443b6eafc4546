/*
 * Runs the loaders against a test server and reads the outcome from the store. A new client signs
 * in before each test, and settings or faults go to the server through `client.operate` before the
 * load that they should affect. The tests up to the last one await a loader directly; the last
 * dispatches request actions to a store of its own, which covers the wiring between action and
 * loader too.
 */
import { makeStore } from '#/app/store/store';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { replyCache } from '#/services/http/replyCache';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { Endpoints } from '#/shared/endpoints';
import { setAssetsUrls } from '#/state/app';
import { filterCustomProperties, ProgressiveJackpotsSlice, PropertiesSlice } from '#/state/collections';
import { loadProgressiveJackpots } from './loadProgressiveJackpots';
import { loadProperties } from './loadProperties';

const TEXTS = '/cdn/app/images/property-texts.json';

let client: TestClient;
const properties = () => client.store.getState().properties;
const codes = () => client.errors().map((error) => error?.code);

beforeEach(async () => {
  client = await openTestClient();
  await client.signIn();
  // The first test expects `crown.png` to come back with this base in front. The path of the base
  // is also the start of `TEXTS`.
  client.store.dispatch(setAssetsUrls({ ImagesCdnBaseUrl: 'http://pictures/cdn/app/images' }));
});
afterEach(() => client.close());

test('the casino brings its houses, cards and wording', async () => {
  await client.operate('PUT', 'settings', {
    property: { cardIcon: 'card.png', highLimitPopup: [{ icon: 'crown.png' }] },
    propertyTexts: { GREETING: 'Howdy' },
  });
  await loadProperties();
  expect(properties()).toMatchObject({
    isFetchingData: false,
    data: {
      userProperty: 1,
      linkCards: 'card.png',
      enterRequirements: [{ icon: 'http://pictures/cdn/app/images/crown.png' }],
      propertySelector: [{ propertyName: 'Riverside' }, { requiresOtp: true }, { requiresConsents: true }],
      isTermsUpdated: false,
      textsFile: { GREETING: 'Howdy' },
    },
  });
  // The id is a text here and a number in the next test, so the filter has to match across both
  // types.
  expect(properties().data.propertySelector.filter(filterCustomProperties('2'))).toHaveLength(1);
  expect(codes()).toEqual([]);
});

test('a house is found by its id, also where the server sends the ids as texts', async () => {
  await client.operate('PUT', 'settings', { looseReplies: true });
  await loadProperties();
  expect(properties().data.propertySelector.filter(filterCustomProperties(2))).toHaveLength(1);
});

// A failed status, a reply that is no JSON, and JSON of the wrong shape. The houses still arrive
// in each case, and exactly one error is recorded.
test.each([
  ['an error with a record', { status: 404, body: { error: 'Not found' } }],
  ['a page', { status: 200, body: '<html>' }],
  ['a list', { status: 200, body: ['Howdy'] }],
])('%s in place of the wording leaves the stored one', async (_what, fault) => {
  const { textsFile } = properties().data;
  await client.operate('POST', 'faults', { path: TEXTS, ...fault });
  await loadProperties();
  expect(properties().data.textsFile).toEqual(textsFile);
  expect(properties().data.propertySelector).toHaveLength(3);
  expect(codes()).toEqual([41]);
});

test('a failed load keeps the last good data', async () => {
  const jackpots = () => client.store.getState().progressiveJackpots;
  await loadProgressiveJackpots();
  const { data } = jackpots();
  expect(data[0]).toMatchObject({ gameId: expect.any(Number), displayValue: expect.any(String) });

  for (const body of [{ result: {} }, { result: { progressiveJackpots: 'none' } }]) {
    await client.operate('POST', 'faults', { path: Endpoints.PROGRESSIVE_JACKPOTS, body });
    // Otherwise the reply kept from an earlier load could answer this one, and the fault would
    // never be met.
    replyCache.clear();
    await loadProgressiveJackpots();
  }
  expect(jackpots()).toMatchObject({ data, isFetchingData: false });
});

test('each request action starts its worker, even after one that has thrown', async () => {
  const { dispatch, getState } = makeStore({ token: client.store.getState().token });
  const loadJackpots = () => dispatch(ProgressiveJackpotsSlice.actions.progressiveJackpotsRequestData());
  // The malformed reply makes the loader report an error, and the report throws in turn, so the
  // failure escapes the loader's own handling.
  const report = jest.spyOn(MetricsFacade, 'sendEvent').mockImplementation(() => {
    throw new Error('The report fails, too.');
  });
  const complaint = jest.spyOn(console, 'error').mockImplementation(() => {});
  await client.operate('POST', 'faults', { path: Endpoints.PROGRESSIVE_JACKPOTS, body: { result: {} } });
  loadJackpots();
  await client.settled();
  expect(report).toHaveBeenCalled();
  expect(complaint).toHaveBeenCalled();
  report.mockRestore();
  complaint.mockRestore();

  // No fault is posted for this second round, so the jackpots must fill up if their worker still
  // answers after the throw.
  replyCache.clear();
  loadJackpots();
  dispatch(PropertiesSlice.actions.propertiesRequestData());
  await client.settled();
  expect(getState().progressiveJackpots.data).not.toEqual([]);
  expect(getState().properties.data.propertySelector).toHaveLength(3);
});
