import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { activatePromocode, dismissInvalidPromocode, type PendingMessage } from '#/state/pendingMessages';
import { store } from '#/state/store';

export const PROMO_BOOST_DIALOG_TYPE = { SUCCESS: 'success', ERROR: 'error' } as const;

export type PromoDialog = { type: 'success' | 'error'; message: string };
type Promo = { code?: string; isApplied: boolean; isSpent: boolean; showPromoBoost: boolean; dialog?: PromoDialog };

/** What the shop shows for the server's answer to a promo code. A repeated code still boosts, but gets the error dialog. */
export const decidePromo = (
  { promo_applied: answer, message }: { promo_applied?: string; message?: string },
  link: PendingMessage | undefined,
  lastPromoCode: string | null,
): Promo => {
  const { code, active = false, wasUsed = false } = link ?? {};
  const isApplied = answer === 'yes';
  // The player's own purchase has used the code up: that is no reason for an error dialog.
  const isSpent = wasUsed && answer === 'no';
  const needsDialog = isApplied ? !active : answer === 'no' && !isSpent;
  const isRepeat = Boolean(code) && code === lastPromoCode;
  const type = isApplied && !isRepeat ? PROMO_BOOST_DIALOG_TYPE.SUCCESS : PROMO_BOOST_DIALOG_TYPE.ERROR;
  const dialog = needsDialog && message ? { type, message } : undefined;
  return { code, isApplied, isSpent, dialog, showPromoBoost: isApplied && (active || dialog !== undefined) };
};

/** Activates an accepted promo link and removes a refused one. Without a dialog an unused link stays pending. */
export const checkToRedeemPromoLink = ({ code, isApplied, isSpent, dialog }: Promo) => {
  if (code) MetricsFacade.sendEvent(EVENT_TYPES.PROMOLINK_CLICKED, { code });
  if (dialog || isSpent) store.dispatch(isApplied ? activatePromocode() : dismissInvalidPromocode());
};
