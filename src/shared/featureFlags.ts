/*
 * Names the feature flags, types their values and supplies the defaults. The time limits and reply
 * checks are not written here but collected by `defaultsOf` from the endpoint table, so a change
 * to an endpoint's options changes these defaults as well.
 */
import { defaultsOf, type PerMethod, type SchemaCheck } from './endpoints';

/**
 * The values are the keys under which flags are stored, and they need not resemble the names:
 * FE_EVENTS is `fe_sweepstakes`. A flag added here joins FLAG_VALUES by itself, but gets a default
 * only if one is entered below; FE_CACHE_MAX_AGE, for one, has none.
 */
export const FeatureFlagKeys = {
  FE_ACCOUNT_DELETION: 'fe_account_deletion',
  FE_ODR_GAMES: 'fe_odr_games',
  FE_SNEAK_PEEK: 'fe_sneak_peek',
  FE_JSONSCHEMA_VALIDATION: 'fe_jsonschema_validation',
  FE_MISSYOU_NOTIFICATION: 'fe_missyou_notification',
  FE_PROGRESSIVE_JACKPOTS: 'fe_progressive_jackpots',
  FE_MISSIONS: 'fe_missions',
  FE_LINK_GUEST_LOGIN: 'fe_link_guest_login',
  FE_ANIMATION: 'fe_animation',
  FE_EVENTS: 'fe_sweepstakes',
  FE_REWARD_CENTER: 'fe_reward_center',
  FE_TIMEOUTS: 'fe_timeouts',
  FE_SOCIAL: 'fe_social',
  FE_FIREBASE_PERFORMANCE: 'fe_firebase_performance',
  FE_MISSIONS_ICON_ANIMATION: 'fe_missions_icon_animation',
  FE_CACHE_MAX_AGE: 'fe_cache_max_age',
  FE_TIER_INFO_TOOLTIP: 'fe_tier_info_tooltip',
  FE_CREDIT_CARD_TYPE: 'fe_credit_card_type',
} as const;

/** The flags that the remote configuration can set. */
export const FLAG_VALUES = Object.values(FeatureFlagKeys);

/** Never set remotely: whether a game provider's balance may set the coins. */
export const FE_PROVIDER_SYNC_COINS = 'fe_provider_sync_coins';

/**
 * By path, then by method: the default time limits hold `{ GET: 7000 }` under `/v2/initgame/`, and
 * nothing for a POST there.
 */
type EndpointTable<Value> = { [path: string]: PerMethod<Value> };

export type FeatureFlags = {
  /**
   * Any other flag can be read too, but as `unknown`, so its shape must be checked before use.
   */
  [key: string]: unknown;
  fe_missyou_notification?: { enabled: boolean; title?: string; body?: string; inactivityHours?: number };
  fe_jsonschema_validation?: EndpointTable<SchemaCheck>;
  /** Milliseconds. */
  fe_timeouts?: EndpointTable<number>;
  /** Milliseconds. */
  fe_cache_max_age?: EndpointTable<number>;
  /**
   * The keys are strings at run time: the defaults' 0 and 1 are found under '0' and '1'.
   */
  fe_credit_card_type?: Record<string, { value: string; label: string }>;
};

/** The flags in effect until the player's own have loaded. */
export const FLAG_DEFAULT_VALUES: FeatureFlags = {
  [FeatureFlagKeys.FE_ACCOUNT_DELETION]: { enabled: true },
  [FeatureFlagKeys.FE_JSONSCHEMA_VALIDATION]: defaultsOf('checks'),
  [FeatureFlagKeys.FE_MISSYOU_NOTIFICATION]: {
    enabled: false,
    title: '💕We miss you!',
    body: 'SPIN 🎰 back in and PLAY your favorite game!',
    inactivityHours: 72,
  },
  [FeatureFlagKeys.FE_MISSIONS]: { enabled: false },
  [FeatureFlagKeys.FE_ANIMATION]: { enabled: false },
  [FeatureFlagKeys.FE_EVENTS]: { enabled: false },
  [FeatureFlagKeys.FE_REWARD_CENTER]: { enabled: false },
  [FeatureFlagKeys.FE_TIMEOUTS]: defaultsOf('timeouts'),
  [FeatureFlagKeys.FE_SOCIAL]: { enabled: false },
  [FeatureFlagKeys.FE_FIREBASE_PERFORMANCE]: { enabled: false },
  [FeatureFlagKeys.FE_MISSIONS_ICON_ANIMATION]: { enabled: false },
  [FeatureFlagKeys.FE_TIER_INFO_TOOLTIP]: { enabled: false },
  [FeatureFlagKeys.FE_CREDIT_CARD_TYPE]: {
    0: { value: 'visa', label: 'VISA' },
    1: { value: 'mastercard', label: 'MasterCard' },
  },
  [FE_PROVIDER_SYNC_COINS]: { enabled: false },
};
