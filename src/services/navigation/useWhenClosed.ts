import { useEffect, useRef } from 'react';
import { QueryParams } from '#/shared/queryParams';
import { watchPlayer } from '#/state/perPlayer';
import { type Params, queryParamProxy } from './queryParamProxy';

/**
 * Calls `onClosed` when a popup unmounts, if it was closed or replaced and the same player is still signed in. A popup
 * that unmounts with the lobby (on a lost connection) does not count as closed: it remounts with the lobby.
 */
export const useWhenClosed = (routeName: string, onClosed: () => void) => {
  const latest = useRef(onClosed);
  useEffect(() => {
    latest.current = onClosed;
  });

  useEffect(() => {
    const isStillHere = watchPlayer();
    // Latched, because `m` may name this popup again by the time this instance unmounts.
    let isClosed = queryParamProxy.findParam(QueryParams.PARAM_MODAL) !== routeName;
    const follow = (params: Params) => {
      isClosed ||= QueryParams.PARAM_MODAL in params && params[QueryParams.PARAM_MODAL] !== routeName;
    };
    queryParamProxy.on('ROUTE_PARAM_CHANGE', follow);
    const runSteps = () => latest.current();
    return () => {
      queryParamProxy.off('ROUTE_PARAM_CHANGE', follow);
      if (isClosed && isStillHere()) runSteps();
    };
  }, [routeName]);
};
