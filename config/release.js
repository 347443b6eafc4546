/** What an operator must supply before the app goes to a store. */
const fs = require('node:fs');
const { firebaseFiles } = require('./firebase');

const PLACEHOLDER = /^(none|0+|1)$|\bexample\b|\.none$|^http:|\b(127\.0\.0\.1|localhost)\b/;

const ALWAYS =
  `API_ROOT CDN_ROOT HELP_LINK ZENDESK_URL ADDRESS_LOOKUP_ROOT EXPERIAN_ENVIRONMENT_KEY NETENT_INCLUSION_SCRIPT
  PRODUCT_BUNDLE_IDENTIFIER LINKS_HOST APP_ID DEV_KEY DSDK_API_URL DSDK_SV_URL DSDK_APP_TOKEN FACEBOOK_APP_ID
  FACEBOOK_CLIENT_TOKEN TRACKING_DOMAINS APP_STORE_LOCATION GOOGLE_PLAY_STORE_LOCATION`.split(/\s+/);

/** Reads the preferences of the app that this one replaces on Android. Without it its players would be signed out. */
const OLDER_PREFERENCES = './modules/older-preferences/expo-module.config.json';

/**
 * Names of the keys and files that are missing or still placeholders.
 * @param {Record<string, string | undefined>} settings
 * @returns {string[]}
 */
const missingForRelease = (settings) => {
  const keys = [...ALWAYS, ...(settings.GOOGLE_LOGIN === 'true' ? ['GOOGLE_CLIENT_ID'] : [])];
  const files = Object.values(firebaseFiles(settings.APPLICATION_TARGET));
  const modules = settings.SHARED_PREFERENCES_KEY ? [OLDER_PREFERENCES] : [];
  return [
    ...keys.filter((key) => !settings[key] || PLACEHOLDER.test(settings[key])),
    ...files.filter((file) => !fs.existsSync(file) || /placeholder/i.test(fs.readFileSync(file, 'utf8'))),
    ...modules.filter((file) => !fs.existsSync(file)),
  ];
};

module.exports = { missingForRelease };
