/*
 * Checks what a caller of `callServer` gets to see: a rejection of the right kind together with
 * one report, a plain result, or nothing at all once the player has changed. The test server is
 * given its answer first, then real requests run through `apiGet`.
 */
import { Endpoints } from '#/shared/endpoints';
import { clearToken } from '#/state/session';
import { callServer } from './callServer';
import { apiGet } from './requestHelper';
import { openTestClient, type TestClient } from './testClient';

const CODE = 999;
const endpoint = Endpoints.CLAIM_TIMED_BONUS;

let client: TestClient;
/**
 * The fault is served twice by default, as the table below sends two requests for each case.
 */
const answer = (fault: object) => client.operate('POST', 'faults', { path: endpoint, times: 2, ...fault });
const reports = () => client.errors().filter((error) => error?.code === CODE);

beforeEach(async () => {
  client = await openTestClient();
  await client.signIn();
});
afterEach(() => client.close());

// The third case allows two kinds, since the outcome depends on whether the whole reply or only
// its result is checked.
test.each([
  ['a fault of the server', { status: 500 }, 'server'],
  ['a refusal in slot 0', { status: 200, body: { 0: { success: false, error: 'No.' } } }, 'refused'],
  ['a refusal as a whole', { status: 200, body: { success: false } }, /refused|badReply/],
  ["a gateway's page", { status: 200, body: '<html>' }, 'badReply'],
])('%s fails and is reported, for the whole reply and for its result', async (_what, fault, kind) => {
  await answer(fault);
  for (const request of [() => apiGet({ endpoint }), () => apiGet<object>({ endpoint }, true)])
    await expect(callServer<object>(CODE, request)).rejects.toMatchObject({ kind: expect.stringMatching(kind) });
  expect(reports()).toHaveLength(2);
});

test("a result may be a text: only a whole reply can be a gateway's page", async () => {
  await answer({ body: { 0: 'ok' } });
  expect(await callServer(CODE, () => apiGet({ endpoint }, true))).toBe('ok');
});

test.each([200, 500])('a reply with status %i for a player who has left reaches nobody', async (status) => {
  await answer({ status, body: { 0: { success: true } } });
  const heard = jest.fn();
  // Sent, and handed to `callServer`, before the sign-out, so that both belong to the player who
  // leaves.
  const reply = apiGet({ endpoint });
  callServer(CODE, () => reply).then(heard, heard);
  client.store.dispatch(clearToken());
  await client.signIn();
  // Waits for the request itself, because the promise of `callServer` never settles here.
  await Promise.allSettled([reply]);
  await client.requests();
  expect([heard.mock.calls, reports()]).toEqual([[], []]);
});
