/*
 * Reports views, registrations, purchases and finished tutorials to Facebook under its standard
 * event names, with amounts in US dollars.
 */
import { facebook } from '#/platform/facebook';
import type { LoggerTarget } from './loggerTarget';

const USD = { fb_currency: 'USD' };

export const FacebookEventTarget: LoggerTarget = {
  VIEW: ({ currentRoute }) => facebook.logEvent('fb_mobile_content_view', { Content: currentRoute, ...USD }),
  REGISTRATION_COMPLETE: ({ type }) =>
    facebook.logEvent('fb_mobile_complete_registration', {
      fb_registration_method: type === 'facebook' ? 'facebook' : 'signUp',
      ...USD,
    }),
  // A price that is not a number is logged as 0: "4.99" gives 4.99, while "abc" or undefined gives
  // NaN and then 0.
  PURCHASE_COMPLETE: ({ price, currencyPackageId, purchaseType }) =>
    facebook.logPurchase(Number(price) || 0, 'USD', {
      fb_content_id: currencyPackageId,
      fb_content_type: purchaseType,
    }),
  TUTORIAL_COMPLETE: () => facebook.logEvent('fb_mobile_tutorial_completion', { fb_success: '1' }),
};
