/** Switches of the server and of the build configuration are texts. */
export const BOOLEANS = { TRUE: 'true', FALSE: 'false', YES: 'yes', NO: 'no' } as const;

export const PLATFORM = { ANDROID: 'android', IOS: 'ios', WEB: 'web' } as const;

export const PENDING_MESSAGE = { BONUS_LINK: 'BONUS_LINK', PROMO_LINK: 'PROMO_LINK' } as const;
