import { useEffect } from 'react';
import { loadFeatureFlags } from '#/services/featureFlags/loadFeatureFlags';
import { selectIsReachable } from '#/state/app';
import { useAppSelector } from '#/state/store';

/** Loads the player's feature flags for each new session, and again after a lost connection: they may not have come. */
export const useFeatureFlagsLoad = () => {
  const playerId = useAppSelector(({ playerInfo }) => playerInfo.playerId);
  const token = useAppSelector((state) => state.token.token);
  const isReachable = useAppSelector(selectIsReachable);
  useEffect(() => {
    if (playerId && token && isReachable) void loadFeatureFlags(playerId);
  }, [playerId, token, isReachable]);
};
