/** The identity from each provider, limited to the fields that the back-end needs. */
export type SocialUsers = {
  facebook: { accessToken: string; userID: string };
  google: { id: string; idToken: string; email: string };
  /** Apple returns the e-mail address and the name on the first sign-in only. */
  apple: {
    user: string;
    identityToken: string;
    authorizationCode: string;
    email: string | null;
    givenName: string | null;
    familyName: string | null;
  };
};

export type SocialService = keyof SocialUsers;

/** `unavailable`: the device lacks what the provider needs. `message`: the provider's own error text, if any. */
export type SocialProblem = {
  problem: 'cancelled' | 'emailDeclined' | 'unavailable' | 'failed';
  message?: string;
};

export type SocialAnswer<Service extends SocialService> = { user: SocialUsers[Service] } | SocialProblem;

/** Signs in with a third-party provider. Never rejects: a failure resolves to a `SocialProblem`. */
export type SocialSignIn = {
  facebook: () => Promise<SocialAnswer<'facebook'>>;
  /** `choosesAnew`: forgets the last account, so that the player chooses again. */
  google: (options?: { choosesAnew: boolean }) => Promise<SocialAnswer<'google'>>;
  apple: () => Promise<SocialAnswer<'apple'>>;
  leaveFacebook: () => void;
};
