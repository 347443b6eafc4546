/*
 * Follows a new guest from the very first start, during a phone call, through the permission alert
 * and the sign-in to a running game. The call is set before the app opens and ended only after the
 * sign-in, so the music has to begin on the return to the app.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { openApp, press, signIn } from './support/openApp';
import { alerts, setAppState } from './support/system';
import { undrawable } from './support/undrawable';

const { session } = jest.requireMock<{ session: { isInCall: boolean } }>('expo-audio');

test('a guest gets from the first start into a game during a phone call, and hears the music after it', async () => {
  session.isInCall = true;
  alerts.areAllowed = false;
  const opened = await openApp();
  const isAsked = process.env.EXPO_OS === 'android'; // iOS has a prompt of its own
  await waitFor(() => expect(alerts.isOpen()).toBe(isAsked));
  await setAppState('background');
  // The alert is lost while the app is in the background, so it must be shown anew on the return.
  // On iOS none is expected before or after.
  alerts.drop();
  await setAppState('active');
  expect(alerts.isOpen()).toBe(isAsked);
  act(alerts.allow);

  const app = await signIn(opened);
  const { SoundManager } = await import('#/services/audio/soundManager');
  session.isInCall = false;
  // The end of the call alone is not reported to the app. It gets a change from inactive to
  // active, after which the music must be playing.
  await setAppState('inactive');
  await setAppState('active');
  expect(SoundManager.getMusicByName('backgroundMusic')?.isPlaying()).toBe(true);

  await press(screen.findByLabelText('Pearl Hollow'));
  expect((await screen.findByTestId('web-view')).props.source.html).toContain('/games/play/1#');
  expect(undrawable()).toEqual([]);
  expect(app.complaints()).toEqual([]);
});
