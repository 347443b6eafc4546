import { EVENT_TYPES } from '../../../services/analytics/eventTypes';
import { MetricsFacade } from '../../../services/analytics/metricsFacade';
import { activatePromocode, dismissInvalidPromocode, type PendingMessage } from '../../../state/pendingMessages';
import { store } from '../../../state/store';

export const PROMO_BOOST_DIALOG_TYPE = { SUCCESS: 'success', ERROR: 'error' } as const;

export type PromoDialog = { type: 'success' | 'error'; message: string };
type Promo = { code?: string; isApplied: boolean; showPromoBoost: boolean; dialog?: PromoDialog };

/** What the shop shows for the server's answer to a promo code. A repeated code boosts, but is not celebrated again. */
export const decidePromo = (
  { promo_applied: answer, message }: { promo_applied?: string; message?: string },
  link: PendingMessage | undefined,
  lastPromoCode: string | null,
): Promo => {
  const { code, active = false } = link ?? {};
  const isApplied = answer === 'yes';
  const isNews = isApplied ? !active : answer === 'no';
  const isRepeat = Boolean(code) && code === lastPromoCode;
  const type = isApplied && !isRepeat ? PROMO_BOOST_DIALOG_TYPE.SUCCESS : PROMO_BOOST_DIALOG_TYPE.ERROR;
  const dialog = isNews && message ? { type, message } : undefined;
  return { code, isApplied, dialog, showPromoBoost: isApplied && (active || dialog !== undefined) };
};

/** Once the player has been told, the link is either in force or gone. */
export const checkToRedeemPromoLink = ({ code, isApplied, dialog }: Promo) => {
  if (code) MetricsFacade.sendEvent(EVENT_TYPES.PROMOLINK_CLICKED, { code });
  if (dialog) store.dispatch(isApplied ? activatePromocode() : dismissInvalidPromocode());
};
