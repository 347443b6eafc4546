import type { Middleware, Reducer, UnknownAction } from '@reduxjs/toolkit';

type QueryApi = { reducerPath: string; reducer: Reducer; middleware: Middleware };

/** What concerns all of them, such as a new connection. */
const isForAll = (type: string) => type.startsWith('__rtkq');
const ownerOf = (type: string) => type.slice(0, type.indexOf('/'));

/**
 * Eighteen query APIs would look at every action of the app. Here each sees only its own, which makes an ordinary action
 * many times cheaper, and the start of the app shorter.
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
