/*
 * Runs useFilterData inside a rendered hook, since it keeps state between renders. One table
 * checks which missions each tab lets through; the other test changes the props step by step to
 * check when the result is replaced and when it is kept.
 */
import { renderHook } from '@testing-library/react';
import { FILTER_TYPES } from '#/shared/FilterHelpers';
import { useFilterData } from './useFilterData';

/**
 * Each name doubles as the data: "EXPERT READY" gives the type EXPERT and the status READY.
 */
const MISSIONS = [
  'GRAND REWARD',
  'MASTER RUNNING',
  'EXPLORER LOCKED',
  'EXPLORER COMPLETED',
  'EXPLORER FINISHED',
  'EXPERT READY',
  'FLASH FINISHED',
  'BATTLES READY',
].map((name) => ({ name, missionType: name.split(' ')[0], missionStatus: name.split(' ')[1] }));

test.each([
  ['EXPLORER', ['GRAND REWARD', 'MASTER RUNNING', 'EXPLORER LOCKED']],
  ['EXPERT', ['EXPERT READY', 'FLASH FINISHED']],
  ['BATTLES', ['BATTLES READY']],
  ['OTHER', MISSIONS.map(({ name }) => name)],
])('the missions of the tab %s', (tab, names) => {
  const { result } = renderHook(() => useFilterData(MISSIONS, tab, FILTER_TYPES.MISSIONS));
  expect(result.current.filteredValue.map(({ name }) => name)).toEqual(names);
});

test('follows the value, and keeps its result while the list is absent', () => {
  const offers = [{ categoryType: 'Dining' }, { categoryType: 'Hotel' }];
  const { result, rerender } = renderHook(
    ({ list, category }) => useFilterData(list, category, FILTER_TYPES.REWARD_CENTER_FILTER).filteredValue,
    { initialProps: { list: undefined as typeof offers | undefined, category: 'Dining' } },
  );
  expect(result.current).toEqual([]);

  rerender({ list: offers, category: 'Dining' });
  expect(result.current).toEqual([offers[0]]);
  rerender({ list: offers, category: 'Hotel' });
  expect(result.current).toEqual([offers[1]]);
  // The category changes too, but without a list there is nothing to filter, so the Hotel offer
  // remains.
  rerender({ list: undefined, category: 'Dining' });
  expect(result.current).toEqual([offers[1]]);
  // An empty list counts as present, unlike undefined, and therefore clears the result.
  rerender({ list: [], category: 'Dining' });
  expect(result.current).toEqual([]);
});
