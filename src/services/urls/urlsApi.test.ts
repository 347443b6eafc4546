/*
 * Checks which replies may replace the stored addresses. Each case first stores two good ones,
 * then sends a bad reply and expects both to be still there.
 */
import { replyCache } from '#/services/http/replyCache';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { Endpoints } from '#/shared/endpoints';
import { urlsApi } from './urlsApi';

let client: TestClient;
beforeEach(async () => {
  client = await openTestClient(urlsApi);
});
afterEach(() => client.close());

const load = async () => {
  // The cached reply is dropped and a refetch forced, so that each call gets the answer set just
  // before it.
  replyCache.clear();
  await client.store.dispatch(urlsApi.endpoints.getUrls.initiate(undefined, { forceRefetch: true }) as never);
  return client.store.getState().app.assetsUrls;
};

test.each([
  ['a refusal', { success: false, error: 'Not now.' }],
  ['a page', '<html>'],
  ['a list', ['a']],
])('%s leaves the addresses as they were; a good reply replaces them whole', async (_name, body) => {
  const answer = (reply: unknown) => client.operate('POST', 'faults', { path: Endpoints.GET_URLS, body: reply });
  // With nothing stored yet, a refusal leaves the record empty.
  await answer({ success: false });
  expect(await load()).toEqual({});
  await answer({ privacyPolicy: 'https://a', promotionImagesUrl: 'https://b' });
  await load();
  await answer(body);
  expect(await load()).toEqual({ privacyPolicy: 'https://a', promotionImagesUrl: 'https://b' });
});
