import { SoundManager } from '../../../services/audio/soundManager';
import { queryParamProxy } from '../../../services/navigation/queryParamProxy';
import { QueryParams } from '../../../shared/queryParams';
import { closeSideMenu } from '../closeSideMenu';

/** A press that leads to a popup. */
export const openPopup = (routeName: string) => {
  SoundManager.onClick();
  closeSideMenu();
  queryParamProxy.setQueryParams({ [QueryParams.PARAM_MODAL]: routeName });
};
