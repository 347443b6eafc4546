import { store } from '#/state/store';
import { postEvents } from './eventsApi';
import type { EventsNotice } from './handleUrlpostEventMutation';

/** Tells the server what the signed-in player was shown, without waiting for its answer. */
export const sendEventsNotice = (notice: Omit<EventsNotice, 'playerId'>) => {
  const { playerId } = store.getState().playerInfo;
  void store.dispatch(postEvents.initiate({ ...notice, playerId }, { track: false }));
};
