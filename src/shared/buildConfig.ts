/*
 * Merges the edition's build configuration with the values from the page settings into one
 * read-only object. Where both define a key, the page settings win, because they are spread later.
 * `DIVE_ERROR_HANDLING` is set last, and becomes `no` when the edition leaves it out or empty.
 */
import buildConfig from '@edition/buildConfig';
import { pageSettings } from './pageSettings';

/**
 * Keys typed as plain strings. The cast below only asserts that they are present; nothing checks
 * it at run time.
 */
type Always = 'APPLICATION_TARGET' | 'API_ROOT' | 'SSO_ENABLED' | 'DYNAMIC_HIGHLIMIT_POPUP' | 'DIVE_ERROR_HANDLING';

/**
 * Keys that an edition may leave out: they read as `string | undefined`, so each reader must
 * handle a missing value.
 */
type Sometimes =
  | 'LANGUAGE'
  | 'ENVIRONMENT'
  | 'VERSION_MAJOR'
  | 'VERSION_MINOR'
  | 'VERSION_PATCH'
  | 'VERSION_BUILD'
  | 'PRELOAD_ASSETS'
  | 'SSO_CALLBACK_PATH'
  | 'SSO_DEV'
  | 'GOOGLE_LOGIN'
  | 'APPLE_LOGIN'
  | 'FACEBOOK_LOGIN'
  | 'PLAY_AS_GUEST'
  | 'GOOGLE_CLIENT_ID'
  | 'ACCOUNT_EMAIL'
  | 'ACCOUNT_CHANGE_PASSWORD'
  | 'APP_STORE_LOCATION'
  | 'GOOGLE_PLAY_STORE_LOCATION'
  | 'HELP_LINK'
  | 'ZENDESK_URL'
  | 'CDN_ROOT'
  | 'APP_ID'
  | 'DEV_KEY'
  | 'DSDK_APP_TOKEN'
  | 'DSDK_HASH_KEY'
  | 'DSDK_SV_URL'
  | 'DSDK_API_URL'
  | 'DSDK_DOMAIN'
  | 'APPSFLYER_PATH_PREFIX'
  | 'EXPERIAN_ENVIRONMENT_KEY'
  | 'ADDRESS_LOOKUP_ROOT'
  | 'SHOW_PROPERTY_SELECTOR'
  | 'LINKING_CARD_POPUP_ON_HIT_REWARD_CENTER'
  | 'KEYCHAIN_SERVICE_KEY'
  | 'SHARED_PREFERENCES_KEY'
  | 'ENABLE_API_TRACKING'
  | 'APPLICATION_NAME'
  | 'TITLE'
  | 'FACEBOOK_PIXEL_BASE'
  | 'XTREMEPUSH_ID'
  | 'GOOGLE_AD_URL'
  | 'MOBILE_WEB_ONE_LINK'
  | 'SITE_KEY'
  | 'APPLE_STORE_URL'
  | 'ANDROID_STORE_URL'
  | 'PUBLIC_URL'
  | 'DYNAMIC_PROPERTY'
  | 'PRODUCT_BUNDLE_IDENTIFIER'
  | 'LOTTIE_FILES_CDN_ROOT'
  | 'NETENT_INCLUSION_SCRIPT';

/** The build configuration, all strings: hosts, the edition, switches ("true", "yes") and third-party service ids. */
export const BuildConfig = {
  ...buildConfig,
  ...pageSettings.buildConfig,
  DIVE_ERROR_HANDLING: buildConfig.DIVE_ERROR_HANDLING || 'no',
} as Readonly<Record<Always, string> & Partial<Record<Sometimes, string>>>;

/** Prefixes `https://` unless the host already has a scheme. */
export const withScheme = (host: string) => (host.includes('://') ? host : `https://${host}`);
