import { createApi } from '@reduxjs/toolkit/query/react';
import { handleQueryLoggerEvents } from '#/services/analytics/errorReporters';
import { httpBaseQuery } from '#/services/http/httpBaseQuery';
import { isAccepted } from '#/services/http/requestFailure';
import { validateJson } from '#/services/http/validateJson';
import { Endpoints } from '#/shared/endpoints';
import { AUTH_TYPES } from './authTypes';

/** The credentials that a guest account is linked to, and that the player signs in with afterwards. */
export type GuestLinkRequest =
  | { loginMethod: 'member'; email: string; password: string }
  | { loginMethod: 'google'; credential: string }
  | { loginMethod: 'apple'; identity_token: string; first_name: string; last_name: string }
  | { loginMethod: 'facebook'; auth_token: string };

const ENDPOINT_OF = {
  [AUTH_TYPES.MEMBER]: Endpoints.LINK_GUEST_ACCOUNT_EMAIL,
  [AUTH_TYPES.GOOGLE]: Endpoints.LINK_GUEST_ACCOUNT_GOOGLE,
  [AUTH_TYPES.APPLE]: Endpoints.LINK_GUEST_ACCOUNT_APPLE,
  [AUTH_TYPES.FACEBOOK]: Endpoints.LINK_GUEST_ACCOUNT_FACEBOOK,
};

/** The player waits for the answer. If it is lost, the next press finds out what has become of the account. */
const TIME_LIMIT_MS = 12_000;

export const linkGuestAccountApi = createApi({
  reducerPath: 'linkGuestAccountQuery',
  baseQuery: httpBaseQuery,
  endpoints: (build) => ({
    postLinkGuestAccount: build.mutation<null, GuestLinkRequest>({
      query({ loginMethod, ...data }) {
        const url = ENDPOINT_OF[loginMethod];
        return {
          url,
          method: 'post',
          body: { data, timeout: TIME_LIMIT_MS },
          accept: (reply) => isAccepted(reply) && validateJson(url, reply, 'POST'),
        };
      },
      transformResponse: () => null,
      onQueryStarted: (_request, { queryFulfilled }) =>
        void queryFulfilled.catch((failure: unknown) => handleQueryLoggerEvents(failure)),
    }),
  }),
});

export const { postLinkGuestAccount } = linkGuestAccountApi.endpoints;
