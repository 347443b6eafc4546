/*
 * Defines an RTK Query API with a single mutation that posts a card registration and hands back
 * only the call's own part of the server reply.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { httpBaseQuery } from '#/services/http/httpBaseQuery';
import { isReply } from '#/services/http/requestFailure';
import { type ServerResponse, ServerResponseKeys } from '#/services/http/responseKeys';
import { Endpoints } from '#/shared/endpoints';

export type RegisterCardRequest = Record<string, string | number | boolean>;
type RegisterCardReply = { success?: unknown; msg?: string; error?: string };

/**
 * The store must include this API's reducer and middleware, or its hooks and requests won't work.
 */
export const registerNewCardApi = createApi({
  reducerPath: 'registerNewCardQuery',
  baseQuery: httpBaseQuery,
  endpoints: (build) => ({
    postRegisterNewCard: build.mutation<RegisterCardReply | undefined, RegisterCardRequest>({
      query: (data) => ({ url: Endpoints.REGISTER_REWARD_CARD, method: 'post', body: { data }, accept: isReply }),
      // The result is undefined when the reply lacks this key, so callers have to allow for that.
      transformResponse: (reply: ServerResponse) =>
        reply[ServerResponseKeys.CALL_RESPONSE] as RegisterCardReply | undefined,
    }),
  }),
});
