import { QueryParams } from '#/shared/queryParams';
import { isPopupOpen } from './isPopupOpen';
import { type Params, queryParamProxy } from './queryParamProxy';

/** Closes this popup only while it is the open one, so that a late step never closes what has opened since. */
export const closePopup = (routeName: string | undefined, more?: Params) => {
  if (isPopupOpen(routeName)) queryParamProxy.setQueryParams({ ...more, [QueryParams.PARAM_MODAL]: undefined });
};
