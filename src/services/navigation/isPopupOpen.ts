/*
 * Compares the current popup parameter with a route name; undefined matches when none is set.
 */
import { QueryParams } from '#/shared/queryParams';
import { queryParamProxy } from './queryParamProxy';

export const isPopupOpen = (routeName: string | undefined) =>
  queryParamProxy.findParam(QueryParams.PARAM_MODAL) === routeName;
