import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { enterAsGuest, press } from './support/openApp';

test('a guest turns the music off, signs out and plays on as the same player', async () => {
  const app = await enterAsGuest();
  const players = () => app.operate('GET', 'players');
  await press(screen.findByLabelText('Settings'));
  fireEvent(await screen.findByLabelText('Music'), 'valueChange', false);
  await waitFor(async () => expect(await players()).toMatchObject([{ settings: { music: false } }]));
  for (const name of ['Account', 'Contact Support']) {
    await press(screen.findByText(name));
    await press(screen.findByLabelText('Back'));
  }

  const { TestIds } = await import('../src/shared/testIds');
  for (const id of [
    TestIds.SETTINGS_SIGN_OUT_BUTTON,
    TestIds.NOTIFICATION_MODAL_CONFIRM_BUTTON,
    TestIds.LOGIN_GUEST_BUTTON,
  ])
    await press(screen.findByTestId(id));
  await screen.findByLabelText('Pearl Hollow');
  expect(await players()).toMatchObject([{ id: app.playerId }]);
  expect(app.complaints()).toEqual([]);
});
