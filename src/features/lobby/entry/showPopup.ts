import { queryParamProxy } from '../../../services/navigation/queryParamProxy';
import { QueryParams } from '../../../shared/queryParams';
import type { RouteName } from '../../../shared/routes';

/** Ends when the player has closed it. */
export const showPopup = (name: RouteName) =>
  queryParamProxy.setQueryParamsWithModalPromise({ [QueryParams.PARAM_MODAL]: name });
