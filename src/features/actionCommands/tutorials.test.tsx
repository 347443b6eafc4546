/*
 * Runs the tutorial commands against a test client and checks when a tutorial starts, waits, is
 * dropped or ends with the session. Each test gets its own client with a signed-in player. `start`
 * queues a command and calls its handler directly, without the runner that picks the first command
 * of a screen. Outcomes are read from the store, the query parameters or the rendered layers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { queryApis } from '#/app/store/queryApis';
import { NotificationProvider } from '#/components/notices/NotificationProvider';
import { forgetPlayer } from '#/features/accounts/public';
import { Home } from '#/features/games/public';
import { getMissions } from '#/features/missions/public';
import { assetsPackageApi } from '#/services/assets/assetsPackageApi';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { type ActionCommand, setActionCommand } from '#/state/actionCommands';
import { type GameItem, setGameId, setGameProvider, setSlotGames } from '#/state/games';
import { setOnboardingHighlightedPosition, setTutorialStep } from '#/state/onboarding';
import { MissionsTutorialLayer } from './missionsTutorial/MissionsTutorialLayer';
import { activateTutorial } from './missionsTutorial/tutorialState';
import { OnboardingLayer } from './onboarding/OnboardingLayer';
import { commandHandlers } from './runner/commandHandlers';

let client: TestClient;
let playerId: string;
let routeName: string;
beforeEach(async () => {
  client = await openTestClient(...queryApis);
  ({ playerId } = await client.signIn());
  routeName = Routes.Home;
  // The stub navigator only reads and writes `routeName`, so a test can move the player to another
  // screen by assigning that variable.
  NavigationService.setTopLevelNavigator({
    navigate: (name) => void (routeName = name),
    goBack() {},
    getState: () => ({ routeName }),
  });
});
afterEach(() => client.close());

const start = async (actionType: string, more?: Partial<ActionCommand>) => {
  const command: ActionCommand = { uuid: '1', actionType, payload: { screen: Routes.Home }, ...more };
  // Queued before it is run, because the tests tell a waiting command from a dropped one by
  // whether it is still in the store.
  client.store.dispatch(setActionCommand({ actions: [command] }));
  await commandHandlers[actionType]?.(command);
};

test.each([
  ['starts once missions and pictures are there', true, Routes.Home, { isActive: true, isQueued: true }],
  ['is dropped without its pictures', false, Routes.Home, { isActive: false, isQueued: false }],
  ['waits if the player has opened a game meanwhile', true, Routes.Game, { isActive: false, isQueued: true }],
])('the missions tutorial %s', async (_what, hasPictures, route, expected) => {
  // Not awaited yet: the handler waits for data that is only loaded further down. The route
  // changes in between, as if the player had opened a game during the wait.
  const started = start('DISPLAY_MISSIONS_TUTORIAL');
  routeName = route;
  const { getAssetsPackage } = assetsPackageApi.endpoints;
  if (hasPictures) await client.store.dispatch(getAssetsPackage.initiate({ assetsPackageId: 'missions' }));
  await client.store.dispatch(getMissions.initiate({ playerId }));
  await started;
  const { missions, tutorial, actionCommands } = client.store.getState();
  // Makes sure that the missions did arrive, so that in the second case only the lack of pictures
  // can explain the drop.
  expect(missions.data).not.toEqual([]);
  expect({ isActive: tutorial.activeTutorial, isQueued: actionCommands.actions.length > 0 }).toEqual(expected);
});

test('the missions tutorial gives the cards free, also when the app was last closed in a game', () => {
  // Activates the tutorial anew, presses step 7 and returns whether the tutorial is still active
  // afterwards.
  const tap = () => {
    act(activateTutorial);
    fireEvent.click(screen.getByTestId('missions-tutorial-step-7'));
    return client.store.getState().tutorial.activeTutorial;
  };
  client.store.dispatch(setTutorialStep(7));
  // The only field of an open game that outlives the app.
  client.store.dispatch(setGameId('1'));
  render(
    <Provider store={client.store}>
      <MissionsTutorialLayer />
    </Provider>,
  );
  // A game id alone does not count as an open game, so the press ends the tutorial. Once the
  // provider is set as well, the same press leaves it active.
  expect(tap()).toBe(false);
  act(() => void client.store.dispatch(setGameProvider('dive')));
  expect(tap()).toBe(true);
});

test('an unfinished events tutorial is not left for the next player', async () => {
  await start('DISPLAY_EVENTS_TUTORIAL');
  expect([routeName, queryParamProxy.findParam(QueryParams.PARAM_SWEEPSTAKE_TUTORIAL)]).toEqual([Routes.Events, true]);
  // The parameter is still set after the handler has finished; forgetting the player is what
  // removes it.
  forgetPlayer();
  expect(queryParamProxy.findParam(QueryParams.PARAM_SWEEPSTAKE_TUTORIAL)).toBeUndefined();
});

const listGames = (...ids: string[]) =>
  act(() => {
    // The id doubles as the name, and the cast covers the fields of a game that are not filled in.
    const games = ids.map((GAME_ID) => ({ GAME_ID, GAME_NAME: GAME_ID }) as GameItem);
    client.store.dispatch(setSlotGames([{ games }]));
  });

test('a game tutorial waits for the list of games, and is dropped without an answer if its game is not there', async () => {
  const gameTutorial = { gameId: '7' };
  render(
    <Provider store={client.store}>
      <NotificationProvider>
        <Home />
      </NotificationProvider>
    </Provider>,
  );
  const state = () => {
    const { actionCommands, currentOnboarding } = client.store.getState();
    return { step: currentOnboarding.ftueStep, queued: actionCommands.actions.length };
  };
  // No games are listed yet, so the command waits at step 1 with one command queued. A list of 6
  // and 7 contains the game and changes nothing. A list of 6 alone lacks it: the step becomes null
  // and the queue empty.
  await act(() => start('DISPLAY_GAME_TUTORIAL', { gameTutorial }));
  expect(state()).toEqual({ step: 1, queued: 1 });
  listGames('6', '7');
  expect(state()).toEqual({ step: 1, queued: 1 });
  listGames('6');
  expect(state()).toEqual({ step: null, queued: 0 });
  // Dropping the command must not tell the server that it was processed or dismissed.
  expect((await client.requests()).filter(({ path }) => path.includes('triggers'))).toEqual([]);
});

test("the game tutorial's highlight gives way to a popup, and ends with the session", () => {
  const func = jest.fn();
  const tile = { x: 10, y: 10, width: 90, height: 90, hasImage: 'icon.png', func };
  client.store.dispatch(setOnboardingHighlightedPosition(tile, { message: 'Play' }));
  render(
    <Provider store={client.store}>
      <OnboardingLayer />
    </Provider>,
  );
  // The parameter `m` names the open popup. The highlight is hidden while it is set, and comes
  // back once it is removed.
  act(() => queryParamProxy.setQueryParams({ m: Routes.Settings }));
  expect(screen.queryByText('Play')).toBeNull();
  act(() => queryParamProxy.setQueryParams({ m: undefined }));
  fireEvent.click(screen.getByRole('button', { name: 'Play' }));
  const bubble = screen.getByRole('tooltip');
  fireEvent.click(bubble.lastElementChild!);
  // One call comes from the highlighted button and one from the last element of the bubble, so
  // both lead into the game's own `func`.
  expect(func).toHaveBeenCalledTimes(2);
  act(forgetPlayer);
  expect(screen.queryByText('Play')).toBeNull();
});
