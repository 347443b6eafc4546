import type { PayloadAction, UnknownAction } from '@reduxjs/toolkit';
import { handleLoggerErrorEvents } from '#/services/analytics/errorReporters';
import { RequestFailure } from '#/services/http/requestFailure';
import { watchPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';

type Announce = {
  isFetching: (is: boolean) => PayloadAction<boolean>;
  failed: (failure: unknown) => PayloadAction<unknown>;
};

/**
 * Creates a worker that loads a list and dispatches its slice's loading, result and error actions. Reports failures. A
 * reply for a player who has left is dropped.
 */
export const loadCollection =
  ({ isFetching, failed }: Announce, load: () => Promise<UnknownAction>) =>
  async () => {
    const isStillHere = watchPlayer();
    store.dispatch(isFetching(true));
    try {
      const loaded = await load();
      store.dispatch(isStillHere() ? loaded : isFetching(false));
    } catch (error) {
      store.dispatch(failed(error));
      handleLoggerErrorEvents(error as Error);
    }
  };

/** Throws an `offline` failure if there is no reply, which is what a request returns without a connection. */
export const expectReply = <Reply>(reply: Reply | false | undefined): Reply => {
  if (reply) return reply;
  throw new RequestFailure('offline', 'There is no connection.');
};
