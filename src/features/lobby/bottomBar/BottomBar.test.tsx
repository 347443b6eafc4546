/*
 * Tests the bottom bar against a real store built from the app's slices, with navigation, metrics
 * and the message count replaced by mocks. Each test describes a state as a list of actions, which
 * draw dispatches before rendering, and then presses buttons by their accessible names. Results
 * are read from three places: the mocked navigator, the query parameter m that holds the open
 * popup, and the labels of the buttons.
 */
import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { eventsApi } from '#/features/events/public';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { InboxMessagesProvider } from '#/services/inbox/InboxMessagesProvider';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { textsApi } from '#/services/texts/textsApi';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { Routes } from '#/shared/routes';
import { AppBackgroundKeys, setAppBackground } from '#/state/app';
import { AssetsPackageSlice } from '#/state/assetsPackage';
import { setFeatureFlags } from '#/state/featureFlags';
import { setVideosAdsInfo } from '#/state/featureRecords';
import { setVipGames } from '#/state/games';
import { missionsRequestDataSuccess } from '#/state/missions';
import { updateUnreadMessageCount } from '#/state/notifications';
import { slices } from '#/state/slices';
import { bindStore } from '#/state/store';
import { BottomBar } from './BottomBar';

/**
 * Shared by the whole file, so its calls are cleared before each test.
 */
const navigate = jest.fn();
// No server answers here. The count would fall back to 0 after a test has ended.
jest.spyOn(InboxMessagesProvider, 'getMessageCount').mockReturnValue(new Promise(() => {}));

/**
 * The actions in later are dispatched after rendering, each in its own act, so that the bar
 * renders every state in between instead of only the last one.
 */
const draw = (actions: UnknownAction[], routeName: string = Routes.Home, later: UnknownAction[] = []) => {
  // A new store for each call keeps the state of one test out of the next.
  const store = configureStore({
    reducer: { ...slices, [textsApi.reducerPath]: textsApi.reducer, [eventsApi.reducerPath]: eventsApi.reducer },
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
  });
  // The bar also reads the store outside React, when the videos are opened, and the Provider does
  // not reach that code.
  bindStore(store as never);
  // The query parameters outlive a test. A popup left over from the previous one could otherwise
  // make an expectation pass.
  queryParamProxy.setQueryParams({ m: undefined });
  for (const action of actions) store.dispatch(action);
  render(
    <Provider store={store}>
      <BottomBar routeName={routeName} />
    </Provider>,
  );
  for (const action of later) act(() => void store.dispatch(action));
};
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));

beforeEach(() => {
  navigate.mockClear();
  NavigationService.setTopLevelNavigator({ navigate, goBack: () => {}, getState: () => undefined });
});

// In the first case both the remaining videos and the refresh date fall back to 0. That date is
// past, so the videos open. In the last case the reset is 60 seconds ahead and nothing remains, so
// the info popup opens.
test.each<[string, UnknownAction[], string]>([
  ['videos, before anything is known of them', [], Routes.VideoAds],
  ['videos, as long as there are some', [setVideosAdsInfo({ remaining: 2, secondsUntilReset: 60 })], Routes.VideoAds],
  ['when there will be new ones', [setVideosAdsInfo({ remaining: 0, secondsUntilReset: 60 })], Routes.WatchAndEarnInfo],
])('watch and earn shows %s', (_what, actions, popup) => {
  draw(actions);
  press(/^Watch and earn/);
  expect(queryParamProxy.findParam('m')).toBe(popup);
});

/**
 * Only the first game's can_enter_room is read by the button, so a single entry without games is
 * enough.
 */
const openRoom = setVipGames([{ can_enter_room: true, games: [] }] as never);

