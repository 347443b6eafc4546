import { SoundManager } from '../../services/audio/soundManager';
import { NavigationService } from '../../services/navigation/navigationService';
import { queryParamProxy } from '../../services/navigation/queryParamProxy';
import { QueryParams } from '../../shared/queryParams';
import { Routes } from '../../shared/routes';
import { forgetPlayer } from './forgetPlayer';

/** The end of a sign-out and of an account's deletion: forgets the player, closes the popup and goes to the start. */
export const clearUserData = () => {
  SoundManager.pauseMusic();
  forgetPlayer();
  queryParamProxy.setQueryParams({ [QueryParams.PARAM_MODAL]: undefined });
  queryParamProxy.navigate(NavigationService, Routes.Start);
};
