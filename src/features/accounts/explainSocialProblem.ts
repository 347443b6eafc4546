import type { SocialProblem, SocialService } from '#/platform/socialSignIn/types';
import { getText } from '#/services/texts/getText';
import { TEXT_KEY } from '#/services/texts/textKeys';

const keyOf = (service: SocialService, problem: SocialProblem['problem']) => {
  if (service === 'facebook') return TEXT_KEY.FACEBOOK_LOGIN_ERROR;
  if (service === 'google')
    return problem === 'unavailable' ? TEXT_KEY.GOOGLE_PLAY_SERVICE_ERROR : TEXT_KEY.GOOGLE_LOGIN_ERROR;
  return problem === 'cancelled' ? TEXT_KEY.APPLE_LOGIN_ERROR : TEXT_KEY.APPLE_LOGIN_UPDATE_ERROR;
};

/** The error message for a failed social sign-in. */
export const explainSocialProblem = (service: SocialService, { problem, message }: SocialProblem) =>
  message ?? getText(keyOf(service, problem));
