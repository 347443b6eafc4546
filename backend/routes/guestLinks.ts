/*
 * Turns a guest into a player with a login, either by e-mail and password or through one of three
 * services. Each route first makes sure that the account has no login yet, then checks the new
 * one, adds its key to the accounts and copies the details onto the same player object. All checks
 * come before the first change, so a refusal leaves accounts and player as they were.
 */
import { casinoIdStatus } from '#/shared/constants';
import { Endpoints } from '#/shared/endpoints';
import { isVerified } from '#/shared/identityRule';
import { emailKey } from '../accounts';
import type { Router, PlayerCall } from '../router';
import { newMemberId, type Player } from '../player';
import { profileOf } from '../profile';
import { Refusal } from '../refusal';
import { checkNewAccount } from '../signUp';
import { idsOf, readServiceToken, type Service } from '../testUsers';

/** A guest who has linked a card stays verified. */
const statusAfter = (player: Player, status: string) => (isVerified(player.status) ? player.status : status);

/** Links a guest account to a login. The player keeps their id, coins and session. */
export const guestLinkRoutes = ({ signedIn, backend }: Router) => {
  const { accounts } = backend;
  const needGuest = ({ id }: Player) => {
    if (accounts.keysOf(id).length > 0) throw new Refusal('This account is linked already.');
  };

  signedIn.post(Endpoints.LINK_GUEST_ACCOUNT_EMAIL, ({ player, fields: { email = '', password = '' } }) => {
    needGuest(player);
    checkNewAccount(backend, email, password);
    accounts.add(emailKey(email), player.id, password);
    Object.assign(player, {
      email: email.trim(),
      status: statusAfter(player, casinoIdStatus.UNVERIFIED),
      memberId: newMemberId(),
    });
    return profileOf(player);
  });

  // Here token is the name of the form field that holds the service's token, as it differs between
  // the services.
  const link =
    (service: Service, token: string) =>
    ({ player, fields }: PlayerCall) => {
      needGuest(player);
      const { key, name, email, status } = readServiceToken(backend, service, fields[token]);
      // One key leads to one player, so a service account in use cannot be attached to a second.
      if (accounts.playerOf(key)) throw new Refusal(`Somebody plays with this ${service} account already.`);
      accounts.add(key, player.id);
      // A name that the player already has wins over the service's, while the e-mail address is
      // replaced.
      Object.assign(player, {
        email,
        status: statusAfter(player, status),
        name: player.name || name,
        ...idsOf(service, name),
      });
      return profileOf(player);
    };
  signedIn.post(Endpoints.LINK_GUEST_ACCOUNT_FACEBOOK, link('facebook', 'auth_token'));
  signedIn.post(Endpoints.LINK_GUEST_ACCOUNT_GOOGLE, link('google', 'credential'));
  signedIn.post(Endpoints.LINK_GUEST_ACCOUNT_APPLE, link('apple', 'identity_token'));
};
