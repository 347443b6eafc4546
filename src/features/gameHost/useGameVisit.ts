import { useEffect } from 'react';
import { SoundManager } from '../../services/audio/soundManager';
import { hasFeature } from '../../services/featureFlags/hasFeature';
import { queryParamProxy } from '../../services/navigation/queryParamProxy';
import { useNavState } from '../../services/navigation/useNavState';
import { FeatureFlagKeys } from '../../shared/featureFlags';
import { QueryParams } from '../../shared/queryParams';
import { setGameInfo } from '../../state/games';
import { clearSpinEvent } from '../../state/spinEvents';
import { store } from '../../state/store';
import { getPlayerProfile } from '../accounts/public';
import { fetchGameRooms } from '../games/public';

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
  // The reply sets the coins and XP that the games have left.
  if (token.token && device.isConnected) await getPlayerProfile();
  // By now another game may be open, which needs all this.
  if (visit !== visits) return;
  store.dispatch(clearSpinEvent());
  store.dispatch(setGameInfo(NO_GAME));
  if (store.getState().token.token) SoundManager.playMusic('backgroundMusic');
};

/** The lobby makes room for games while the player is among them, and takes over again afterwards. */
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
