import { useSyncExternalStore } from 'react';
import { queryParamProxy } from './queryParamProxy';

const subscribe = (listener: () => void) => {
  queryParamProxy.on('ROUTE_PARAM_CHANGE', listener);
  return () => queryParamProxy.off('ROUTE_PARAM_CHANGE', listener);
};

/** The value of a query parameter. Re-renders the component when it changes. */
export const useQueryParam = (key: string) =>
  useSyncExternalStore(subscribe, () => queryParamProxy.findParam<string | number | true | undefined>(key));
