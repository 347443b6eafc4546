import type { Middleware, Reducer, UnknownAction } from '@reduxjs/toolkit';

type QueryApi = { reducerPath: string; reducer: Reducer; middleware: Middleware };

/** Actions meant for every query API, such as a reconnection. */
const isForAll = (type: string) => type.startsWith('__rtkq');
const ownerOf = (type: string) => type.slice(0, type.indexOf('/'));

/**
 * Passes each query API only its own actions. Otherwise all of them would process every action, which makes an ordinary
 * dispatch many times slower and lengthens start-up.
 */
export const guardQueries = (apis: readonly QueryApi[]) => {
  const skipForeign =
    ({ reducerPath, reducer }: QueryApi): Reducer =>
    (state, action) =>
      state === undefined || isForAll(action.type) || ownerOf(action.type) === reducerPath
        ? reducer(state, action)
        : state;

  const middleware: Middleware = (store) => {
    const handlers = apis.map((api) => api.middleware(store));
    return (next) => {
      const all = handlers.reduceRight((inner, handler) => handler(inner) as typeof next, next);
      const each = new Map(apis.map(({ reducerPath }, at) => [reducerPath, handlers[at]!(next)]));
      return (action) => {
        const { type } = action as UnknownAction;
        return isForAll(type) ? all(action) : (each.get(ownerOf(type)) ?? next)(action);
      };
    };
  };
  const reducers = Object.fromEntries(apis.map((api) => [api.reducerPath, skipForeign(api)]));
  return { middleware, reducers };
};
