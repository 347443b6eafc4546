import { useEffect } from 'react';
import { loadFeatureFlags } from '#/services/featureFlags/loadFeatureFlags';
import { useAppSelector } from '#/state/store';

/** Loads the player's feature flags for each new session. */
export const useFeatureFlagsLoad = () => {
  const playerId = useAppSelector(({ playerInfo }) => playerInfo.playerId);
  const token = useAppSelector((state) => state.token.token);
  useEffect(() => {
    if (playerId && token) void loadFeatureFlags(playerId);
  }, [playerId, token]);
};
