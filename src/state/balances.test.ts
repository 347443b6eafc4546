/*
 * Checks how the counts in the store react to server values that come as numbers, as text or
 * without digits. Each case hands a list of actions to `stateAfter` and looks at the state that
 * results; the second test also passes in an earlier state, to compare the two. The last test
 * fixes the clock, because the time of the next videos is worked out from the current time.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { addCoins, addLoyalty, setCoin, setLastWin, setLoyalty, setPremium, subtractCoins } from './balances';
import { setVideosAdsInfo } from './featureRecords';
import { addXp, setLevel, setMaxBet, setXp, setXpRequired } from './progression';
import type { RootState } from './slices';
import { stateAfter } from './stateAfter';

const coins = ({ coin }: Partial<RootState>) => coin?.value;

// A row holds the title, the actions in order, a reader for the final state and the value it must
// return. `toBe` tells 1750 from '1750', so a sum that stayed a text would fail.
test.each<[string, UnknownAction[], (state: RootState) => unknown, unknown]>([
  ['the server may send a text', [setCoin('1500'), addCoins(250)], coins, 1750],
  ['a balance may fall below zero', [setCoin(1500), subtractCoins(2000)], coins, -500],
  ['loyalty points grow', [setLoyalty('10'), addLoyalty(5)], ({ loyalty }) => loyalty.value, 15],
  ['a win is a whole number', [setLastWin('12.5')], ({ lastWin }) => lastWin.value, 12],
  ['so is the highest bet', [setMaxBet('300')], ({ levelInfo }) => levelInfo.maxBet, 300],
  ['and the level', [setLevel('12')], ({ levelInfo }) => levelInfo.level, 12],
  ['XP grows', [setXp(40), addXp(2)], ({ xpInfo }) => xpInfo.xp, 42],
])('%s', (_rule, actions, read, expected) => expect(read(stateAfter(actions) as RootState)).toBe(expected));

test.each(['n/a', NaN, undefined])('%p, a server value without digits, leaves every count as it was', (value) => {
  // The cast gets text and undefined past the setters' types, as a server reply can at run time.
  const none = value as number;
  const setters = [setCoin, setPremium, setLoyalty, setLastWin, setXp, setXpRequired, setLevel, setMaxBet];
  const changers = [...setters, addCoins, subtractCoins, addLoyalty, addXp];
  // The counts start at 1500 and not at 0, so a value that was wrongly reset would show up as a
  // difference.
  const before = stateAfter([
    ...setters.map((set) => set(1500)),
    setVideosAdsInfo({ remaining: 2, secondsUntilReset: 60 }),
  ]);
  const actions = changers.map((change): UnknownAction => change(none));
  // `refreshDate` is compared too. It must not be worked out anew here, or the time between the
  // two calls could change it.
  const after = stateAfter([...actions, setVideosAdsInfo({ remaining: none, secondsUntilReset: none })], before);
  expect(after).toEqual(before);
});

test('new videos come as many seconds from now as the server says', () => {
  // With the clock at 1000 ms, 60 seconds give 1000 + 60 * 1000 = 61,000 as `refreshDate`.
  jest.useFakeTimers({ now: 1000 });
  const { videoAds } = stateAfter([setVideosAdsInfo({ remaining: '3', secondsUntilReset: '60' })]);
  // The real clock returns before the assertion, so a failure can't leave the fake one on.
  jest.useRealTimers();
  expect(videoAds).toEqual({ value: 0, rewards: {}, remaining: 3, secondsUntilReset: 60, refreshDate: 61_000 });
});
