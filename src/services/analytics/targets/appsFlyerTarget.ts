/*
 * Translates app events into AppsFlyer's event names and fields. `Logger.sendEvent` finds the
 * method by the event's type and skips types that have none here, so each key must equal its type
 * exactly.
 */
import { attribution } from '#/platform/attribution';
import { pick, type LoggerTarget } from './loggerTarget';
import { withUser } from './withUser';

const REGISTRATION_METHODS = new Map<unknown, string>([
  ['email', 'signUp'],
  ['guest', 'guest'],
  ['facebook', 'facebook'],
]);

export const AppsFlyerTarget: LoggerTarget = {
  REGISTRATION_COMPLETE({ type }) {
    const method = REGISTRATION_METHODS.get(type);
    // 'email' is reported as 'signUp', while a type outside the map, such as 'google', sends no
    // event.
    if (method) attribution.logEvent('af_complete_registration', { af_registration_method: method });
  },
  // The currency is fixed, so `amount` is taken to be in US dollars.
  PURCHASE_COMPLETE: ({ amount }) => attribution.logEvent('af_purchase', { af_revenue: amount, af_currency: 'USD' }),
  LEVEL_UP: ({ level_after }) => attribution.logEvent('af_level_achieved', { af_level: level_after }),
  TUTORIAL_COMPLETE: ({ completed }) => attribution.logEvent('af_tutorial_completion', { af_success: completed }),
  TUTORIAL_SKIPPED: ({ skipped }) => attribution.logEvent('af_tutorial_skipped', { af_skipped: skipped }),
  LOGIN_COMPLETE: withUser(attribution.setCustomerUserId),
  SUCCESFUL_LOGIN: ({ success }) => attribution.logEvent('af_login', { af_success: success }),
  // Only the two camel-case fields are renamed; the others keep their names.
  GAMES_OPENED_AMOUNT: (payload) =>
    attribution.logEvent('games_opened_amount', {
      ...pick(payload, 'level', 'balance', 'tier'),
      game_id: payload.gameId,
      games_opened_amount: payload.gamesOpenedAmount,
    }),
  // The bonus type is a constant, since this event covers the daily wheel alone.
  DAILY_WHEEL_CLAIMED: (payload) =>
    attribution.logEvent('bonus_claimed', {
      bonus_type: 'Daily Wheel',
      ...pick(payload, 'coins', 'streak_coins', 'streak_loyalty_points', 'balance_before', 'loyalty_points_before'),
      ...pick(payload, 'loyalty_points', 'login_streak', 'skipped', 'tier_bonus', 'user_level'),
    }),
};
