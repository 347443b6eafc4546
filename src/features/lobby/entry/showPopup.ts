import { queryParamProxy } from '../../../services/navigation/queryParamProxy';
import { QueryParams } from '../../../shared/queryParams';
import type { RouteName } from '../../../shared/routes';

/** Opens a popup and resolves when it is closed. */
export const showPopup = (name: RouteName) =>
  queryParamProxy.setQueryParamsWithModalPromise({ [QueryParams.PARAM_MODAL]: name });
