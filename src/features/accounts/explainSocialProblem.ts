/*
 * Prefers the message that came with the problem and otherwise picks a text by service and kind of
 * problem.
 */
import type { SocialProblem, SocialService } from '#/platform/socialSignIn/types';
import { getText } from '#/services/texts/getText';

/**
 * Facebook has one text for all problems, while for Google and Apple a single kind is set apart.
 */
const keyOf = (service: SocialService, problem: SocialProblem['problem']) => {
  if (service === 'facebook') return 'FACEBOOK_LOGIN_ERROR';
  if (service === 'google') return problem === 'unavailable' ? 'GOOGLE_PLAY_SERVICE_ERROR' : 'GOOGLE_LOGIN_ERROR';
  return problem === 'cancelled' ? 'APPLE_LOGIN_ERROR' : 'APPLE_LOGIN_UPDATE_ERROR';
};

/** The error message for a failed social sign-in. */
export const explainSocialProblem = (service: SocialService, { problem, message }: SocialProblem) =>
  message ?? getText(keyOf(service, problem));
