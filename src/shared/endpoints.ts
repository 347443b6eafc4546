import { MISSIONS_ACTIONS } from './MissionsConstants';
import { LoginResponseKeys, RestartResponseKeys } from './sessionReplyKeys';

/** Values for requests by GET and by POST. */
export type PerMethod<Value> = { GET?: Value; POST?: Value };
export type SchemaCheck = { enabled: boolean; skip_errors: boolean };

type Options = {
  /** A refusal with status 401 or 403 does not mean that the session has ended. */
  keepsSession?: true;
  /** With this in its path, a request is a payment. */
  paysWith?: string;
  /** A payment that is sent again until it is answered: the balances come with that answer. */
  isResent?: true;
  /** The requests are tracked, and their replies without these fields. */
  trackedWithout?: readonly (string | number)[];
  /** The time limits that `getTimeout` gives unless a feature flag has others, in milliseconds. */
  timeouts?: PerMethod<number>;
  /** Replies that `validateJson` checks unless a feature flag says otherwise. */
  checks?: PerMethod<SchemaCheck>;
};
type Kind = 'read' | 'freshRead' | 'change' | 'payment';
type Endpoint = Options & { path: string; kind: Kind };

const ofKind =
  (kind: Kind) =>
  <Path extends string>(path: Path, options?: Options) => ({ ...options, path, kind });

/** Changes nothing. A GET is answered from the cache for a few seconds; any other method is treated as a change. */
const read = ofKind('read');
/** Changes nothing, and is always sent: for what may just have changed, or a POST. */
const freshRead = ofKind('freshRead');
/** May change something. It is always sent, clears the cache, and is done once if it arrives twice. */
const change = ofKind('change');
/** A change that gives or takes coins, points or a pass. If its reply is lost, the balances are read again. */
const payment = ofKind('payment');

const CHECK: SchemaCheck = { enabled: true, skip_errors: false };

/** Both tokens and the player's e-mail address. */
const secretsOf = ({ AUTH_TOKEN, RETURN_TOKEN, EMAIL }: typeof LoginResponseKeys | typeof RestartResponseKeys) => [
  AUTH_TOKEN,
  RETURN_TOKEN,
  EMAIL,
  'email',
];

