import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { reportFailure } from '#/services/analytics/reportFailure';
import { UNSUBSCRIBED } from '#/services/http/UNSUBSCRIBED';
import { withinSeconds } from '#/shared/withinSeconds';
import { perPlayer, watchPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { gamesApi } from './gamesApi';

const POLLING_MS = 120_000;

/** Query cache keys of their own, so that a fetch after a purchase never shares a request from before it. */
const ENTRY = 'fetchGameRooms';
const SECOND_ENTRY = 'fetchGameRooms again';

/** Later calls join a request that hangs, so the rooms are then requested once more beside it. */
const PATIENCE_S = 8;

const polling = perPlayer(
  (): { isOn?: boolean; next?: ReturnType<typeof setTimeout> } => ({}),
  ({ next }) => clearTimeout(next),
);

const load = async (forceRefetch: boolean) => {
  const { getGameRooms } = gamesApi.endpoints;
  const isStillHere = watchPlayer();
  const ask = (entry: string) => store.dispatch(getGameRooms.initiate(entry, { forceRefetch, ...UNSUBSCRIBED }));
  const first = ask(ENTRY);
  let reply = await withinSeconds(PATIENCE_S, first);
  if (!reply && isStillHere()) {
    reply = await withinSeconds(PATIENCE_S, ask(SECOND_ENTRY));
    // Otherwise later calls would still join the first request.
    if (reply?.isSuccess) first.abort();
  }
  if (reply?.error) reportFailure(FrontendErrorCodes.LOBBY_OVERLAY_FETCH_GAME_ROOMS_FAIL, reply.error);
  return reply?.isSuccess === true;
};

/**
 * Fetches the rooms with their games; concurrent calls share one request. After the first call with `poll`, they are
 * refetched two minutes after each load. Returns whether it succeeded; a failure is reported, not thrown.
 */
export const fetchGameRooms = async (forceRefetch = false, poll = false): Promise<boolean> => {
  polling().isOn ||= poll;
  // Without a session, the refusal would redirect the player away from the sign-in form.
  const isLoaded = store.getState().token.token !== '' && (await load(forceRefetch));
  if (!polling().isOn) return isLoaded;
  clearTimeout(polling().next);
  polling().next = setTimeout(() => void fetchGameRooms(true), POLLING_MS);
  return isLoaded;
};
