/** Keys of the query parameters, by which popups are opened and links carry data. */
export const QueryParams = {
  PARAM_MODAL: 'm',
  PARAM_SHOP_TYPE: 'st',
  PARAM_PURCHASE_TYPE: 'pt',
  PARAM_PURCHASE_SKU: 'psk',
  PARAM_PURCHASE_NAME: 'pn',
  PARAM_PURCHASE_FINISHED_RESULT: 'pfr',
  PARAM_MSG: 'msg',
  PARAM_GAME_ID: 'gid',
  PARAM_CHEAT_MENU: 'chm',
  PARAM_SNEAK_PEEK_END_DATE: 'sped',
  PARAM_UPGRADE_TYPE: 'ut',
  PARAM_NAVIGATE_TO: 'to',
  PARAM_MESSAGE_INBOX_CATEGORY: 'mic',
  PARAM_MESSAGE_ID: 'mid',
  PARAM_EXTERNAL_URL: 'exturl',
  PARAM_RC_TAB: 'rc_tab',
  PARAM_RC_PROFILE_LINK_BENEFITS: 'rc_profile_link_benefits',
  PARAM_STATUS_MESSAGE: 'sm',
  PARAM_ACTION: 'a',
  PARAM_PURCHASE_DTS_ID: 'pdi',
  PARAM_FAVOURITE_GAME_ID: 'fgid',
  PARAM_SETTINGS_SCREEN: 'ss',
  PARAM_CHEAT_MENU_ACTIVE: 'cma',
  PARAM_VIDEO_REWARD_AMOUNT: 'vra',
  PARAM_VIDEO_REWARD_CURRENCY: 'vrc',
  PARAM_TRACKING_URL_AFF_ID: 'aff_id',
  PARAM_OFFER_DETAIL: 'off_d',
  PARAM_OFFER_ENABLE: 'poe',
  PARAM_RECOVER_PASS_ID: 'i',
  PARAM_RECOVER_PASS_TOKEN: 't',
  PARAM_RECOVER_PASS_PLATFORM: 'platform',
  PARAM_OTP_PROPERTY_ID: 'opid',
  PARAM_OTP_DOB: 'odob',
  PARAM_OTP_CARD_NUMBER: 'ocn',
  PARAM_OTP_TRANSACTION_ID: 'otid',
  PARAM_OTP_USER_ID: 'ouid',
  PARAM_SWEEPSTAKE_TUTORIAL: 'sstut',
  PARAM_EVENT_CARD_ID: 'ecid',
  PARAM_SKIP_SET_MODAL: 'skip_set_modal',
  PARAM_DEEP_LINK_TRIGGER: 'deep_link_trigger',
  PARAM_INVITE_LINK: 'inviteLinkId',
  PARAM_WEB_PURCHASE_TID: 'tid',
  PARAM_WEB_PURCHASE_TOKEN_ID: 'token-id',
  PARAM_WEB_PURCHASE_FIX: 'fix',
  PARAM_WEB_PURCHASE_PRICE: 'price',
} as const;

/** Values of `st`. */
export const ShopTypes = { COINS: 'c', VIP: 'v' } as const;

/** Values of `pt`. */
export const PurchaseTypes = {
  CURRENCY: 'currency',
  VIP: 'vip',
  CONSUMABLE: 'consumable',
  OUTOFCOINS: 'outofcoins',
} as const;

/** Values of `pfr`. */
export const PurchaseFinishedResults = { SUCCESS: 's', ERROR: 'e' } as const;

/** The sign-in that the start screen opens once the terms are accepted. */
export const MOUNT_INTENTS = {
  FACEBOOK_LOGIN: 'fb',
  GOOGLE_LOGIN: 'google',
  GUEST_LOGIN: 'gl',
  APPLE_LOGIN: 'apl',
} as const;

/** Keys of a bonus link's data. */
export const BONUS_LINK = { HASH: 'blink_hash', ID: 'blink_id' } as const;

/** Key of a promo link's data. */
export const PROMO_LINK = { CODE: 'promo_code' } as const;
