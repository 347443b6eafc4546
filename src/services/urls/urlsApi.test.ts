import { replyCache } from '#/services/http/replyCache';
import { openTestRoad, type TestRoad } from '#/services/http/testRoad';
import { Endpoints } from '#/shared/endpoints';
import { urlsApi } from './urlsApi';

let road: TestRoad;
beforeEach(async () => {
  road = await openTestRoad(urlsApi);
});
afterEach(() => road.close());

const load = async () => {
  replyCache.clear();
  await road.store.dispatch(urlsApi.endpoints.getUrls.initiate(undefined, { forceRefetch: true }) as never);
  return road.store.getState().app.assetsUrls;
};

test.each([
  ['a refusal', { success: false, error: 'Not now.' }],
  ['a page', '<html>'],
  ['a list', ['a']],
])('%s leaves the addresses as they were; a good reply replaces them whole', async (_name, body) => {
  const answer = (reply: unknown) => road.operate('POST', 'faults', { path: Endpoints.GET_URLS, body: reply });
  await answer({ success: false });
  expect(await load()).toEqual({});
  await answer({ privacyPolicy: 'https://a', promotionImagesUrl: 'https://b' });
  await load();
  await answer(body);
  expect(await load()).toEqual({ privacyPolicy: 'https://a', promotionImagesUrl: 'https://b' });
});
