/*
 * Checks when the hook switches off the tooltip flag in the store: on unmount, and once its timer
 * has run out. Both tables pair a tooltip the hook opened itself with one that belongs to another
 * feature, whose flag must stay on. Each case builds its own store.
 */
import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { makeStore } from '#/app/store/store';
import { TooltipTypes } from '#/components/tooltip/types';
import { shouldShowTooltip, tooltipDetails } from '#/state/featureRecords';
import { useTooltipType } from './useTooltipType';

test.each([
  ['hides the tooltip that it opened', TooltipTypes.COINS, false],
  ["leaves another feature's", null, true],
])('a bar that goes away %s', (_what, type, isLeft) => {
  const store = makeStore();
  const { result, unmount } = renderHook(useTooltipType, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  act(() => result.current.changeTooltipType(type));
  store.dispatch(shouldShowTooltip(true));
  unmount();
  expect(store.getState().tooltip.shouldShowTooltip).toBe(isLeft);
});

test.each([
  ['closes its tooltip after a while', undefined, false],
  ["leaves another feature's that has replaced it", { title: 'New game' }, true],
])('the bar %s', (_what, another, isLeft) => {
  jest.useFakeTimers();
  const store = makeStore();
  const { result } = renderHook(useTooltipType, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  act(() => {
    result.current.changeTooltipType(TooltipTypes.COINS);
    // The details are stored inside the same `act` as the opening, so the hook's effect, which
    // runs when `act` ends, remembers these as its own.
    store.dispatch(tooltipDetails({ title: '1,000,000' }));
    store.dispatch(shouldShowTooltip(true));
  });
  act(() => jest.advanceTimersByTime(2000));
  // The hook closes after 2500 ms. At 2000 its tooltip is still open, so this replacement comes in
  // time; the next 1000 ms then carry the clock past the timeout.
  if (another) store.dispatch(tooltipDetails(another));
  act(() => jest.advanceTimersByTime(1000));
  expect(store.getState().tooltip.shouldShowTooltip).toBe(isLeft);
  jest.useRealTimers();
});
