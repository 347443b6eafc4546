import { named } from './named';

/** Keys of the casino-specific texts. The operator's texts file uses the same keys, so do not rename them. */
export const COPY_TYPES = named([
  'AVAILABLE_BALANCE',
  'MY_USER_ID',
  'MEMBER_ID',
  'SETTINGS_COPYRIGHT',
  'VIP',
  'PROMOTIONAL_EMAILS',
  'WELCOME_EMAIL',
  'COINS_NAME',
  'COMPANY',
  'TESSELCARD',
  'REGISTER_CARD_OTP_CONSENTS',
  'LINK_CARD_OTP_CONSENTS',
  'LINK_CARD_TITLE',
  'LINK_CARD_SUBTITLE',
  'LINK_CARD_SIGNUP',
  'LINK_CARD_SIGNUP_CTA',
  'LINK_ACCOUNT_SUBTITILE',
  'LINK_ACCOUNT_DESCRIPTION',
  'TIER_TITLES',
  'CHALLENGE_PICKER_TEXT',
  'LINK_ACCOUNT_ONBOARDING_TITLE',
  'LINK_ACCOUNT_ONBOARDING_SUBTITLE',
  'ADBLOCK_TITLE',
  'ADBLOCK_DESCRIPTION',
  'GENERIC_LOGIN_ERROR_TITLE',
  'GENERIC_LOGIN_ERROR_MESSAGE',
  'FACEBOOK_LOGIN_ERROR',
  'FACEBOOK_ACCEPT_PERMISSION',
  'GOOGLE_LOGIN_ERROR',
  'GOOGLE_PLAY_SERVICE_ERROR',
  'APPLE_LOGIN_ERROR',
  'APPLE_LOGIN_UPDATE_ERROR',
  'REWARD_CENTER_PROFILE',
  'PROPERTY_SELECTOR',
  'TERMS_UPDATE_SCREEN_TEXT',
  'PUSH_NOTIFICATION_TIME_BONUS_READY',
  'PUSH_NOTIFICATION_TIME_BONUS_LOGIN',
  'PUSH_NOTIFICATION_CHALLENGE_ENDS',
  'PUSH_NOTIFICATION_CHALLENGE_FILL',
  'PUSH_NOTIFICATION_TIME_RUNNING_OUT',
  'PUSH_NOTIFICATION_SPIN_AND_WIN',
  'FAVORITES_REQUIRED_LEVEL',
]);

export type CopyType = keyof typeof COPY_TYPES;

/** Entries that are lists or tables of texts. */
type Structured = {
  LINK_ACCOUNT_DESCRIPTION: string[];
  ADBLOCK_DESCRIPTION: string[];
  /** Title of each tier, by the back-end's name for it and by the title itself. */
  TIER_TITLES: Record<string, string>;
  REWARD_CENTER_PROFILE: {
    register_card: { title: string; text: string; button: string };
    link_card: { title: string; text: string };
  };
};
type AllTexts = Structured & { [Key in Exclude<CopyType, keyof Structured>]: string };

/** A casino's texts. A file from the back-end may hold any of them. */
export type PropertyTexts = Partial<AllTexts>;

/** The texts built into every edition. */
export type BuiltInPropertyTexts = Omit<AllTexts, 'WELCOME_EMAIL'>;
