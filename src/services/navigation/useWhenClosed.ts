import { useEffect, useRef } from 'react';
import { QueryParams } from '../../shared/queryParams';
import { watchPlayer } from '../../state/perPlayer';
import { type Params, queryParamProxy } from './queryParamProxy';

/**
 * Runs a popup's closing steps when it unmounts, if it was closed or replaced and its player is still signed in. A popup
 * that goes down with the lobby (a lost connection) was not closed: it comes back with the lobby.
 */
export const useWhenClosed = (routeName: string, onClosed: () => void) => {
  const latest = useRef(onClosed);
  useEffect(() => {
    latest.current = onClosed;
  });

  useEffect(() => {
    const isStillHere = watchPlayer();
    // Remembered, because the next opening may stand in `m` by the time this one unmounts.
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
