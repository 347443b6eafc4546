import { casinoIdStatus } from '../src/shared/constants';
import { Validators } from '../src/shared/validators';
import { emailKey } from './accounts';
import type { Backend } from './backend';
import type { Call } from './doors';
import { countInvitedFriend } from './inviteLinks';
import { newMemberId } from './player';
import { Refusal } from './refusal';

const SHORTEST_PASSWORD = 6;

export const checkPassword = (password: string) => {
  if (password.length < SHORTEST_PASSWORD) throw new Refusal('Your password must be at least 6 characters long.');
};

/** Before an address and a password become an account. */
export const checkNewAccount = ({ accounts }: Backend, email: string, password: string) => {
  if (!Validators.EMAIL(email)) throw new Refusal('Email is not valid');
  checkPassword(password);
  if (accounts.playerOf(emailKey(email))) throw new Refusal('Email already exists.');
};

/** Makes a member of somebody new, and gives the player's id. */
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
  backend.accounts.add(emailKey(email), id, password);
  countInvitedFriend(backend, fields);
  return id;
};
