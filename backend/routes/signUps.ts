/*
 * Creates accounts from the app's own forms and tells whether an e-mail address is taken. Both
 * ways of signing up first refuse a blocked country, so no account is made for one, and then share
 * the same sign-up step.
 */
import { Endpoints } from '#/shared/endpoints';
import { emailKey } from '../accounts';
import type { Router } from '../router';
import { refuseBlockedCountry } from '../letIn';
import { signUp } from '../signUp';

const WELCOME = 'Your account is ready. Welcome!';

export const signUpRoutes = ({ anyone, backend }: Router) => {
  /** The whole reply is true or false. */
  anyone.post(
    Endpoints.CHECK_IF_EMAIL_EXISTS,
    ({ fields }) => backend.accounts.playerOf(emailKey(fields.email ?? '')) !== undefined,
  );

  anyone.post(Endpoints.CREATE_USER, ({ fields }) => {
    refuseBlockedCountry(backend);
    signUp(backend, fields);
    return { success: true, msg: WELCOME };
  });

  // Unlike the plain sign-up, this one also returns a "sign on" ticket, the kind that the sign-on
  // exchange accepts.
  anyone.post(Endpoints.SSO_SIGNUP, ({ fields }) => {
    refuseBlockedCountry(backend);
    const playerId = signUp(backend, fields);
    return { success: true, msg: WELCOME, ssoRefreshToken: backend.tickets.issue('sign on', playerId) };
  });
};