// The last two columns are the expected calls of navigate and the expected popup. A case that
// opens a popup expects no navigation, and the other way round.
test.each<[string, UnknownAction[], string, unknown[], string | undefined]>([
  ['opens the room to those who may enter', [openRoom], Routes.Home, [[Routes.VIP, undefined]], undefined],
  ['tells others what they need', [], Routes.Home, [], Routes.VipAccessFlow],
  ['leads back from the room, also when the pass has ended', [], Routes.VIP, [[Routes.Home, undefined]], undefined],
  [
    'leads back from the sports room, when that is a VIP room',
    [openRoom, setAppBackground(AppBackgroundKeys.VIP_GAMES)],
    Routes.Sports,
    [[Routes.Home, undefined]],
    undefined,
  ],
])('the VIP button %s, once for quick presses', (_what, actions, routeName, routes, popup) => {
  // The two presses follow within QUIET_MS, so the second must have no effect. The pattern accepts
  // both labels, because the button is called "Slots" only in some of these states.
  draw(actions, routeName);
  press(/^(VIP room|Slots)$/);
  press(/^(VIP room|Slots)$/);
  expect([navigate.mock.calls, queryParamProxy.findParam('m')]).toEqual([routes, popup]);
});

test('more than 99 letters are 99', () => {
  draw([updateUnreadMessageCount(150)]);
  expect(screen.getByRole('button', { name: 'Mail, 99' }).textContent).toBe('99');
});

/**
 * Builds all that the button depends on: the feature flag, a loaded assets package and the
 * missions with their status. The default state REWARD makes the button show its exclamation mark.
 */
const missions = (missionsGameplayStatus: string, isOn = true, states = ['REWARD']) => [
  setFeatureFlags({ [FeatureFlagKeys.FE_MISSIONS]: { enabled: isOn } }),
  AssetsPackageSlice.actions.assetsPackageRequestDataSuccess({
    assetsPackageId: 'missions',
    assetsPackageCategory: 'MISSIONS_FEATURE',
    baseUrl: 'https://a.example/',
    items: { 'background/background.png': 1 },
  }),
  missionsRequestDataSuccess({
    missions: states.map((missionStatus) => ({ missionStatus }) as never),
    missionsFeature: { missionsGameplayStatus },
  }),
];

// The name includes the "!" of the waiting reward, so a button without that badge would not be
// counted.
test.each<[string, UnknownAction[], number]>([
  ['are there while they run', missions('ACTIVE'), 1],
  ['are not there while they rest', missions('PAUSED'), 0],
  ['are not there for players without them', missions('ACTIVE', false), 0],
])('missions %s', (_what, actions, buttons) => {
  draw(actions);
  expect(screen.queryAllByRole('button', { name: 'Missions, !' })).toHaveLength(buttons);
});

// The grand mission is the first in the list. The mark appears for the other mission when it is
// READY, but not when both are running or are already completed and finished.
test.each([
  ['RUNNING', 'READY', 'Missions, !'],
  ['RUNNING', 'RUNNING', 'Missions'],
  ['COMPLETED', 'FINISHED', 'Missions'],
])('with a grand mission %s and another %s the button says "%s"', (grand, other, name) => {
  draw(missions('RUNNING', true, [grand, other]));
  expect(screen.getByRole('button', { name: /^Missions/ }).getAttribute('aria-label')).toBe(name);
});

/**
 * Puts the answer straight into the query cache. An entry belongs to its endpoint and argument, so
 * the argument has to equal the one the bar asks with.
 */
const events = (eventsFeatureStatus: string) => [
  setFeatureFlags({ [FeatureFlagKeys.FE_EVENTS]: { enabled: true } }),
  eventsApi.util.upsertQueryEntries([
    {
      endpointName: 'getEvents',
      arg: { playerId: null, requestAssetsData: true },
      value: { eventsFeatureState: { eventsFeatureStatus } },
    },
  ]),
];

// Each row gives the actions that show a button and those that hide it again.
test.each([
  ['MISSIONS_ICON', missions('RUNNING'), missions('PAUSED')],
  ['EVENTS_ICON', events('ACTIVE'), events('INACTIVE')],
])('%s is reported once, when the button first shows', (widget, shown, hidden) => {
  const send = jest.spyOn(MetricsFacade, 'sendEvent').mockReturnValue();
  // The button starts hidden, then shows, hides and shows again. The second appearance must not be
  // reported.
  draw(hidden, Routes.Home, [...shown, ...hidden, ...shown]);
  // The array must have exactly one call to match, while the event itself may carry more fields
  // than widget.
  expect(send.mock.calls).toMatchObject([['UI_EVENT', { widget }]]);
  send.mockRestore();
});
