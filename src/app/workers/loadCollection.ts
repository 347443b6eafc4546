import type { PayloadAction, UnknownAction } from '@reduxjs/toolkit';
import { handleLoggerErrorEvents } from '../../services/analytics/errorReporters';
import { RequestFailure } from '../../services/http/requestFailure';
import { store } from '../../state/store';

type Announce = {
  isFetching: (is: boolean) => PayloadAction<boolean>;
  failed: (failure: unknown) => PayloadAction<unknown>;
};

/**
 * Creates a worker that loads a list and dispatches its slice's loading, result and error actions. Reports failures.
 */
export const loadCollection =
  ({ isFetching, failed }: Announce, load: () => Promise<UnknownAction>) =>
  async () => {
    store.dispatch(isFetching(true));
    try {
      store.dispatch(await load());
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
