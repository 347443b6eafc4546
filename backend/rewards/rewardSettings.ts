import { edition } from '../../config/edition';
import { CATEGORIES, OFFERS } from './catalogue';

export const newRewardSettings = () => ({
  categories: CATEGORIES,
  offers: OFFERS,
  /** The tabs of the profile. */
  showProfile: true,
  showHistory: true,
  showPoints: true,
  /** How long a one-time password confirms the player; with 0 none is asked for. */
  oneTimePasswordHours: 0,
  /** Only verified players may redeem rewards that are used outside the app. */
  requiresIdentity: edition === 'plix',
});
