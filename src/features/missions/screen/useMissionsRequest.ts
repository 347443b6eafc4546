/*
 * Keeps the missions request running while the screen is mounted and works out which missions the
 * screen shows. The query's own result is not used: the list and the feature's end are read from
 * the store, and they in turn set the polling interval. The list then passes through the explorer
 * filter and useJustCollected, and the feature flag decides whether the outcome is handed on.
 */
import { useEffect, useMemo } from 'react';
import { useFilterData } from '#/components/lists/useFilterData';
import { useGetMissionsQuery } from '#/features/missions/missionsApi';
import { sendMissionsEvent } from '#/features/missions/sendMissionsEvent';
import { useHasFeature } from '#/services/featureFlags/hasFeature';
import { useNavState } from '#/services/navigation/useNavState';
import { getTimestamp } from '#/shared/countdown';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { FILTER_TYPES } from '#/shared/FilterHelpers';
import { hasSomeCompleteState } from '#/shared/MissionHelpers';
import { MISSIONS_EVENT_TYPES, MISSIONS_TYPES } from '#/shared/MissionsConstants';
import type { Mission } from '#/shared/missionTypes';
import { useAppSelector } from '#/state/store';
import { useJustCollected } from './useJustCollected';

/** The time until the missions as a whole, or one that is still open, will end. */
const pollingIntervalOf = (missions: Mission[], featureEnd?: number | null) => {
  // Completed missions are left out, as their end must not set the next request. A missing or zero
  // feature end counts as Infinity, so that it cannot win the minimum.
  const open = missions.filter(({ missionStatus }) => !hasSomeCompleteState(missionStatus));
  return getTimestamp(Math.min(featureEnd || Infinity, ...open.map(({ endTimestamp }) => endTimestamp)));
};

/** Fetches and polls the screen's missions. With the flag off there is no filter value and no request. */
export const useMissionsRequest = () => {
  const isOn = useHasFeature(FeatureFlagKeys.FE_MISSIONS);
  const playerId = useAppSelector(({ playerInfo }) => playerInfo.playerId);
  const data = useAppSelector(({ missions }) => missions.data);
  const featureEnd = useAppSelector(({ missions }) => missions.missionsFeature.endTimestamp);

  // Memoized, so that a render without new data does not hand the query a different interval.
  const pollingInterval = useMemo(() => pollingIntervalOf(data, featureEnd), [data, featureEnd]);
  useGetMissionsQuery(
    { playerId, requestAssetsData: false },
    { skip: !isOn, pollingInterval, refetchOnMountOrArgChange: true },
  );

  useNavState(isOn);
  useEffect(() => {
    if (isOn) sendMissionsEvent(MISSIONS_EVENT_TYPES.ENTER_MISSIONS_SCREEN);
  }, [isOn]);

  const { filteredValue } = useFilterData(data, MISSIONS_TYPES.EXPLORER, FILTER_TYPES.MISSIONS);
  const collected = useJustCollected(data);
  // Filtering data itself keeps its order: with ids 1, 2, 3, a filter that passes 1 and 3, and 2
  // just collected, the result is 1, 2, 3. The first test compares object references, the second
  // ids.
  const shown = data.filter((mission) => filteredValue.includes(mission) || collected.includes(mission.missionId));
  return { filteredValue: isOn ? shown : [], filterData: isOn ? MISSIONS_TYPES.EXPLORER : undefined };
};
