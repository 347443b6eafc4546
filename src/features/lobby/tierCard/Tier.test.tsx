/*
 * Presses the loyalty card as different players and checks whether a tooltip or a popup follows.
 * Each draw builds a fresh store, fills in the player and renders the card together with the
 * shared tooltip, so a record that a press writes to the store appears on screen. Popups are read
 * back from the query params, and fake timers skip the card's 1500 ms wait.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { GlobalTooltip } from '#/features/lobby/tooltip/GlobalTooltip';
import { useTooltipType } from '#/features/lobby/topBar/useTooltipType';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { textsApi } from '#/services/texts/textsApi';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { Routes } from '#/shared/routes';
import { setFeatureFlags } from '#/state/featureFlags';
import { isAccountLinked, setCasinoIdStatus, setCurrentMemberLevel } from '#/state/playerInfo';
import { slices } from '#/state/slices';
import { type AppStore, bindStore } from '#/state/store';
import { Tier } from './Tier';

const Bar = () => <Tier {...useTooltipType()} />;

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const popup = () => [queryParamProxy.findParam('m'), queryParamProxy.findParam('st')];

/** Renders the player's card and its tooltip. */
const draw = (linked: string, status: string, level: string, hasTooltip = true) => {
  const store = configureStore({
    reducer: { ...slices, [textsApi.reducerPath]: textsApi.reducer },
    // The tooltip record kept in the store holds functions, which the serializability check would
    // complain about.
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
  }) as unknown as AppStore;
  // The press handler reads the bound store directly and not through Provider, so both have to be
  // the same store.
  bindStore(store);
  store.dispatch(isAccountLinked(linked));
  store.dispatch(setCasinoIdStatus(status));
  store.dispatch(setCurrentMemberLevel(level));
  // The flag must be set before rendering, because the card reads it once, when it mounts.
  store.dispatch(setFeatureFlags({ [FeatureFlagKeys.FE_TIER_INFO_TOOLTIP]: { enabled: hasTooltip } }));
  render(
    <Provider store={store as never}>
      <Bar />
      <GlobalTooltip />
    </Provider>,
  );
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // The query params outlive a test, unlike the store, so a popup left here would show up in the
  // next test.
  queryParamProxy.setQueryParams({ m: undefined, st: undefined, gid: undefined });
  jest.useRealTimers();
});

test('one press tells a member what the card brings, the next one closes that for good', () => {
  draw('yes', 'Physically Verified', 'Gold');
  press('Loyalty card');
  expect(screen.getByRole('tooltip').textContent).toContain('Get 1 Tier Point');
  press('Loyalty card');
  expect(screen.queryByRole('tooltip')).toBeNull();
  // Ten seconds is well past the 1500 ms wait, so a delayed popup would have opened by now.
  act(() => jest.advanceTimersByTime(10_000));
  expect([screen.queryByRole('tooltip'), ...popup()]).toEqual([null, undefined, undefined]);
});

test("the tooltip's button closes it and opens the coins of the shop", () => {
  draw('yes', 'Physically Verified', 'Gold');
  press('Loyalty card');
  press('BUY NOW');
  expect([screen.queryByRole('tooltip'), ...popup()]).toEqual([null, Routes.Shop, 'c']);
});

test.each([
  ['without a card are led to one', 'no', 'Guest', 0, [Routes.LinkAccount, undefined]],
  ['with a digital card can buy a VIP pass', 'yes', 'Digitally Verified', 1500, [Routes.Shop, 'v']],
])('players %s', (_who, linked, status, after, expected) => {
  draw(linked, status, '', false);
  press('Loyalty card');
  // Without the tooltip flag a linked player's press waits 1500 ms, while an unlinked player's
  // acts at once, hence 0.
  act(() => jest.advanceTimersByTime(after));
  expect(popup()).toEqual(expected);
});

test('a press that waits opens nothing over a game that was started since', () => {
  draw('yes', 'Digitally Verified', '', false);
  press('Loyalty card');
  // Starting a game during the wait changes the screen, so the pending press must be dropped when
  // its timer fires.
  queryParamProxy.setQueryParams({ gid: '1' });
  act(() => jest.advanceTimersByTime(1500));
  expect(popup()).toEqual([undefined, undefined]);
});
