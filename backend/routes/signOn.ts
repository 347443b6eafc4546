/*
 * Gives the app the addresses of the sign-on page and exchanges the code which that page sends
 * back for a session. The code is a ticket of the kind "sign on", issued by the page after a login
 * and redeemed here. An account that still needs activation gets a link to the activation page
 * instead, which issues a new code when it is done.
 */
import { ERROR_TYPES } from '#/features/accounts/authTypes';
import { SSOLinksResponseKeys } from '#/services/http/responseKeys';
import { Endpoints } from '#/shared/endpoints';
import { buildConfig } from '../../config/edition';
import type { Router } from '../router';
import { letIn, refuseBlockedCountry } from '../letIn';
import { Refusal } from '../refusal';

export const SIGN_ON = '/sign-on';
export const ACTIVATION = `${SIGN_ON}/activate`;

/** The sign-on callback URL, which the app watches for. */
export const callbackOf = (address: string) => `${address}/${buildConfig().SSO_CALLBACK_PATH}`;

/** The single sign-on API: the page's URLs, and the exchange of its code for a session. */
export const signOnRoutes = ({ anyone, backend }: Router) => {
  const { players, tickets } = backend;

  anyone.get(Endpoints.GET_SSO_LINKS, ({ address }) => {
    const back = callbackOf(address);
    // Login, sign-up and linking share one page, and its buttons tell logging in from creating an
    // account.
    const page = `${address}${SIGN_ON}?redirect_uri=${back}`;
    return {
      success: true,
      [SSOLinksResponseKeys.LOGIN_URL]: page,
      [SSOLinksResponseKeys.SIGNUP_URL]: page,
      [SSOLinksResponseKeys.LINK_URL]: page,
      [SSOLinksResponseKeys.LOGIN_REDIRECT_URI]: back,
      [SSOLinksResponseKeys.LINK_REDIRECT_URI]: back,
      [SSOLinksResponseKeys.LOGIN_REDIRECT_AUTH_PARAM]: 'code',
      [SSOLinksResponseKeys.LINK_REDIRECT_AUTH_PARAM]: 'code',
    };
  });

  anyone.post(Endpoints.SSO_LOGIN, ({ fields, address }) => {
    refuseBlockedCountry(backend);
    const id = tickets.use('sign on', fields.tokenValue ?? '');
    if (!id) throw new Refusal('This sign-in is no longer valid. Please start again.');
    if (players.get(id).needsActivation) {
      // The activation ticket names the account, so the page needs no further login.
      const page = `${address}${ACTIVATION}?ticket=${tickets.issue('activate', id)}`;
      // The refusal is sent with status 200, and its extra fields carry the error code and the
      // page to open.
      throw new Refusal('Please activate your account first.', 200, {
        error_code: ERROR_TYPES.NOT_ACTIVATED,
        ssoAccountActivationRedirectionURL: page,
      });
    }
    return { success: true, ...letIn(backend, id) };
  });
};
