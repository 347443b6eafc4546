/*
 * Builds the analytics payload for a completed login from three sources: the start data record,
 * the server's reply and the current store. The balances come from the reply, the player id and
 * session token from the store, and most of the rest from the record. Nothing is sent from here.
 * The one state kept between calls is the pair of token and random id, which gives payloads of the
 * same session the same id.
 */
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { type ServerResponse, ServerResponseCurrencyKeys, ServerResponseKeys } from '#/services/http/responseKeys';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { LocalNotifications } from '#/services/notifications/localNotifications';
import { BOOLEANS, casinoIdStatus } from '#/shared/constants';
import { QueryParams } from '#/shared/queryParams';
import { store } from '#/state/store';
import type { InitAppRecord } from './initAppRecord';

/** Query parameters that are credentials or personal data. */
const SECRET_PARAMS = new Set<string>([
  QueryParams.PARAM_RECOVER_PASS_TOKEN,
  QueryParams.PARAM_RECOVER_PASS_ID,
  QueryParams.PARAM_WEB_PURCHASE_TOKEN_ID,
  QueryParams.PARAM_OTP_CARD_NUMBER,
  QueryParams.PARAM_OTP_DOB,
  QueryParams.PARAM_OTP_TRANSACTION_ID,
  QueryParams.PARAM_OTP_USER_ID,
  'code',
  'sso_token',
]);

/**
 * Keys are matched exactly. The result is null when the proxy has no parameters, but an empty
 * object when every parameter was filtered out.
 */
const readParams = () => {
  const params = queryParamProxy.getAllParams();
  return params ? Object.fromEntries(Object.entries(params).filter(([key]) => !SECRET_PARAMS.has(key))) : null;
};

/**
 * Lives as long as the module. It starts with two empty strings, so without a token the id stays
 * empty.
 */
let session = { token: '', id: '' };

/** A random id per session, so that analytics never see the token. */
const sessionId = () => {
  const { token } = store.getState().token;
  // The same token keeps its id, and a changed token gets a new one.
  if (token !== session.token) session = { token, id: MetricsFacade.generateUUID() };
  return session.id;
};

/**
 * Google wins over Facebook when both are linked, and either wins over the guest status. Anyone
 * else gets undefined.
 */
const loginMethodOf = ({ CASINO_ID_STATUS, SETTINGS }: InitAppRecord) => {
  if (SETTINGS?.googleId) return 'google';
  if (SETTINGS?.facebookId) return 'facebook';
  return CASINO_ID_STATUS === casinoIdStatus.GUEST ? 'guest' : undefined;
};

/** The payload of the analytics event for a completed login. */
export const loginCompleteEvent = (record: InitAppRecord, reply: ServerResponse) => {
  const { XP, SETTINGS, CURRENT_MEMBER_LEVEL, CASINO_ID_STATUS } = record;
  // The reply must contain balances: without them, reading the coins below would throw.
  const balances = reply[ServerResponseKeys.CURRENCY_BALANCES] as Record<number, unknown>;
  const loginMethod = loginMethodOf(record);
  // Without stored login data a guest is reported as type "guest" with an empty e-mail address,
  // and a player whose method is undefined gets an empty type.
  const { type, email } = MetricsFacade.loginData ?? { type: loginMethod ?? '', email: '' };
  return {
    curr_xp: XP.CURRENT_XP || 0,
    tier_id: CURRENT_MEMBER_LEVEL || 0,
    balance_before: balances[ServerResponseCurrencyKeys.COINS],
    loyalty_points_before: balances[ServerResponseCurrencyKeys.LOYALTY],
    is_member_linked: SETTINGS?.linkedCasinoId === BOOLEANS.YES ? 1 : 0,
    is_notification_on: LocalNotifications.notificationsEnabled ? 1 : 0,
    verification_status: CASINO_ID_STATUS,
    email,
    login_type: type,
    fb_id: SETTINGS?.facebookId || null,
    google_id: SETTINGS?.googleId || null,
    userID: store.getState().playerInfo.playerId,
    diveItems: { loginMethod, userXP: XP.CURRENT_XP, userLevel: XP.LEVEL_META.currentLevel, sessionId: sessionId() },
    queryParams: readParams(),
  };
};
