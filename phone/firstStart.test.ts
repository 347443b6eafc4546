import { act, screen, waitFor } from '@testing-library/react-native';
import { openApp, press, signIn } from './support/openApp';
import { alerts, setAppState } from './support/system';
import { undrawable } from './support/undrawable';

test('a guest gets from the first start into a game', async () => {
  alerts.areAllowed = false;
  const opened = await openApp();
  const isAsked = process.env.EXPO_OS === 'android'; // iOS has a prompt of its own
  await waitFor(() => expect(alerts.isOpen()).toBe(isAsked));
  await setAppState('background');
  alerts.drop();
  await setAppState('active');
  expect(alerts.isOpen()).toBe(isAsked);
  act(alerts.allow);

  const app = await signIn(opened);
  await press(screen.findByLabelText('Pearl Hollow'));
  expect((await screen.findByTestId('web-view')).props.source.html).toContain('/games/play/1#');
  expect(undrawable()).toEqual([]);
  expect(app.complaints()).toEqual([]);
});
