import { useEffect } from 'react';
import { getPlayerProfile } from '#/features/accounts/public';
import { fetchGameRooms } from '#/features/games/public';
import { refreshMissions } from '#/features/missions/public';
import { SoundManager } from '#/services/audio/soundManager';
import { hasFeature } from '#/services/featureFlags/hasFeature';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { useNavState } from '#/services/navigation/useNavState';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { QueryParams } from '#/shared/queryParams';
import { setGameInfo } from '#/state/games';
import { clearSpinEvent } from '#/state/spinEvents';
import { store } from '#/state/store';

const NO_GAME = { gameId: '', gameType: '', gameProvider: '', isEmbedded: '', embedUrl: '' };
const { PARAM_SNEAK_PEEK_END_DATE } = QueryParams;

let visits = 0;

const endSneakPeek = () => {
  const wasSneakPeek =
    hasFeature(FeatureFlagKeys.FE_SNEAK_PEEK) && queryParamProxy.findParam(PARAM_SNEAK_PEEK_END_DATE);
  queryParamProxy.setQueryParams({ [PARAM_SNEAK_PEEK_END_DATE]: undefined });
  if (wasSneakPeek) void fetchGameRooms(true);
};

const cleanUp = async (visit: number) => {
  const { token, device } = store.getState();
  // The reply updates the coins and XP after playing.
  if (token.token && device.isConnected) await getPlayerProfile();
  // Free games count in missions too, but the app sees only paid spins.
  if (store.getState().missions.showMissionsProgressBar) refreshMissions();
  // Another game may have opened meanwhile, and needs this state.
  if (visit !== visits) return;
  store.dispatch(clearSpinEvent());
  store.dispatch(setGameInfo(NO_GAME));
  if (store.getState().token.token) SoundManager.playMusic('backgroundMusic');
};

/** Sets the app's state for the game screen while it is mounted, and cleans up when the player leaves. */
export const useGameVisit = () => {
  useNavState();
  useEffect(() => {
    const visit = (visits += 1);
    return () => {
      endSneakPeek();
      void cleanUp(visit);
    };
  }, []);
};
