/** Who the player is at a service, as far as the back-end asks for it. */
export type SocialUsers = {
  facebook: { accessToken: string; userID: string };
  google: { id: string; idToken: string };
  /** Apple tells the e-mail address and the name at the first sign-in only. */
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

/** `unavailable`: the device lacks what the service needs. `message`: the service's own words, where it has any. */
export type SocialProblem = {
  problem: 'cancelled' | 'emailDeclined' | 'unavailable' | 'failed';
  message?: string;
};

export type SocialAnswer<Service extends SocialService> = { user: SocialUsers[Service] } | SocialProblem;

/** Asks an outside service who the player is. Whatever goes wrong is an answer: nothing is thrown. */
export type SocialSignIn = {
  facebook: () => Promise<SocialAnswer<'facebook'>>;
  /** `choosesAnew`: forgets who signed in last, so that the player is asked again. */
  google: (options?: { choosesAnew: boolean }) => Promise<SocialAnswer<'google'>>;
  apple: () => Promise<SocialAnswer<'apple'>>;
  leaveFacebook: () => void;
};
