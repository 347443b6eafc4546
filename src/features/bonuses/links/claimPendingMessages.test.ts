/*
 * Runs claiming passes against a test server, without rendering the popup. The queue holds two
 * bonus links with a promo link between them, and a helper plays the part of the popup by shifting
 * the queue and clearing the query parameter. A pass waits for that after each result, so a test
 * has to start the pass, read the results and only then await it.
 */
import { waitFor } from '@testing-library/react';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Endpoints } from '#/shared/endpoints';
import { addPendingMessage, shiftPendingMessage } from '#/state/pendingMessages';
import { claimPendingMessages } from './claimPendingMessages';

let client: TestClient;
const waiting = () => client.store.getState().pendingMessages;
/**
 * The bodies of the claim requests that reached the server, refused ones included.
 */
const claimed = async () =>
  (await client.requests()).filter(({ path }) => path === Endpoints.SUBMIT_BONUSABLE_LINK).map(({ body }) => body);
const link = (id: string) => ({ type: 'BONUS_LINK', id, hash: `hash${id}` });

/** The player reads the result, which takes the claimed links out of the queue, and closes it. */
const readResult = async () => {
  await waitFor(() => expect(queryParamProxy.findParam('m')).toBeTruthy());
  // Must be read before the shift below, which removes the claimed link from the queue.
  const result = waiting().find(({ hasClaimed }) => hasClaimed);
  client.store.dispatch(shiftPendingMessage());
  // Clearing the parameter closes the popup, and with it ends the wait of the running pass.
  queryParamProxy.setQueryParams({ m: undefined });
  return result;
};

beforeEach(async () => {
  client = await openTestClient();
  await client.signIn();
  // The hash has the same form as in the link helper above; a different one would no longer match
  // the queued link.
  const bonus = (id: string, amount: number) => ({ [id]: { hash: `hash${id}`, currency: 'coins', amount } });
  await client.operate('PUT', 'settings', { bonusLinks: { ...bonus('1', 10), ...bonus('2', 20) } });
  // The promo link stands in the middle to show that a pass steps over other types and still
  // reaches the link behind them.
  for (const message of [link('1'), { type: 'PROMO_LINK', code: 'SPRING', active: false }, link('2')])
    client.store.dispatch(addPendingMessage(message));
});
afterEach(() => client.close());

test('bonus links are claimed one after another, each with its own result', async () => {
  const pass = claimPendingMessages(waiting());
  expect(await readResult()).toMatchObject({ id: '1', success: true, redeem: { amount: 10 } });
  expect(await claimed()).toHaveLength(1);
  expect(await readResult()).toMatchObject({ id: '2', redeem: { amount: 20 } });
  await pass;
  expect(waiting()).toEqual([{ type: 'PROMO_LINK', code: 'SPRING', active: false }]);
  // The values a pass sets at its end, after the index of each shown link was stored on the way.
  expect(client.store.getState().appsFlyerValidation).toMatchObject({ isValidLink: false, iterationCount: -1 });
});

test('two passes at once claim each link once', async () => {
  // Both passes get the same list, taken before either has claimed anything.
  const passes = Promise.all([claimPendingMessages(waiting()), claimPendingMessages(waiting())]);
  // Closes whichever result is open, so that neither pass waits for a reader however the two
  // interleave.
  const reader = setInterval(() => {
    if (!queryParamProxy.findParam('m')) return;
    expect(waiting().filter(({ hasClaimed, success }) => hasClaimed && !success)).toEqual([]);
    client.store.dispatch(shiftPendingMessage());
    queryParamProxy.setQueryParams({ m: undefined });
  }, 10);
  await passes;
  clearInterval(reader);
  // Two links make two requests, not four: a link already claimed or gone from the store is
  // skipped by the later pass.
  expect(await claimed()).toHaveLength(2);
});

test('a failed request ends the pass, and the links stay for the next', async () => {
  await client.operate('POST', 'faults', { path: Endpoints.SUBMIT_BONUSABLE_LINK, status: 500 });
  await expect(claimPendingMessages(waiting())).rejects.toMatchObject({ status: 500 });
  // The first link's failure stops the loop, so link 2 is not tried and all three messages remain.
  expect(waiting()).toHaveLength(3);
  expect(client.errors().map((error) => error?.code)).toEqual([29]);

  // Two results are read, one for each link that stayed queued; the promo link opens none.
  const pass = claimPendingMessages(waiting());
  await readResult();
  await readResult();
  await pass;
});
