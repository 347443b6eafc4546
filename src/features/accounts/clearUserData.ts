import { SoundManager } from '#/services/audio/soundManager';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { forgetPlayer } from './forgetPlayer';

/** The last step of a sign-out or an account deletion: clears the player, closes the popup, opens the start screen. */
export const clearUserData = () => {
  SoundManager.pauseMusic();
  forgetPlayer();
  queryParamProxy.setQueryParams({ [QueryParams.PARAM_MODAL]: undefined });
  queryParamProxy.navigate(NavigationService, Routes.Start);
};
