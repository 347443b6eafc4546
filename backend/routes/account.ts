import { ServerResponseKeys } from '#/services/http/responseKeys';
import { Endpoints } from '#/shared/endpoints';
import { Validators } from '#/shared/validators';
import { emailKey, isEmailKey } from '../accounts';
import type { Router } from '../router';
import type { Player } from '../player';
import { profileOf } from '../profile';
import { Refusal } from '../refusal';
import { checkPassword } from '../signUp';

/** Routes that read, change and delete the player's own account. */
export const accountRoutes = ({ signedIn, service, backend }: Router) => {
  const { accounts, players, sessions } = backend;

  /** The keys of the e-mail log-ins; none for a player with only social or single sign-on log-ins. */
  const emailLoginsOf = ({ id }: Player) => {
    const keys = accounts.keysOf(id);
    if (keys.length === 0) throw new Refusal('This account has no log-in yet.');
    return keys.filter(isEmailKey);
  };

  const changeEmail = (player: Player, email: string) => {
    const logins = emailLoginsOf(player);
    if (!Validators.EMAIL(email)) throw new Refusal('Email is not valid');
    const owner = accounts.playerOf(emailKey(email));
    if (owner && owner !== player.id) throw new Refusal('Email already exists.');
    const login = logins.find((key) => key === emailKey(player.email)) ?? logins[0];
    // With an address that is the player's already, both log-ins stay.
    if (login && !owner) accounts.handOver(login, emailKey(email), player.id);
    player.email = email.trim();
  };

  signedIn.get(Endpoints.GET_PLAYER_PROFILE, ({ player }) => profileOf(player));

  signedIn.post(Endpoints.UPDATE_PLAYER_PROFILE, ({ player, fields: { email, emailOptIn } }) => {
    if (email !== undefined) changeEmail(player, email);
    if (emailOptIn !== undefined) player.emailOptIn = emailOptIn === 'yes';
    return { success: true };
  });

  signedIn.post(Endpoints.CHANGE_PASSWORD, ({ player, token, fields: { oldPassword = '', newPassword = '' } }) => {
    const logins = emailLoginsOf(player);
    if (logins.length === 0) throw new Refusal('This account logs in without a password.');
    if (!logins.some((login) => accounts.hasPassword(login, oldPassword)))
      throw new Refusal('Your current password is not right.');
    checkPassword(newPassword);
    // Signs out everybody else who used the old password.
    sessions.expireOthers(player.id, token);
    accounts.changePassword(player.id, newPassword);
    return { success: true };
  });

  const toggle = (path: string, name: keyof Player['settings']) =>
    signedIn.get(path, ({ player: { settings } }) => {
      settings[name] = !settings[name];
      return { success: true };
    });
  toggle(Endpoints.TOGGLE_SOUND, 'soundEffects');
  toggle(Endpoints.TOGGLE_MUSIC, 'music');

  // Not `signedIn`, which adds the player's balances to the reply: the player no longer exists.
  service.get(Endpoints.DELETE_PLAYER_ACCOUNT, ({ player: { id } }) => {
    sessions.expire(id, false);
    accounts.removeAllOf(id);
    players.remove(id);
    return { [ServerResponseKeys.CALL_RESPONSE]: { success: true } };
  });

  signedIn.get(Endpoints.GET_CASINO_DOLLAR_BALANCE, ({ player }) => ({ success: true, balance: player.casinoDollars }));

  signedIn.post(Endpoints.KYC_UPLOAD, ({ player, body }) => {
    if (!Buffer.isBuffer(body) || body.length === 0) throw new Refusal('There is no document in this request.');
    // The document itself is not kept.
    player.documentsUploaded += 1;
    return { success: true };
  });
};
