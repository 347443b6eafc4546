/*
 * Defines the two requests that register a member, with and without single sign-on. Both send the
 * same fields, let `isSuccess` decide whether the reply counts, and shorten it to a `SignupReply`.
 * `finishSignUp` watches each request from the side and reports a failure; with single sign-on it
 * also passes the failure to `goToStartWithRefusal`.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { handleAuthenticationErrorEvents } from '#/services/analytics/errorReporters';
import { httpBaseQuery, type QueryFailure } from '#/services/http/httpBaseQuery';
import { Endpoints } from '#/shared/endpoints';
import { AUTH_TYPES } from './authTypes';
import type { Attribution } from './getAttribution';
import { goToStartWithRefusal } from './goToStartWithRefusal';
import { signInRequest } from './signInRequest';

/**
 * The attribution fields lie beside the account's own, not nested. The opt-in is sent as a word,
 * so a form value of `false` becomes 'no'.
 */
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
/**
 * A reply that is null or has no `success` field counts as a failure.
 */
const isSuccess = (reply: unknown) => Boolean((reply as { success?: unknown } | null)?.success);

/** Awaits the reply and reports a failure. The caller gets the same reply. */
const finishSignUp = async (reply: Promise<unknown>, onFailure?: (failure: QueryFailure) => void) => {
  try {
    await reply;
  } catch (failure) {
    handleAuthenticationErrorEvents(failure, AUTH_TYPES.SIGNUP);
    // RTK Query rejects `queryFulfilled` with a wrapper whose `error` field holds the base query's
    // failure. The callback gets that inner failure, while the reporter above gets the whole
    // wrapper.
    onFailure?.((failure as { error: QueryFailure }).error);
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
      onQueryStarted: (_request, { queryFulfilled }) => finishSignUp(queryFulfilled),
    }),
    postSSOSignup: build.mutation<SignupReply, SignupRequest>({
      query: (request) => ({ ...signInRequest(Endpoints.SSO_SIGNUP, request), accept: isSuccess }),
      transformResponse: toSignupReply,
      onQueryStarted: (_request, { queryFulfilled }) => finishSignUp(queryFulfilled, goToStartWithRefusal),
    }),
  }),
});

export const { postSignup, postSSOSignup } = signupApi.endpoints;
