import type { CoinRowItem } from './loadShop';

const whole = (percentage: unknown) => parseInt(String(percentage).replaceAll(',', ''), 10) || 0;

/** A coin row's amount and its second line: the extra percent, or the amount before the sale. */
export const rowOffer = (
  item: CoinRowItem,
  showPromoBoost: boolean,
): { amount: string; extra?: number; was?: string } => {
  const promo = whole(item.PROMO_BOOST_PERCENTAGE);
  if (item.IS_SALE && showPromoBoost)
    return { amount: item.AMOUNT_INCLUDING_SALE_AND_PROMO, extra: promo + whole(item.SALE_PERCENTAGE) };
  if (item.IS_SALE) return { amount: item.AMOUNT, was: item.ORIGINAL_AMOUNT };
  if (showPromoBoost) return { amount: item.PROMO_BOOSTED_VALUE, extra: promo };
  const extra = whole(item.PERCENT_BOOST);
  return { amount: item.AMOUNT, ...(extra > 0 && { extra }) };
};
