/** Login methods: sent as `login_type`, stored as `loginMethod` and reported to analytics. */
export const AUTH_TYPES = {
  APPLE: 'apple',
  GOOGLE: 'google',
  FACEBOOK: 'facebook',
  GUEST: 'guest',
  /** Not a login: the sign-on page was opened to link a loyalty card. */
  LINK: 'link',
  STANDARD: 'standard',
  SIGNUP: 'signup',
  /** A member of the casino, who came through the sign-on page or linked a guest account to an e-mail address. */
  MEMBER: 'member',
} as const;

export type AuthType = (typeof AUTH_TYPES)[keyof typeof AUTH_TYPES];

/** Login failures that the start screen distinguishes. */
export const LOGIN_ERROR_TYPE = {
  APPLE: 'APPLE',
  GOOGLE: 'GOOGLE',
  FACEBOOK: 'FACEBOOK',
  COUNTRY_BLOCKED: 'COUNTRY_BLOCKED',
} as const;

export type LoginErrorType = (typeof LOGIN_ERROR_TYPE)[keyof typeof LOGIN_ERROR_TYPE];

/** The server's own codes. */
export const ERROR_TYPES = { GEO_BLOCK: 'GEO_BLOCK', NOT_ACTIVATED: 'nwq3api_ssolog_2' } as const;
