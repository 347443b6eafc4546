/*
 * Runs the inbox cache against a test server and counts the list requests, to show when a list is
 * reused, fetched again or corrected. Every test starts signed in with the same five messages, of
 * which 3 is already read and 4 redeemed. Mocking Date.now ages the cache, and holding one fetch
 * back makes a reply late.
 */
import { waitFor } from '@testing-library/react';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { Endpoints } from '#/shared/endpoints';
import { setFeatureFlags } from '#/state/featureFlags';
import { EVENTKEY, InboxMessagesProvider as inbox } from './InboxMessagesProvider';

let client: TestClient;
const signInWith = async (messages: object[]) => {
  const { playerId } = await client.signIn();
  await client.operate('PATCH', `players/${playerId}`, { inbox: messages });
};
const ids = async () => (await inbox.getMessages()).flatMap(({ deleted, message_id }) => (deleted ? [] : message_id));
const listRequests = async () =>
  (await client.requests()).filter(({ path }) => path === Endpoints.GET_INBOX_MESSAGES).length;
/**
 * Calls add up, since a second one reads the mocked clock: 30,000 and then 31,000 make 61,000 ms.
 * In between, the clock stands still.
 */
const later = (ms: number) => jest.spyOn(Date, 'now').mockReturnValue(Date.now() + ms);

/** The next request is answered at once, but its reply reaches the app only after `release`. */
const holdNextReply = () => {
  const reach = globalThis.fetch;
  const held = { isAnswered: false, release() {} };
  globalThis.fetch = async (...request) => {
    // Restored before the wait, so that one request is held and later ones pass.
    globalThis.fetch = reach;
    const reply = await reach(...request);
    await new Promise<void>((release) => Object.assign(held, { isAnswered: true, release }));
    return reply;
  };
  // Until the reply has come, held.release is the empty function: calling release before answered
  // has resolved would leave the reply held.
  return { answered: () => waitFor(() => expect(held.isAnswered).toBe(true)), release: () => held.release() };
};

beforeEach(async () => {
  client = await openTestClient();
  await signInWith([
    { message_id: 1 },
    { message_id: '2' },
    { message_id: 3, message_read: 'yes' },
    { message_id: 4, redeemed: 'yes' },
    { message_id: 5, action: 'sneakPeek:13' },
  ]);
});
afterEach(async () => {
  jest.restoreAllMocks();
  await client.close();
});

test.each([
  [false, [1, '2', 3], 2],
  [true, [1, '2', 3, 5], 3],
])(
  'with sneak peeks %s, readers at the same time share one request and get its list',
  async (enabled, kept, unread) => {
    client.store.dispatch(setFeatureFlags({ fe_sneak_peek: { enabled } }));
    expect(await Promise.all([inbox.getMessageCount(), ids()])).toEqual([unread, kept]);
    expect(await listRequests()).toBe(1);
  },
);

test('a list lasts a minute, and so does a failed request, which keeps the list', async () => {
  await ids();
  later(30_000);
  await ids();
  expect(await listRequests()).toBe(1);
  later(31_000);
  await client.operate('POST', 'faults', { path: Endpoints.GET_INBOX_MESSAGES, status: 500 });
  // The time stamp is set when a request begins, so the failed one counts for a minute too and the
  // second read sends nothing.
  expect([await ids(), await ids(), inbox.hasFailed(), await listRequests()]).toEqual([
    [1, '2', 3],
    [1, '2', 3],
    true,
    2,
  ]);
});

test('a list whose count the server contradicts is asked for again', async () => {
  await ids();
  inbox.compareCount(2);
  await ids();
  expect(await listRequests()).toBe(1);
  inbox.compareCount(3);
  await ids();
  await ids();
  expect(await listRequests()).toBe(2);
});

test('a message is read once, whatever the form of its id', async () => {
  const onUpdate = jest.fn();
  await ids();
  inbox.on(EVENTKEY, onUpdate);
  // Only the first id changes anything: '2' is the same message, 3 was read before and 99 is not
  // listed.
  for (const id of [2, '2', 3, 99]) inbox.readMessage(id);
  inbox.off(EVENTKEY, onUpdate);
  expect([await inbox.getMessageCount(), onUpdate.mock.calls.length]).toEqual([1, 1]);
});

test('a late list brings back neither a removed message nor an unread mark', async () => {
  await ids();
  later(61_000);
  const reply = holdNextReply();
  const late = ids();
  // The server has made its list by now, with 2 still in it and 1 unread, so the changes below can
  // reach the result only through the refresh's own record.
  await reply.answered();
  await inbox.removeMessage(2);
  inbox.readMessage(1);
  reply.release();
  expect([await late, await inbox.getMessageCount()]).toEqual([[1, 3], 0]);
});

test('nobody waits for a list from before a reset, and it is not kept', async () => {
  const reply = holdNextReply();
  const former = ids();
  await reply.answered();
  inbox.resetInbox();
  expect(await former).toEqual([]);
  // The new request has to fail: a successful one would fill the list itself, and the empty result
  // would not show that the former reply was dropped.
  await client.operate('POST', 'faults', { path: Endpoints.GET_INBOX_MESSAGES, status: 500 });
  const next = ids();
  reply.release();
  expect([await next, await ids(), await listRequests()]).toEqual([[], [], 2]);
});
