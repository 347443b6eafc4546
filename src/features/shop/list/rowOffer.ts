import type { CoinPackage } from '#/shared/product';

/** A coin row's amount and its second line: the extra percent, or the amount before the sale. */
export const rowOffer = (
  { isOnSale, extraPercent, salePercent, promoPercent, ...item }: CoinPackage,
  showPromoBoost: boolean,
): { coins: number; extra?: number; was?: number } => {
  if (isOnSale && showPromoBoost) return { coins: item.coinsWithSaleAndPromo, extra: promoPercent + salePercent };
  if (isOnSale) return { coins: item.coins, was: item.coinsBeforeSale };
  if (showPromoBoost) return { coins: item.coinsWithPromo, extra: promoPercent };
  return { coins: item.coins, ...(extraPercent > 0 && { extra: extraPercent }) };
};
