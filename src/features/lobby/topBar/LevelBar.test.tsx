/*
 * Checks what the level bar shows and which tooltip it puts in the store as level, XP and game
 * change. Each test starts at level 4 with 1000 XP required, draws the bar alone, then sends
 * actions and moves fake time forward. The shared tooltip is not rendered, so the reward is looked
 * up on screen, and the announcement of a game in the store.
 */
import { act, render, screen } from '@testing-library/react';
import { configureStore } from '@reduxjs/toolkit';
import { Provider } from 'react-redux';
import type { TooltipDetails } from '#/components/tooltip/types';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { textsApi } from '#/services/texts/textsApi';
import { Routes } from '#/shared/routes';
import { shouldShowTooltip, tooltipDetails } from '#/state/featureRecords';
import { setGameId, setGameProvider, setSlotGames, type GameItem } from '#/state/games';
import { setLevel, setMaxLevel, setXp, setXpRequired } from '#/state/progression';
import { slices } from '#/state/slices';
import { type AppStore, bindStore } from '#/state/store';
import { LevelBar } from './LevelBar';

let store: AppStore;
/**
 * All actions go out within one act, so the effects they cause have run by the time it returns.
 */
const send = (...actions: Parameters<AppStore['dispatch']>[0][]) =>
  act(() => {
    for (const action of actions) store.dispatch(action);
  });
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const isShown = () => store.getState().tooltip.shouldShowTooltip;
/**
 * Undefined until a tooltip has been stored; the record can outlast the tooltip, so isShown is
 * checked separately.
 */
const details = () => store.getState().tooltip.tooltipDetails.tooltipDetails as TooltipDetails | undefined;

const game = (GAME_ID: string, more: object) => ({ GAME_ID, GAME_NAME: `Game ${GAME_ID}`, ...more }) as GameItem;

const draw = () =>
  render(
    <Provider store={store as never}>
      <LevelBar isCoinVisible tooltipType={null} changeTooltipType={() => {}} />
    </Provider>,
  );

beforeEach(() => {
  jest.useFakeTimers();
  store = configureStore({
    reducer: { ...slices, [textsApi.reducerPath]: textsApi.reducer },
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
  }) as unknown as AppStore;
  bindStore(store);
  // Both games unlock at level 5, but the first is hidden, so the announcement has to name game 2.
  const games = [game('1', { UNLOCK_LEVEL: '5', IS_HIDDEN: true }), game('2', { UNLOCK_LEVEL: '5' })];
  // Level 4 is set before drawing, so the step to 5 is a change that the mounted bar sees.
  send(setLevel(4), setMaxLevel(99), setXpRequired(1000), setSlotGames([{ games }]));
});
afterEach(() => jest.useRealTimers());

test('a new level is greeted once: its reward, then the game that it opens, and no button stays behind', () => {
  draw();
  expect(screen.queryByRole('tooltip')).toBeNull();
  send(setLevel(5));
  expect(screen.getByRole('tooltip').textContent).toContain('LEVEL-UP');
  expect(isShown()).toBe(false);
  pass(3600);
  // The reward has gone from the screen, while the game's tooltip exists just as a record in the
  // store.
  expect(screen.queryByRole('tooltip')).toBeNull();
  expect([isShown(), details()?.subTitle]).toEqual([true, 'GAME 2']);
  pass(6000);
  // The tooltip is first marked as leaving and is hidden a little later, here within another 600
  // ms.
  expect(details()?.animationState).toBe('out');
  pass(600);
  expect(isShown()).toBe(false);
  // A long wait shows that neither greeting comes back.
  pass(20_000);
  expect(isShown()).toBe(false);
});

test('the game that opens during a sneak peek is not one itself', () => {
  const navigate = jest.fn();
  NavigationService.setTopLevelNavigator({ navigate, goBack() {}, getState: () => undefined });
  // These params belong to the game that is already open. The exact comparison at the end fails if
  // sped is carried over to game 2.
  queryParamProxy.setQueryParams({ gid: '9', sped: '1900000000' });
  draw();
  send(setLevel(5));
  pass(3600);
  act(() => details()?.actionHandler?.());
  expect(navigate).toHaveBeenCalledWith(Routes.Game, { gid: '2' });
  expect(queryParamProxy.getAllParams()).toEqual({ gid: '2' });
  expect(isShown()).toBe(false);
});

test.each([
  ['goes with the level bar', undefined, false],
  ['leaves another tooltip alone that has taken its place', { title: 'Another' }, true],
])('the tooltip about a game %s', (_what, another, stays) => {
  const { unmount } = draw();
  send(setLevel(5));
  // After 5000 ms the game's tooltip is up and not yet due to leave, so unmounting is what has to
  // remove it.
  pass(5000);
  // Replaces the record while the flag stays on; the bar must then leave the flag alone when it
  // unmounts.
  if (another) send(tooltipDetails(another), shouldShowTooltip(true));
  unmount();
  expect(isShown()).toBe(stays);
});

test('in a game the bar shows the way to the next level, from the first XP on', () => {
  draw();
  expect(screen.getByText('4')).toBeTruthy();
  // What is left of a game that was open when the app was closed.
  send(setGameId('7'), setXp(400));
  expect(screen.getByText('4')).toBeTruthy();
  send(setGameProvider('dive'));
  expect(screen.getByText('4')).toBeTruthy();
  // XP has now changed with the game open: 450 of 1000 gives 45%. The 400 from before did not
  // switch the display.
  send(setXp(450));
  expect(screen.getByText('45%')).toBeTruthy();
  // The full 1000 of 1000 would be 100%, but the bar is expected to stop at 99%.
  send(setXp(1000));
  expect(screen.getByText('99%')).toBeTruthy();
  // Leaving the game brings the level number back.
  send(setGameId(''));
  expect(screen.getByText('4')).toBeTruthy();
});
