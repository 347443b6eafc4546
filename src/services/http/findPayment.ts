import { HTTP_STATUS } from './httpConstants';
import { outagePause, TRIES_IN_A_MINUTE } from './outagePause';
import { isOwnAnswer, type RequestFailure } from './requestFailure';

/**
 * For how many seconds after its start a failed request may still be done: a gateway that has waited long enough says
 * nothing about the server behind it, and a broken connection little. After any other error it is done or never will be.
 */
const mayBeDoneFor = ({ kind, status }: RequestFailure) => {
  if (kind === 'timeout' || status === HTTP_STATUS.GATEWAY_TIMEOUT) return 60;
  return kind === 'offline' ? 15 : 0;
};

/** Asks whether a failed request was done, until that is known or nobody waits for it. */
export const findPayment = async <Reply>(
  find: (failure: RequestFailure) => Promise<Reply | undefined>,
  failure: RequestFailure,
  startedAt: number,
  isAwaited: () => boolean,
) => {
  for (let tries = 0; isAwaited(); tries += 1) {
    try {
      const reply = await find(failure);
      if (reply !== undefined || Date.now() - startedAt >= mayBeDoneFor(failure) * 1000) return reply;
    } catch {
      // The server does not tell yet. If it has failed at the request, its list of missions or passes may be broken.
      if (isOwnAnswer(failure) && tries >= TRIES_IN_A_MINUTE) return undefined;
    }
    await outagePause(tries, isAwaited);
  }
  return undefined;
};
