import { getText } from '#/services/texts/getText';
import { TEXT_KEY } from '#/services/texts/textKeys';

/** The title of each settings screen and result view. The keys are the values of the query parameter `ss`. */
const SettingsTitleEnum = {
  customerSupport: TEXT_KEY.CUSTOMER_SUPPORT_TITLE,
  messageSent: TEXT_KEY.MESSAGE_SENT_TITLE,
  messageSentError: TEXT_KEY.MESSAGE_SENT_ERROR_TITLE,
  account: TEXT_KEY.ACCOUNT_TITLE,
  termsAndConditions: TEXT_KEY.TERMS_AND_CONDITIONS_SETTING_TITLE,
  privacyPolicy: TEXT_KEY.PRIVACY_POLICY_TITLE,
  settings: TEXT_KEY.SETTINGS_TITLE,
  changePassword: TEXT_KEY.CHANGE_PASSWORD_TITLE,
  changePasswordSuccess: TEXT_KEY.CHANGE_PASSWORD_SUCCESS_TITLE,
  changePasswordError: TEXT_KEY.CHANGE_PASSWORD_ERROR_TITLE,
  updateEmail: TEXT_KEY.UPDATE_EMAIL_TITLE,
  updateEmailSuccess: TEXT_KEY.UPDATE_EMAIL_SUCCESS_TITLE,
  updateEmailError: TEXT_KEY.UPDATE_EMAIL_ERROR_TITLE,
};

export type SettingsScreenName = keyof typeof SettingsTitleEnum;

export const SettingsScreensEnum = Object.fromEntries(Object.keys(SettingsTitleEnum).map((name) => [name, name])) as {
  [Name in SettingsScreenName]: Name;
};

const TITLES = new Map(Object.entries(SettingsTitleEnum));

/** The name may come from the page's address, so it can be anything. */
export const titleOf = (name: string) => getText(TITLES.get(name) ?? SettingsTitleEnum.settings);
