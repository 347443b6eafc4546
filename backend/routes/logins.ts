/*
 * Signs a player in by password or by a service's token, and creates the player on the first visit
 * with a service. Both ways look up a key in the accounts and end in letIn. Refusals are turned
 * into an ordinary reply with success false.
 */
import { Endpoints } from '#/shared/endpoints';
import { emailKey } from '../accounts';
import type { Call, Router } from '../router';
import { countInvitedFriend } from '../inviteLinks';
import { letIn, refuseBlockedCountry } from '../letIn';
import { Refusal } from '../refusal';
import { idsOf, readServiceToken, type Service } from '../testUsers';

type Fields = Call['fields'];

/**
 * With both names missing this is an empty string, which makes the caller fall back on the name
 * from the token.
 */
const nameOf = ({ first_name: first = '', last_name: last = '' }: Fields) => `${first} ${last}`.trim();

/** Sign-in by e-mail address, or with Facebook, Google or Apple. */
export const loginRoutes = ({ anyone, backend }: Router) => {
  const { accounts, players } = backend;

  const byEmail = ({ email = '', password = '' }: Fields) => {
    const key = emailKey(email);
    if (!accounts.hasPassword(key, password)) throw new Refusal('This e-mail address and password do not match.');
    return letIn(backend, accounts.playerOf(key)!);
  };
  const byService = (service: Service, fields: Fields) => {
    const token = { facebook: fields.token, google: fields.id_token, apple: fields.identity_token }[service];
    const { key, name, email, status } = readServiceToken(backend, service, token);
    const known = accounts.playerOf(key);
    // A returning player leaves here, so the steps below run only once for each service account:
    // no second player is made and no friend is counted twice.
    if (known) return letIn(backend, known);
    const { id } = players.add({
      status,
      name: nameOf(fields) || name,
      email: fields.email ?? email,
      acceptedTerms: backend.settings.terms.version,
      ...idsOf(service, name),
    });
    // The key can be linked only now, because the player's id comes from players.add.
    accounts.add(key, id);
    countInvitedFriend(backend, fields);
    return letIn(backend, id, true);
  };

  anyone.post(Endpoints.LOGIN, ({ fields }) => {
    try {
      // The country check is inside the try, so its refusal reaches the app in the same form as a
      // wrong password.
      refuseBlockedCountry(backend);
      const { login_type: kind } = fields;
      // Any other login type, or none, is treated as a login by e-mail.
      const isService = kind === 'facebook' || kind === 'google' || kind === 'apple';
      return { success: true, data: isService ? byService(kind, fields) : byEmail(fields) };
    } catch (error) {
      // Only refusals are meant for the player; other errors go on to the server's own handling.
      if (!(error instanceof Refusal)) throw error;
      return { success: false, data: { message: error.message, ...error.details } };
    }
  });
};
