import { closePopup } from '../../../services/navigation/closePopup';
import { type Params, queryParamProxy } from '../../../services/navigation/queryParamProxy';
import { QueryParams } from '../../../shared/queryParams';

export const isPopupOpen = (routeName: string) => queryParamProxy.findParam(QueryParams.PARAM_MODAL) === routeName;

/** Closes this popup without the frame's sounds, and lets whoever opened it go on. Any other popup is left alone. */
export const finishPopup = (routeName: string, more?: Params) => {
  if (!isPopupOpen(routeName)) return;
  closePopup(routeName, more);
  queryParamProxy.modalPromiseAccept();
};
