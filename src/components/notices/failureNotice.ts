import { readRefusal } from '#/services/http/readRefusal';
import { toRequestFailure } from '#/services/http/requestFailure';
import { errorNotice } from './errorNotice';

/** The error notice for a failed request, with the server's own words if it has refused. */
export const failureNotice = (thrown: unknown) => {
  const failure = toRequestFailure(thrown);
  return errorNotice(failure.kind === 'refused' ? readRefusal(failure).message : undefined);
};
