import { QueryParams } from '#/shared/queryParams';
import type { RouteName } from '#/shared/routes';
import { type Params, queryParamProxy } from './queryParamProxy';

/** Opens a popup by its route name. `params` are the query parameters that it reads. */
export const openPopup = (routeName: RouteName, params?: Params) =>
  queryParamProxy.setQueryParams({ ...params, [QueryParams.PARAM_MODAL]: routeName });

/** The same. Resolves when the popup has closed: with its result, or false if it gives none or was replaced. */
export const openPopupAndWait = (routeName: RouteName, params?: Params) =>
  queryParamProxy.setQueryParamsWithModalPromise({ ...params, [QueryParams.PARAM_MODAL]: routeName });
