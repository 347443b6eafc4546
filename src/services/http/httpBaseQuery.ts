import type { BaseQueryFn } from '@reduxjs/toolkit/query';
import { type HttpOptions, httpRequest } from './httpRequest';
import { isRefusal, type ProblemKind, RequestFailure } from './requestFailure';
import { ValidationError } from './validateJson';

export const HttpVerbs = {
  get: (url: string, options?: HttpOptions) => httpRequest(url, 'get', options),
  put: (url: string, options?: HttpOptions) => httpRequest(url, 'put', options),
  post: (url: string, options?: HttpOptions) => httpRequest(url, 'post', options),
  patch: (url: string, options?: HttpOptions) => httpRequest(url, 'patch', options),
  del: (url: string, options?: HttpOptions) => httpRequest(url, 'delete', options),
};

type QueryDescription = {
  url: string;
  method?: keyof typeof HttpVerbs;
  /** The request's options, with its fields as `data`. */
  body?: HttpOptions;
  /** Validates the reply. Return false or throw to fail the query. */
  accept?: (reply: unknown) => boolean;
};

/** A plain object, since the store must be serialisable. */
export type QueryFailure = { kind: ProblemKind; message: string; status?: number; data?: unknown };

/** For `createApi({ reducerPath, baseQuery: httpBaseQuery, endpoints })`. */
export const httpBaseQuery: BaseQueryFn<QueryDescription, unknown, QueryFailure> = async (description) => {
  const { url, method = 'get', body, accept } = description;
  let reply: unknown;
  try {
    reply = await HttpVerbs[method](url, body);
    if (accept && !accept(reply)) throw new Error('The reply is not what was asked for.');
    return { data: reply };
  } catch (error) {
    if (error instanceof RequestFailure) {
      const { kind, message, status, data } = error;
      return { error: { kind, message, status, data } };
    }
    const { message } = error as Error;
    // Without the reply, which may be long and personal: the message is what gets reported.
    if (error instanceof ValidationError) return { error: { kind: 'badReply', message } };
    return { error: { kind: isRefusal(reply) ? 'refused' : 'badReply', message, data: reply } };
  }
};
