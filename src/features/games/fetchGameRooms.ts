import { FrontendErrorCodes } from '../../services/analytics/frontendErrorCodes';
import { reportFailure } from '../../services/analytics/reportFailure';
import { perPlayer } from '../../state/perPlayer';
import { store } from '../../state/store';
import { gamesApi } from './gamesApi';

const POLLING_MS = 120_000;

/** A place of its own in the query cache: who asks after a purchase must not get a reply from before it. */
const ENTRY = 'fetchGameRooms';

const polling = perPlayer(
  (): { isOn?: boolean; next?: ReturnType<typeof setTimeout> } => ({}),
  ({ next }) => clearTimeout(next),
);

const load = async (forceRefetch: boolean) => {
  const { getGameRooms } = gamesApi.endpoints;
  const { error } = await store.dispatch(getGameRooms.initiate(ENTRY, { forceRefetch, subscribe: false }));
  if (error) reportFailure(FrontendErrorCodes.LOBBY_OVERLAY_FETCH_GAME_ROOMS_FAIL, error);
};

/**
 * Loads the rooms with their games, once for all who ask at the same time. After the first call with `poll` they are
 * loaded again two minutes after each load. A failure is reported, not thrown.
 */
export const fetchGameRooms = async (forceRefetch = false, poll = false): Promise<void> => {
  polling().isOn ||= poll;
  // Without a session the refusal would take the player away from the sign-in form.
  if (store.getState().token.token) await load(forceRefetch);
  if (!polling().isOn) return;
  clearTimeout(polling().next);
  polling().next = setTimeout(() => void fetchGameRooms(true), POLLING_MS);
};
