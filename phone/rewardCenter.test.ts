/*
 * Redeems a voucher in the running app, then finds it in the player's history and has its details
 * sent by email. Each press waits until its label or text is on the screen, so the order of the
 * labels is the path through the app and cannot be changed freely.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { enterAsGuest, press } from './support/openApp';

const pressLabel = (label: string | RegExp) => press(screen.findByLabelText(label));
// Presses the last match: on phones a button's label is rendered several times, for its outline.
const pressText = async (text: string | RegExp) => press((await screen.findAllByText(text)).at(-1)!);

test('a voucher is redeemed on a phone, and found in the history', async () => {
  const app = await enterAsGuest();
  await app.operate('PATCH', `players/${app.playerId}`, { loyalty: 3000, email: 'ada@mail.example' });
  await pressLabel('Rewards');
  // No picture loads in this test.
  const greeting = await screen.findByLabelText('Open the reward center');
  fireEvent(greeting.findByProps({ contentFit: 'contain' }), 'load', { source: {} });
  for (const label of ['Open the reward center', 'Dining', 'Categories', /^Two cocktails,/]) await pressLabel(label);
  await screen.findByText('At the sky bar');
  await pressText('2,500');
  await pressText('DONE');
  for (const label of ['Close', 'Profile', 'Loyalty points', 'My history']) await pressLabel(label);
  await pressText(/^details$/i);
  await pressText('Send Email');
  await screen.findByText(/email has been sent/);
  await pressLabel('Close');

  // The 3,000 points set at the start, less the 2,500 of the voucher, leave 500. The server is
  // asked, not the screen.
  expect(await app.operate('GET', `players/${app.playerId}`)).toMatchObject({ loyalty: 500 });
  expect(app.complaints()).toEqual([]);
});
