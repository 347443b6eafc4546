import { SoundManager } from '../../../services/audio/soundManager';
import { queryParamProxy } from '../../../services/navigation/queryParamProxy';
import { QueryParams } from '../../../shared/queryParams';
import { closeSideMenu } from '../closeSideMenu';

/** Opens a popup from the bottom bar: plays the click and closes the side menu. */
export const openPopup = (routeName: string) => {
  SoundManager.onClick();
  closeSideMenu();
  queryParamProxy.setQueryParams({ [QueryParams.PARAM_MODAL]: routeName });
};
