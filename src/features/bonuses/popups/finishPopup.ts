import { closePopup } from '#/services/navigation/closePopup';
import { isPopupOpen } from '#/services/navigation/isPopupOpen';
import { type Params, queryParamProxy } from '#/services/navigation/queryParamProxy';

/** Closes this popup without the frame's sounds and resolves its modal promise. Does nothing if another popup is open. */
export const finishPopup = (routeName: string, more?: Params) => {
  if (!isPopupOpen(routeName)) return;
  closePopup(routeName, more);
  queryParamProxy.modalPromiseAccept();
};