const ENDPOINTS = {
  LOGIN: change('/v2/login/', { keepsSession: true, trackedWithout: secretsOf(LoginResponseKeys) }),
  FORGOT_PASSWORD: change('/v2/forgotpassword/'),
  CHECK_IF_EMAIL_EXISTS: read('/v2/checkIfEmailExists/'),
  CREATE_USER: change('/v2/createUser/', { keepsSession: true }),
  GUEST_LOGIN: change('/v2/guestlogin/', { keepsSession: true, trackedWithout: secretsOf(LoginResponseKeys) }),
  GET_GAME_ROOMS: read('/v2/getgamerooms'),
  GET_FAV_GAMES: freshRead('/v2/getfavgames/'),
  PROGRESSIVE_JACKPOTS: read('/games/progressiveJackpots/', { checks: { GET: CHECK } }),
  GET_PLAYER_PROFILE: freshRead('/v2/getplayerprofile/'),
  UPDATE_PLAYER_PROFILE: change('/v2/updatePlayerProfile/'),
  INIT_APP: change('/v2/initapp/'),
  PROPERTIES: read('/v2/initproperty/'),
  UPDATE_APP_EVENT_INFO: read('/v2/getCampaignData/'),
  INIT_GAME: change('/v2/initgame/', { timeouts: { GET: 7000 } }),
  LEVEL_UP: payment('/v2/levelup/'),
  GET_FB_APP_ID: read('/v2/getFbAppId', { checks: { GET: CHECK } }),
  GET_URLS: read('/v2/getUrls', { keepsSession: true }),
  RESTART_SESSION: change('/v2/restartsession/', {
    keepsSession: true,
    trackedWithout: secretsOf(RestartResponseKeys),
  }),
  GET_CURRENCY_PACKAGES: read('/v2/getcurrpkgs/'),
  GET_DYNAMIC_SALE: read('/v2/getdynamicsales/'),
  GET_DAILY_WHEEL_INFO: read('/v2/getDailyWheelBonusData', { checks: { GET: CHECK } }),
  CLAIM_DAILY_BONUS: payment('/v2/claimDailyBonus/'),
  CLAIM_TIMED_BONUS: payment('/v2/claimTimedBonus/'),
  GET_BILLING_PROFILES: read('/v2/getbillingprofiles/'),
  REMOVE_BILLING_PROFILE: change('/v2/removebillingprofile/'),
  REGISTER_REWARD_CARD: payment('/v2/registerloyaltycard'),
  START_WEB_PURCHASE: change('/v2/startwebpurchase/'),
  FINISH_WEB_PURCHASE: payment('/v2/endwebpurchase/'),
  FINISH_MOBILE_PURCHASE: payment('/v2/mobilepurchase/', { isResent: true, trackedWithout: ['email'] }),
  GET_PURCHASE_ADDRESS: read('/v2/getaddressforpurchase/'),
  BILLING_PROFILE_PURCHASE: payment('/v2/purchaseagainstbillingprofile/'),
  GET_ACTIVE_CONSUMABLES: read('/v2/getActiveConsumables/'),
  CLAIM_FREE_CONSUMABLE: payment('/v2/claimFreeConsumable/'),
  CHECK_PROMO_CODE: read('/v2/checkpromocode/'),
  GET_SSO_LINKS: read('/v2/getssolinks/'),
  SSO_SIGNUP: change('/v2/ssosignup/', { keepsSession: true }),
  SSO_LOGIN: change('/v2/ssologin/', { keepsSession: true }),
  SSO_UPGRADE: change('/v2/ssoUpgrade/'),
  // These two can pay the first card's bonus, but are no payments here: the back-end would write their replies, which
  // hold a session, to its files.
  SSO_INIT_LINK_LOYALTY_CARD: change('/v2/ssoinitlinkloyaltycard/'),
  SSO_LINK_LOYALTY_CARD: change('/v2/ssolinkloyaltycard/'),
  LINK_LOYALTY_CARD: payment('/v2/linkLoyaltyCard'),
  DE_DUPE_CHECK: read('/v2/plixInfoCheck/'),
  KYC_CHECK: change('/v2/kyccheck/'),
  KYC_UPLOAD: change('/v2/kycupload/'),
  GET_INBOX_MESSAGES: freshRead('/v2/getinboxmessages/'),
  GET_INBOX_MESSAGE_DETAILS: change('/v2/getinboxmessagedetails/'),
  DELETE_INBOX_MESSAGE: change('/v2/deleteInboxMessage/'),
  COLLECT_MESSAGE_REWARDS: payment('/v2/collectmessagerewards/'),
  GET_LOBBY_ITEMS: read('/v2/getLobbyItems'),
  INIT_REWARDS: read('/v2/initrewards/', { timeouts: { POST: 10_000 } }),
  GET_REWARD_DETAIL: read('/v2/getrewarddetail/'),
  GET_OFFER_HISTORY: read('/v2/getPlayerOffersHistory/'),
  PURCHASE_OFFER: payment('/v2/purchaseoffer/'),
  GET_PLAYER_OFFER_DETAILS: read('/v2/getplayerofferdetails/'),
  SEND_OFFER_EMAIL: change('/v2/sendofferemail/'),
  GET_CASINO_DOLLAR_BALANCE: read('/v2/getCasinoDollarBalance/'),
  PURCHASE_WITH_CASINO_DOLLARS: payment('/v2/purchaseWithCasinoDollars/'),
  ADD_FAVOURITE: change('/v2/addfavgame/'),
  REMOVE_FAVOURITE: change('/v2/removefavgame/'),
  SUBMIT_BONUSABLE_LINK: payment('/v2/submitbonusablelink/'),
  WATCH_AND_EARN_START: change('/v2/watchAndEarnStart/'),
  WATCH_AND_EARN_COMPLETE: payment('/v2/watchAndEarnComplete/'),
  VERSION_CONTROL: read('/v2/getMobileVersionConfigs/', { keepsSession: true }),
  TOGGLE_SOUND: change('/v2/toggleSound/'),
  TOGGLE_MUSIC: change('/v2/toggleMusic/'),
  CHANGE_PASSWORD: change('/v2/changeplayerpassword'),
  RECOVER_PASSWORD_TOKEN_CHECK: read('/v2/checkpasswordtoken'),
  RECOVER_PASSWORD: change('/v2/updatepassword'),
  TRACKING_URL: read('/v2/getaffiliatelandingpage/'),
  COLLECT_WELCOME_BONUS: payment('/v2/collectwelcomebonus/'),
  TERMS_AND_CONDITIONS: read('/v2/getTermsAndConditionsUrl', { checks: { GET: CHECK } }),
  ACCEPT_NEW_TERMS: change('/v2/acceptTerms'),
  DELETE_PLAYER_ACCOUNT: change('/v2/deleteAccount'),
  MISSIONS_PLAYER: read('/missions/player', {
    paysWith: `?action=${MISSIONS_ACTIONS.CLAIM_MISSION_REWARD}`,
    checks: { GET: CHECK, POST: CHECK },
  }),
  ASSETS: read('/assets', { timeouts: { GET: 5000 }, checks: { GET: CHECK } }),
  ONBOARDING: change('/v2/onboardingComplete'),
  GEO_CHECK: read('/v2/geocheck', { keepsSession: true }),
  LINK_GUEST_ACCOUNT_EMAIL: change('/v2/guestlinkemail', { checks: { POST: CHECK } }),
  LINK_GUEST_ACCOUNT_GOOGLE: change('/v2/guestLinkGoogleAccount', { checks: { POST: CHECK } }),
  LINK_GUEST_ACCOUNT_APPLE: change('/v2/guestLinkAppleAccount', { checks: { POST: CHECK } }),
  LINK_GUEST_ACCOUNT_FACEBOOK: change('/v2/guestLinkFacebookAccount', { checks: { POST: CHECK } }),
  SEND_OTP_EMAIL_REQUEST: change('/v2/otpSendEmail'),
  RESEND_OTP_EMAIL_REQUEST: change('/v2/otpResendEmail'),
  AUTHENTICATE_OTP: change('/v2/otpAuthenticate'),
  TEXTS: read('/v2/texts', { keepsSession: true }),
  ACTION_COMMAND_NOTIFICATION: change('/v2/togglenotifications'),
  ACTION_COMMAND_MARKETING_EMAIL: change('/v2/togglemarketingemails'),
  ACTION_COMMAND_TRIGGER: change('triggers/notify'),
  EVENTS_PLAYER: read('/events/player'),
  FRIENDS_INVITE: read('/friends/invites'),
} satisfies Record<string, Endpoint>;

