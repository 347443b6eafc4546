/*
 * Plays a guest who claims one mission, starts the next, and then looks at an event. The missions
 * are put on the server first, and claiming the first turns the locked second one into one that is
 * ready. The event is then opened twice with emptied caches, and the log of picture downloads must
 * show no event picture twice.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { testMission } from '../backend/missions/testMission';
import { pictureDownloads } from './support/kits';
import { enterAsGuest, press } from './support/openApp';

test('a phone claims and starts a mission, and opens an event and the slides', async () => {
  const app = await enterAsGuest();
  const missions = [testMission(1, 'REWARD', { value: 12, percentage: 100 }), testMission(2, 'LOCKED')];
  await app.operate('PATCH', `players/${app.playerId}`, { missions });

  await press(screen.findByLabelText(/^Missions/));
  await press(screen.findByLabelText('Goal 1, reward'));
  await press(screen.findByLabelText('Goal 2, ready'));
  await screen.findByLabelText('Coins: 100,500');
  await press(screen.findByLabelText('Mission: 0%'));
  await press(screen.getByLabelText('How missions work'));
  await press(screen.findByLabelText('Forward'));
  await press(screen.getByLabelText('Close'));
  // At once, while a window that fades out would still be in the way.
  await press(screen.getByLabelText('How missions work'));
  await press(screen.findByLabelText('Close'));

  const { store } = await import('#/state/store');
  const { replyCache } = await import('#/services/http/replyCache');
  const { assetsPackageApi } = await import('#/services/assets/assetsPackageApi');
  const visitEvents = async () => {
    // As after a while: the list of the pictures is fetched anew.
    replyCache.clear();
    act(() => void store.dispatch(assetsPackageApi.util.resetApiState()));
    await press(screen.getByLabelText('Home'));
    await press(screen.findByLabelText(/^Events/));
    await press(screen.findByTestId('event-card-2'));
  };
  await visitEvents();
  // The first visit fills the log. This one makes the app fetch the picture list again, when it
  // could also ask again for pictures it already has.
  await visitEvents();
  await screen.findAllByText('Entries: 0/10');
  await press(screen.getByLabelText('How events work'));
  await press(screen.findByLabelText('Slide 4'));

  // Downloads can still start after the last press, so the log is read only when the app is idle.
  await waitFor(() => expect(app.isIdle()).toBe(true));
  const ofEvents = pictureDownloads.filter((address) => address.includes('EVENTS_FEATURE'));
  expect(ofEvents).not.toEqual([]);
  // A set drops repeats and keeps the order, so a log of [a, b, a] would be compared with [a, b]
  // and fail. The check above keeps an empty log from passing.
  expect(ofEvents).toEqual([...new Set(ofEvents)]);
  expect(app.complaints()).toEqual([]);
});
