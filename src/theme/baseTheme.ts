import { account } from './base/account';
import { bonuses } from './base/bonuses';
import { lobbyBars } from './base/lobbyBars';
import { loyaltyCards } from './base/loyaltyCards';
import { rooms } from './base/rooms';
import { shop } from './base/shop';
import { signIn } from './base/signIn';
import { social } from './base/social';

/** One group of styles per component or screen. Editions override only what they change. */
export const baseTheme = {
  ...lobbyBars,
  ...rooms,
  ...shop,
  ...bonuses,
  ...social,
  ...signIn,
  ...loyaltyCards,
  ...account,
};

export type Theme = typeof baseTheme;
