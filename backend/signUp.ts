/*
 * Checks a sign-up form and turns it into a member account with a log-in. The checks come before
 * the first change, so a refused form adds no player. After them the player must be added first,
 * since the log-in is stored with the new player's id.
 */
import { casinoIdStatus } from '#/shared/constants';
import { Validators } from '#/shared/validators';
import { emailKey } from './accounts';
import type { Backend } from './backend';
import type { Call } from './router';
import { countInvitedFriend } from './inviteLinks';
import { newMemberId } from './player';
import { Refusal } from './refusal';

/**
 * The refusal in `checkPassword` spells this number out, so change both together.
 */
const SHORTEST_PASSWORD = 6;

export const checkPassword = (password: string) => {
  if (password.length < SHORTEST_PASSWORD) throw new Refusal('Your password must be at least 6 characters long.');
};

/** Refuses an address that is already a log-in, unless it is `ownerId`'s. */
export const checkEmailIsFree = ({ accounts }: Backend, email: string, ownerId?: string) => {
  // An address without a log-in falls back to `ownerId` and so passes. Without an `ownerId`, an
  // existing log-in is refused.
  if ((accounts.playerOf(emailKey(email)) ?? ownerId) !== ownerId) throw new Refusal('Email already exists.');
};

/** Refuses an address or a password that cannot become an account. */
export const checkNewAccount = (backend: Backend, email: string, password: string, ownerId?: string) => {
  if (!Validators.EMAIL(email)) throw new Refusal('Email is not valid');
  checkPassword(password);
  checkEmailIsFree(backend, email, ownerId);
};

/** Creates a member account and returns the player's id. */
export const signUp = (backend: Backend, fields: Call['fields']) => {
  const { email = '', password = '', firstname = '', lastname = '', emailOptIn } = fields;
  checkNewAccount(backend, email, password);
  const { id } = backend.players.add({
    email: email.trim(),
    name: `${firstname} ${lastname}`.trim(),
    emailOptIn: emailOptIn === 'yes',
    status: casinoIdStatus.UNVERIFIED,
    memberId: newMemberId(),
    acceptedTerms: backend.settings.terms.version,
  });
  // This is the key that `checkEmailIsFree` looks up, so the address counts as taken from here on.
  backend.accounts.add(emailKey(email), id, password);
  countInvitedFriend(backend, fields);
  return id;
};
