/*
 * Defines the requests for signing in, for upgrading or linking an account at the sign-on service,
 * and for tracking data. In the three login mutations, accept checks that the reply holds a
 * session, toLogin brings it into one shape, and finishSignIn signs the player in or reports the
 * failure. The caller therefore must not sign the player in a second time. The other endpoints
 * just return their data and leave the session alone.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { handleAuthenticationErrorEvents } from '#/services/analytics/errorReporters';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { httpBaseQuery, type QueryFailure } from '#/services/http/httpBaseQuery';
import { isAccepted, isReply } from '#/services/http/requestFailure';
import { type ServerResponse, ServerResponseKeys, SSOLoginTokenType } from '#/services/http/responseKeys';
import { Endpoints } from '#/shared/endpoints';
import { AUTH_TYPES, type AuthType } from './authTypes';
import type { Attribution } from './getAttribution';
import { goToStartWithRefusal } from './goToStartWithRefusal';
import { handleLoginSuccess } from './handleLoginSuccess';
import { hasSession, type Login, toLogin } from './loginReply';
import { signInRequest } from './signInRequest';

/**
 * login_type tells the variants apart and is also the kind under which postLogin reports the
 * outcome. The e-mail variant carries no attribution.
 */
export type LoginRequest =
  | { email: string; password: string; login_type: 'standard' }
  | (Attribution &
      (
        | { token: string; userID: string; login_type: 'facebook' }
        | { id_token: string; google_id: string; login_type: 'google' }
        | {
            identity_token: string;
            auth_token: string;
            user_identifier: string;
            email?: string;
            first_name: string;
            last_name: string;
            login_type: 'apple';
          }
      ));

type TokenType = (typeof SSOLoginTokenType)[keyof typeof SSOLoginTokenType];
type SsoUpgrade = { userStatus: string; email: string; password: string; userInfo: object };
/** Either the player's data at the sign-on service, or already the session of the linked account. */
type SsoLinkStart = {
  playerId?: string;
  sessionId?: string;
  restartToken?: string;
  email?: string;
  casinoId?: string;
  ssoAccessToken?: string;
  ssoRefreshToken?: string;
};
type LinkedSession = { playerId: string; sessionId: string; restartToken: string };
type SsoLink = { email: string; ssoRefreshToken: string; casinoId: string; ssoAccessToken: string };

type Pending = Promise<{ data: Login }>;

/** Awaits the login reply, then signs the player in or reports the failure. The caller gets the same reply. */
const finishSignIn = async (reply: Pending, kind: AuthType, onFailure?: (failure: QueryFailure) => void) => {
  let login: Login;
  try {
    login = (await reply).data;
  } catch (failure) {
    handleAuthenticationErrorEvents(failure, kind);
    // RTK Query rejects queryFulfilled with an object that wraps the base query's error. Nothing
    // is thrown on, as the caller finds the same failure in the result of its own request.
    onFailure?.((failure as { error: QueryFailure }).error);
    return;
  }
  // Outside the try, so that an exception thrown in here is not reported as a failed login.
  handleLoginSuccess(login, kind);
};

/**
 * keepUnusedDataFor concerns the two build.query endpoints: a result that nobody uses any longer
 * is dropped after 10 seconds. Mutations are not cached by argument.
 */
