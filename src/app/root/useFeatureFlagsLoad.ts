import { useEffect } from 'react';
import { loadFeatureFlags } from '../../services/featureFlags/loadFeatureFlags';
import { useAppSelector } from '../../state/store';

/** Loads the player's feature flags for each new session. */
export const useFeatureFlagsLoad = () => {
  // Replies carry the id as a number or as a string; a change of type must not reset the flags.
  const playerId = useAppSelector(({ playerInfo }) => playerInfo.playerId?.toString());
  const token = useAppSelector((state) => state.token.token);
  useEffect(() => {
    if (playerId && token) void loadFeatureFlags(playerId);
  }, [playerId, token]);
};
