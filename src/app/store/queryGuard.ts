import type { Middleware, Reducer, UnknownAction } from '@reduxjs/toolkit';

type QueryApi = { reducerPath: string; reducer: Reducer; middleware: Middleware };

/**
 * Eighteen query APIs would look at every action of the app. Here they see only their own, which makes an ordinary
 * action many times cheaper.
 */
export const guardQueries = (apis: readonly QueryApi[]) => {
  const paths = new Set(apis.map(({ reducerPath }) => reducerPath));
  const isQueryAction = (type: string) => type.startsWith('__rtkq') || paths.has(type.slice(0, type.indexOf('/')));
  const skipForeign =
    (reducer: Reducer): Reducer =>
    (state, action) =>
      state === undefined || isQueryAction(action.type) ? reducer(state, action) : state;

  const middleware: Middleware = (store) => {
    const handlers = apis.map((api) => api.middleware(store));
    return (next) => {
      const all = handlers.reduceRight((inner, handler) => handler(inner) as typeof next, next);
      return (action) => (isQueryAction((action as UnknownAction).type) ? all(action) : next(action));
    };
  };
  const reducers = Object.fromEntries(apis.map(({ reducerPath, reducer }) => [reducerPath, skipForeign(reducer)]));
  return { middleware, reducers };
};
