import { getText } from '#/services/texts/getText';

/** The title of each settings screen and result view. The keys are the values of the query parameter `ss`. */
const SettingsTitleEnum = {
  customerSupport: 'CUSTOMER_SUPPORT_TITLE',
  messageSent: 'MESSAGE_SENT_TITLE',
  messageSentError: 'MESSAGE_SENT_ERROR_TITLE',
  account: 'ACCOUNT_TITLE',
  termsAndConditions: 'TERMS_AND_CONDITIONS_SETTING_TITLE',
  privacyPolicy: 'PRIVACY_POLICY_TITLE',
  settings: 'SETTINGS_TITLE',
  changePassword: 'CHANGE_PASSWORD_TITLE',
  changePasswordSuccess: 'CHANGE_PASSWORD_SUCCESS_TITLE',
  changePasswordError: 'CHANGE_PASSWORD_ERROR_TITLE',
  updateEmail: 'UPDATE_EMAIL_TITLE',
  updateEmailSuccess: 'UPDATE_EMAIL_SUCCESS_TITLE',
  updateEmailError: 'UPDATE_EMAIL_ERROR_TITLE',
} as const;

export type SettingsScreenName = keyof typeof SettingsTitleEnum;

export const SettingsScreensEnum = Object.fromEntries(Object.keys(SettingsTitleEnum).map((name) => [name, name])) as {
  [Name in SettingsScreenName]: Name;
};

const TITLES = new Map(Object.entries(SettingsTitleEnum));

/** The name may come from the page's address, so it can be anything. */
export const titleOf = (name: string) => getText(TITLES.get(name) ?? SettingsTitleEnum.settings);
