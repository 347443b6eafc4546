import { casinoIdStatus } from '#/shared/constants';
import type { Backend } from './backend';
import { Refusal } from './refusal';

const STATUS = {
  facebook: casinoIdStatus.FACEBOOK,
  google: casinoIdStatus.GOOGLE,
  apple: casinoIdStatus.APPLE,
} as const;

export type Service = keyof typeof STATUS;

/**
 * Verifies a social sign-in token. This server cannot call Facebook, Google or Apple: it accepts only the browser
 * build's test users, and only in development.
 */
export const readServiceToken = ({ hasTestUsers }: Backend, service: Service, token = '') => {
  const name = new RegExp(`^test-user:${service}:(\\w+)$`).exec(token)?.[1];
  if (!hasTestUsers || !name) throw new Refusal('This server does not know you there. Please sign in another way.');
  return { key: `${service}:${name}`, name, email: `${name.toLowerCase()}@test.example`, status: STATUS[service] };
};

/** The service's id field for a player's record. */
export const idsOf = (service: Service, name: string) => ({
  ...(service === 'facebook' && { facebookId: name }),
  ...(service === 'google' && { googleId: name }),
});