type Paths = { readonly [Name in keyof typeof ENDPOINTS]: (typeof ENDPOINTS)[Name]['path'] };

/** Paths of the back-end's endpoints. */
export const Endpoints = Object.fromEntries(Object.entries(ENDPOINTS).map(([name, { path }]) => [name, path])) as Paths;

/** The longest first, since one path may begin with another. */
const byLength: Endpoint[] = Object.values(ENDPOINTS).sort((one, other) => other.path.length - one.path.length);
const UNLISTED: Endpoint = { path: '', kind: 'read' };

/** What holds for a request, whose path may go on with an id or a query. */
export const requestRules = (method: string, path: string) => {
  const { kind, paysWith, isResent, keepsSession, trackedWithout } =
    byLength.find((endpoint) => path.startsWith(endpoint.path)) ?? UNLISTED;
  const isCached = kind === 'read' && method.toLowerCase() === 'get';
  return {
    isCached,
    /** The server changes nothing, so a later request's balances are at least as new as this one's. */
    onlyReads: isCached || kind === 'freshRead',
    isPayment: kind === 'payment' || (paysWith !== undefined && path.includes(paysWith)),
    isResent,
    keepsSession,
    trackedWithout,
  };
};

/** The endpoints' defaults for a feature flag, by path. */
export const defaultsOf = <Name extends 'timeouts' | 'checks'>(
  name: Name,
): Record<string, NonNullable<Options[Name]>> =>
  Object.fromEntries(byLength.flatMap(({ path, [name]: value }) => (value ? [[path, value]] : [])));
