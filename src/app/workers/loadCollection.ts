import type { PayloadAction, UnknownAction } from '@reduxjs/toolkit';
import { handleLoggerErrorEvents } from '../../services/analytics/errorReporters';
import { RequestFailure } from '../../services/http/requestFailure';
import { store } from '../../state/store';

type Announce = {
  isFetching: (is: boolean) => PayloadAction<boolean>;
  failed: (failure: unknown) => PayloadAction<unknown>;
};

/** A worker that loads a list and tells the list's slice how it goes. A failed load is reported. */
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

/** Without a connection there is no reply, and nothing to go on with. */
export const expectReply = <Reply>(reply: Reply | false | undefined): Reply => {
  if (reply) return reply;
  throw new RequestFailure('offline', 'There is no connection.');
};
