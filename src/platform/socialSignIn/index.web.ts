import { askInAlert } from '#/platform/alert';
import type { AlertButton } from '#/platform/alert/types';
import { pageStorage } from '#/platform/simulator/pageStorage';
import type { SocialProblem, SocialService, SocialSignIn } from './types';

type TestUser = 'Ada' | 'Ben';
type Answer = TestUser | SocialProblem['problem'];

/** The failure that the dialog can simulate for each service. */
const OTHERWISE: Record<SocialService, AlertButton<Answer>> = {
  facebook: { text: 'Decline the e-mail', answer: 'emailDeclined' },
  google: { text: 'Services missing', answer: 'unavailable' },
  apple: { text: 'System too old', answer: 'unavailable' },
};

const ask = (service: SocialService, name: string) =>
  askInAlert<Answer>({
    title: `Sign in with ${name}`,
    message: 'This browser plays a phone. Choose what happens there.',
    buttons: [
      { text: 'Continue as Ada', answer: 'Ada' },
      { text: 'Continue as Ben', answer: 'Ben' },
      OTHERWISE[service],
      { text: 'Cancel', answer: 'cancelled', isCancel: true },
    ],
  });

const isUser = (answer: Answer): answer is TestUser => answer === 'Ada' || answer === 'Ben';
/** A test user's token. The local back-end accepts these only in development. */
const tokenOf = (service: SocialService, name: TestUser) => `test-user:${service}:${name}`;
const emailOf = (name: TestUser) => `${name.toLowerCase()}@test.example`;

/** Users who have signed in with Apple before; for them Apple omits the name and e-mail address. */
const appleKnows = pageStorage('appleKnows:');

/** A dialog that simulates the sign-in providers, with two test users each. */
export const socialSignIn: SocialSignIn = {
  async facebook() {
    const answer = await ask('facebook', 'Facebook');
    return isUser(answer)
      ? { user: { accessToken: tokenOf('facebook', answer), userID: answer } }
      : { problem: answer };
  },

  async google() {
    const answer = await ask('google', 'Google');
    return isUser(answer)
      ? { user: { idToken: tokenOf('google', answer), id: answer, email: emailOf(answer) } }
      : { problem: answer };
  },

  async apple() {
    const answer = await ask('apple', 'Apple');
    if (!isUser(answer)) return { problem: answer };
    const isFirst = !(await appleKnows.getItem(answer));
    await appleKnows.setItem(answer, 'yes');
    return {
      user: {
        user: answer,
        identityToken: tokenOf('apple', answer),
        authorizationCode: 'test',
        email: isFirst ? emailOf(answer) : null,
        givenName: isFirst ? answer : null,
        familyName: isFirst ? 'Example' : null,
      },
    };
  },

  leaveFacebook() {},
};
