/*
 * Serves the terms and the privacy policy as small HTML pages, tells the app where they are, and
 * records that a player has accepted the terms. The texts are constants, and asPage turns each set
 * into a complete document. Only the acceptance needs a signed-in player.
 */
import { Endpoints } from '#/shared/endpoints';
import { buildConfig } from '../../config/edition';
import type { Router } from '../router';

/**
 * These texts go into the HTML as they are, so a character such as < or & has to be written as an
 * entity.
 */
const PAGES = {
  terms: {
    title: 'Terms and conditions',
    paragraphs: [
      'This is a game for fun. Coins and loyalty points have no value in money and cannot be paid out.',
      'You must be 18 or older to play.',
      'Be fair: one account for each person, and no programs that play for you.',
      'We may change these terms. You will then be asked to accept them again before you go on.',
    ],
  },
  privacy: {
    title: 'Privacy policy',
    paragraphs: [
      'We keep what you tell us when you sign up, and how you play, so that your coins and levels are yours on every device.',
      'Whether other companies may learn of your play is your choice: the app asks before it tells them anything.',
      'You can delete your account, and all that belongs to it, in the settings.',
    ],
  },
};

const asPage = ({ title, paragraphs }: (typeof PAGES)[keyof typeof PAGES]) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
body { font: 17px/1.6 system-ui, sans-serif; max-width: 34em; margin: 2em auto; padding: 0 1.2em; color: #241b2f }
h1 { line-height: 1.2 }
</style>
<h1>${title}</h1>
<p><b>${buildConfig().APPLICATION_NAME}</b></p>
${paragraphs.map((text) => `<p>${text}</p>`).join('\n')}
</html>
`;

/** The terms and the privacy policy: their URLs, and the pages themselves. */
export const legalRoutes = ({ anyone, signedIn, page, backend }: Router) => {
  // These paths must stay the same as those of the two pages registered below.
  anyone.get(Endpoints.TERMS_AND_CONDITIONS, ({ address }) => ({
    termsAndConditions: `${address}/legal/terms`,
    privacyPolicy: `${address}/legal/privacy`,
  }));
  page('/legal/terms', () => asPage(PAGES.terms));
  page('/legal/privacy', () => asPage(PAGES.privacy));

  signedIn.post(Endpoints.ACCEPT_NEW_TERMS, ({ player }) => {
    // Storing the version instead of a plain yes lets an acceptance of earlier terms be told from
    // one of the current terms.
    player.acceptedTerms = backend.settings.terms.version;
    return { success: true };
  });
};
