import { makeEventEmitter } from '../../shared/eventEmitter';

/** The early access to a game has ended: game rooms and favourites are to be asked for again. */
export const countdownEvents = makeEventEmitter<{ SNEAK_PEEK_ENDED: undefined }>();
