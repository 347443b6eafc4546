import { getText } from './getText';

/** "$4.99", or "EUR 4.99" if the operator's sign ends with a space. `gap` goes behind a sign without one. */
export const formatPrice = (price: string | number | undefined, gap = '') => {
  const sign = getText('CURRENCY_SIGN');
  return `${sign}${sign.endsWith(' ') ? '' : gap}${price}`;
};
