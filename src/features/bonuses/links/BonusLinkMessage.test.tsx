/*
 * Plays bonus links through the real popup: links are queued in the store, a claiming pass opens
 * the result, and the test presses its button to let the next one come. The first test covers
 * order and analytics, the second a popup that has to come back after its link has left the queue.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { openTestPopups, type TestPopups } from '#/app/modals/openTestPopups';
import { addPendingMessage } from '#/state/pendingMessages';
import { claimPendingMessages } from './claimPendingMessages';

let app: TestPopups;
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));
const arrive = (id: string) =>
  act(async () => {
    app.store.dispatch(addPendingMessage({ type: 'BONUS_LINK', id, hash: 'hash' }));
    // Not awaited, because the pass ends only after its popup is closed, which the test does
    // later.
    void claimPendingMessages(app.store.getState().pendingMessages);
  });

beforeEach(async () => {
  app = await openTestPopups();
  // There is no link 2, so claiming it is refused.
  const bonusLinks = {
    1: { hash: 'hash', currency: 'coins', amount: 1500 },
    3: { hash: 'hash', currency: 'loyalty', amount: 20 },
  };
  await app.operate('PUT', 'settings', { bonusLinks });
});
afterEach(() => app.close());

test('links that arrive while a result is open each get their own, in turn', async () => {
  await arrive('1');
  await screen.findByText('1,500');
  // Both arrive while the first result is still open, so they must wait for it to close.
  await arrive('2');
  await arrive('3');
  await press('COLLECT');
  await screen.findByText('SORRY');
  await press('OK');
  await screen.findByText('20');
  await press('COLLECT');
  await app.whenGone();

  expect(app.store.getState().pendingMessages).toEqual([]);
  // The third event starts from 101500, which is the opening 100000 plus the 1500 coins of link 1.
  // The refused link adds nothing.
  expect(app.events.map(({ type, payload }) => ({ type, ...payload }))).toEqual([
    {
      type: 'BONUS_LINK_CLAIMED',
      id: '1',
      coins: 1500,
      loyalty_points: '',
      balance_before: '100000',
      loyalty_points_before: '0',
    },
    { type: 'ERROR_CREATED', code: 15, description: 'The bonus link 2 could not be claimed' },
    {
      type: 'BONUS_LINK_CLAIMED',
      id: '3',
      coins: '',
      loyalty_points: 20,
      balance_before: '101500',
      loyalty_points_before: '0',
    },
  ]);
});

test('a paid link still shows its reward after a lost connection', async () => {
  await arrive('1');
  await screen.findByText('1,500');
  // Once the queue is empty, the reward shown after the reconnection can't have been read from it.
  await waitFor(() => expect(app.store.getState().pendingMessages).toEqual([]));
  app.setLobby(false);
  app.setLobby(true);
  expect(await screen.findByText('1,500')).toBeTruthy();
});
