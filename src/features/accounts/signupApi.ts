import { createApi } from '@reduxjs/toolkit/query/react';
import { handleAuthenticationErrorEvents } from '#/services/analytics/errorReporters';
import { httpBaseQuery, type QueryFailure } from '#/services/http/httpBaseQuery';
import { Endpoints } from '#/shared/endpoints';
import { AUTH_TYPES } from './authTypes';
import type { Attribution } from './getAttribution';
import { goToStartWithRefusal } from './goToStartWithRefusal';
import { signInRequest } from './signInRequest';

export type SignupRequest = Attribution & {
  userStatus: 'new';
  emailOptIn: 'yes' | 'no';
  firstname: string;
  lastname: string;
  email: string;
  password: string;
};

/** `refreshToken` signs the new member in, in editions with single sign-on. */
type SignupReply = { message?: string; refreshToken?: string };

const toSignupReply = ({ msg, ssoRefreshToken }: { msg?: string; ssoRefreshToken?: string }): SignupReply => ({
  message: msg,
  refreshToken: ssoRefreshToken,
});
const isSuccess = (reply: unknown) => Boolean((reply as { success?: unknown } | null)?.success);

const reportFailure = async (reply: Promise<unknown>) => {
  try {
    await reply;
    return undefined;
  } catch (failure) {
    handleAuthenticationErrorEvents(failure, AUTH_TYPES.SIGNUP);
    return (failure as { error: QueryFailure }).error;
  }
};

/** Requests that create member accounts. A refusal counts as a failure, whatever the HTTP status. */
export const signupApi = createApi({
  reducerPath: 'signupQuery',
  baseQuery: httpBaseQuery,
  endpoints: (build) => ({
    postSignup: build.mutation<SignupReply, SignupRequest>({
      query: (request) => ({ ...signInRequest(Endpoints.CREATE_USER, request), accept: isSuccess }),
      transformResponse: toSignupReply,
      async onQueryStarted(_request, { queryFulfilled }) {
        await reportFailure(queryFulfilled);
      },
    }),
    postSSOSignup: build.mutation<SignupReply, SignupRequest>({
      query: (request) => ({ ...signInRequest(Endpoints.SSO_SIGNUP, request), accept: isSuccess }),
      transformResponse: toSignupReply,
      async onQueryStarted(_request, { queryFulfilled }) {
        const failure = await reportFailure(queryFulfilled);
        if (failure) goToStartWithRefusal(failure);
      },
    }),
  }),
});

export const { postSignup, postSSOSignup } = signupApi.endpoints;