export const loginApi = createApi({
  reducerPath: 'loginQuery',
  baseQuery: httpBaseQuery,
  keepUnusedDataFor: 10,
  endpoints: (build) => ({
    postLogin: build.mutation<Login, LoginRequest>({
      query: (request) => ({
        ...signInRequest(Endpoints.LOGIN, request),
        // A truthy success is not enough: { success: true } without data has no session to go on
        // with. This endpoint nests the login under data, where transformResponse reads it too.
        accept: (reply) => {
          const { success, data } = reply as { success?: unknown; data?: unknown };
          return Boolean(success) && hasSession(data);
        },
      }),
      transformResponse: ({ data }: { data: unknown }) => toLogin(data),
      onQueryStarted: ({ login_type }, { queryFulfilled }) => finishSignIn(queryFulfilled, login_type),
    }),

    postSSOLogin: build.mutation<Login, { tokenValue: string; tokenType: TokenType }>({
      query: (token) => ({
        ...signInRequest(Endpoints.SSO_LOGIN, token),
        // Here the session lies beside success at the top level, so the whole reply goes to
        // hasSession and toLogin.
        accept: (reply) => Boolean((reply as ServerResponse).success) && hasSession(reply),
      }),
      transformResponse: toLogin,
      // A refused token leads to the start screen with the refusal. The other two logins pass no
      // such handler.
      onQueryStarted: (_token, { queryFulfilled }) =>
        finishSignIn(queryFulfilled, AUTH_TYPES.MEMBER, goToStartWithRefusal),
    }),

    postGuestLogin: build.mutation<Login, Attribution>({
      query: (attribution) => ({
        ...signInRequest(Endpoints.GUEST_LOGIN, attribution),
        accept: (reply) => isAccepted(reply) && hasSession(reply),
      }),
      transformResponse: toLogin,
      async onQueryStarted(_attribution, { queryFulfilled }) {
        // Chained in front of finishSignIn, so the registration is recorded before the player is
        // signed in. A failed reply skips this step and reaches the catch in finishSignIn
        // unchanged.
        const reply = queryFulfilled.then((answer) => {
          MetricsFacade.sendEvent(EVENT_TYPES.REGISTRATION_COMPLETE, { type: AUTH_TYPES.GUEST });
          // Has to be returned, since finishSignIn reads data from it.
          return answer;
        });
        await finishSignIn(reply, AUTH_TYPES.GUEST);
      },
    }),

    /** True when somebody has an account with this address. The reply is the answer itself, or has it in slot 0. */
    postCheckIfEmailExists: build.mutation<boolean, string>({
      query: (email) => signInRequest(Endpoints.CHECK_IF_EMAIL_EXISTS, { email }),
      // A bare true gives true. A reply with false in slot 0 gives false, whereas Boolean of the
      // reply object itself would be true for any address.
      transformResponse: (reply) => Boolean(isReply(reply) ? reply[ServerResponseKeys.CALL_RESPONSE] : reply),
    }),

    postSsoUpgrade: build.mutation<ServerResponse, SsoUpgrade>({
      // Flattens userInfo into the body. The account fields are spread last, so email, password
      // and userStatus win over fields of the same name in userInfo.
      query: ({ userInfo, ...account }) => ({
        ...signInRequest(Endpoints.SSO_UPGRADE, { ...userInfo, ...account }),
        accept: isAccepted,
      }),
    }),

    postSsoInitLinkLoyaltyCard: build.query<SsoLinkStart, string>({
      // Built as a query, so the result is cached by code: asking again with the same code while
      // the entry lives can return the earlier answer without a new request.
      query: (code) => ({
        ...signInRequest(Endpoints.SSO_INIT_LINK_LOYALTY_CARD, {
          tokenType: SSOLoginTokenType.AUTH_CODE,
          tokenValue: code,
        }),
        accept: isAccepted,
      }),
      transformResponse: (reply: ServerResponse) => reply[ServerResponseKeys.CALL_RESPONSE] as SsoLinkStart,
    }),

    postSsoLinkLoyaltyCard: build.mutation<LinkedSession, SsoLink>({
      query: ({ email, ssoRefreshToken, casinoId, ssoAccessToken }) => ({
        ...signInRequest(Endpoints.SSO_LINK_LOYALTY_CARD, { email, ssoRefreshToken, casinoId, ssoAccessToken }),
        accept: isAccepted,
      }),
      // The cast checks nothing at run time; accept has looked at the reply, not at these fields.
      transformResponse: (reply: ServerResponse) => reply[ServerResponseKeys.CALL_RESPONSE] as LinkedSession,
    }),

    getWebTrackingUrlData: build.query<unknown, string | number>({
      // The id is appended directly to the URL. Encoding keeps it in one piece: a/b becomes a%2Fb
      // and adds no path segment.
      query: (affiliateId) => ({ url: Endpoints.TRACKING_URL + encodeURIComponent(affiliateId) }),
    }),
  }),
});

export const { postLogin, postSSOLogin, postGuestLogin } = loginApi.endpoints;
