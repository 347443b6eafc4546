/*
 * Works through a guest's mailbox, reading, deleting and collecting, and then shares an invite
 * link. The account is linked to an e-mail address first, by a direct request and a dispatch
 * instead of through the forms. The letters are counted down from the three at the start, so the
 * steps depend on their order.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Share } from 'react-native';
import { Endpoints } from '#/shared/endpoints';
import { enterAsGuest, press } from './support/openApp';

test('a phone draws the mail, collects a gift and hands the invite link to the share sheet', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  const app = await enterAsGuest();
  const { setLastLoginInfo } = await import('#/state/session');
  const { store } = await import('#/state/store');
  const { apiPost } = await import('#/services/http/requestHelper');
  const body = { email: 'ada@example.com', password: 'secret-1' };
  await act(() => apiPost({ endpoint: Endpoints.LINK_GUEST_ACCOUNT_EMAIL, body }));
  store.dispatch(setLastLoginInfo({ loginMethod: 'email' }));

  await press(screen.findByLabelText('Mail, 3'));
  await press(screen.findByLabelText('Read'));
  await screen.findByText('GOOD TO HAVE YOU HERE');
  await press(screen.findByLabelText('Back'));
  await press((await screen.findAllByLabelText('Delete')).at(-1)!);
  // Three letters less the deleted one leave two. Collecting the gift takes away another, hence
  // the 1 in the heading below.
  await waitFor(() => expect(screen.getAllByLabelText('Delete')).toHaveLength(2));
  await press((await screen.findAllByText('COLLECT')).at(-1)!);
  await screen.findByLabelText('MESSAGES, 1');

  await press(screen.findByRole('tab', { name: 'INVITE FRIENDS' }));
  const invite = (await screen.findAllByText('INVITE NOW')).at(-1)!;
  await press(invite);
  // The second press follows on the same button, yet the share sheet may open only once: the list
  // of calls must hold a single entry.
  await press(invite);
  expect(share.mock.calls).toEqual([[{ message: expect.stringContaining(`inviteLinkId=friend-${app.playerId}`) }]]);
  expect(app.complaints()).toEqual([]);
});
