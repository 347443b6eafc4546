/*
 * Compares each new mission list with the one before it and remembers the ids that went from a
 * reward state to paid. The comparison runs during render, and an effect empties the memory after
 * COLLECT_MS. The caller must pass the same array until the data really changes, because a fresh
 * array on each render would set state endlessly.
 */
import { useEffect, useState } from 'react';
import { COLLECT_MS } from '#/features/missions/card/useCollectAnimation';
import { useHasFeature } from '#/services/featureFlags/hasFeature';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { hasRewardState, isPaid } from '#/shared/MissionHelpers';
import type { Mission } from '#/shared/missionTypes';

/** The ids of the missions whose reward has just been paid: their cards stay until the coins have flown. */
export const useJustCollected = (missions: Mission[]) => {
  const hasAnimation = useHasFeature(FeatureFlagKeys.FE_ANIMATION);
  // Starts as the first list, so missions that were already paid on mount are not reported.
  const [before, setBefore] = useState(missions);
  const [collected, setCollected] = useState<number[]>([]);

  if (missions !== before) {
    // Must be set in this branch, or the condition would stay true and React would render again
    // without end.
    setBefore(missions);
    const rewards = before.filter(({ missionStatus }) => hasRewardState(missionStatus));
    const paid = missions.filter(
      (mission) => isPaid(mission) && rewards.some(({ missionId }) => missionId === mission.missionId),
    );
    if (hasAnimation && paid.length > 0) setCollected([...collected, ...paid.map(({ missionId }) => missionId)]);
  }

  useEffect(() => {
    if (collected.length === 0) return undefined;
    // One timer serves all ids. If 9 is added while 4 is waiting, the cleanup cancels the old
    // timer and both leave COLLECT_MS after the second payment.
    const timer = setTimeout(() => setCollected([]), COLLECT_MS);
    return () => clearTimeout(timer);
  }, [collected]);

  return collected;
};
