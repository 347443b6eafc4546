/*
 * Plays missions and events through the same counting functions that a game round and a timed
 * bonus use, on a bare player without a server. Counting reads the time from the fixed backend
 * clock, while the mission and event rules take it as an argument, so both must stand for the same
 * second.
 */
import { MISSIONS_COUNTER } from '#/shared/MissionsConstants';
import { countRound, countTimedBonus } from './counting';
import type { Backend } from './backend';
import { eventsOf } from './events/eventRules';
import { claimReward, missionsOf, startMission } from './missions/missionRules';
import { testMission } from './missions/testMission';
import { newPlayer } from './player';
import { newSettings } from './settings';

const now = Math.floor(Date.now() / 1000);
/**
 * The clock gives milliseconds, which the counting code divides back to exactly `now` seconds.
 */
const backend = { settings: newSettings(), now: () => now * 1000 } as Backend;
const conflict = expect.objectContaining({ status: 409 }) as Error;

test('every kind of mission is dealt and can be played to its reward, which is paid once and counts for the grand one', () => {
  const player = newPlayer('1', 0);
  const [grand, ...explorers] = missionsOf(player, now);
  const kinds = new Set<string>([grand!, ...explorers].map(({ counter }) => counter.counterType));
  // Listing the kinds that were not dealt makes a failure name them.
  expect(Object.values(MISSIONS_COUNTER).filter((kind) => !kinds.has(kind))).toEqual([]);
  for (const { missionId, counter } of explorers) {
    expect(() => claimReward(player, now, missionId)).toThrow(conflict);
    startMission(player, now, missionId);
    // While one mission runs, no other may be ready to start. The mission objects were taken
    // before the loop, so this sees changes made to them in place.
    expect(explorers.filter(({ missionStatus }) => missionStatus === 'READY')).toEqual([]);
    // Each round counts as a wager and a win, so 30 rounds make 6,000 of each.
    for (let round = 0; round < 30; round += 1) countRound(backend, player, { gameId: '1', bet: 200, win: 200 });
    countTimedBonus(backend, player);
    expect(counter).toMatchObject({ value: counter.goal, percentage: 100 });
    claimReward(player, now, missionId);
    expect(() => claimReward(player, now, missionId)).toThrow(conflict);
    expect(() => startMission(player, now, missionId)).toThrow(conflict);
  }
  claimReward(player, now, grand!.missionId);
  expect(player).toMatchObject({ coins: 253_500, loyalty: 65, xp: 500 });
});

test('a mission that runs out frees the locked ones, and new ones come when all have ended', () => {
  const player = newPlayer('1', 0);
  player.missions = [testMission(1, 'RUNNING', {}, { endTimestamp: now + 5 }), testMission(2, 'LOCKED')];
  // The end time itself is already too late: a mission ending at now + 5 is over at now + 5.
  expect(missionsOf(player, now + 5).map(({ missionStatus }) => missionStatus)).toEqual(['FINISHED', 'READY']);
  expect(missionsOf(player, now + 86_400)[0]?.missionType).toBe('GRAND');
});

test('play earns entries in the events of its game, up to their limit, and none in one that has ended', () => {
  const player = newPlayer('1', 0);
  // These rounds wager 30,000 and win 60 in all.
  for (let round = 0; round < 60; round += 1) countRound(backend, player, { gameId: '2', bet: 500, win: 1 });
  countTimedBonus(backend, player);
  expect(player.eventEntries).toEqual({ 2: 10, 3: 3, 4: 3, 5: 3 });
  expect(eventsOf(backend.settings, player, now)[1]?.eventGameplayStatus).toBe('FINISHED');
});
