import { TEXTS } from '#/services/texts/builtInTexts';
import type { BuiltInPropertyTexts } from '#/shared/propertyTexts';
import { buildConfig, editionFiles } from '../config/edition';

/** The property texts that this edition's app has built in. */
export const builtInPropertyTexts = () =>
  (require(editionFiles('propertyTexts')[0]!) as { default: BuiltInPropertyTexts }).default;

/** The built-in texts that name one operator's club, with the name of this edition's. */
const clubTexts = (card: string) => {
  const club = card.replace(/( Club)? (Card|Tesselcard)$/, ' Club');
  return Object.fromEntries(
    Object.entries(TEXTS).flatMap(([key, text]) =>
      typeof text === 'string' && text.includes('Dravik Club') ? [[key, text.replaceAll('Dravik Club', club)]] : [],
    ),
  );
};

/** Members log in with their e-mail address. The app's built-in texts speak of another operator's member id. */
const loginTexts = {
  // Followed by the id and a full stop.
  SUCCESS_NOTIFICATION_MESSAGE: 'From now on, log in with your e-mail address. Your Member ID is ',
  ACCOUNT_LINKED_MESSAGE: 'From now on, log in with your e-mail address and password',
};

/** Texts that the app lacks, and this edition's wording of the built-in texts that name one operator's card. */
export const editionTexts = () => {
  const { TESSELCARD, LINK_CARD_SUBTITLE, LINK_CARD_OTP_CONSENTS, REGISTER_CARD_OTP_CONSENTS } = builtInPropertyTexts();
  return {
    ...clubTexts(TESSELCARD),
    ...loginTexts,
    CLIENT_TITLE: buildConfig().APPLICATION_NAME ?? '',
    FRIENDS: 'FRIENDS',
    TEST_SHARE: 'Come and play with me!',
    PLAY_NOW: 'PLAY NOW',
    DETAILS: 'DETAILS',
    LOYALTY_CARD_TITLE: TESSELCARD,
    LINK_CARD_SUBTITLE,
    LINK_CARD_OTP_CONSENTS,
    REGISTER_CARD_OTP_CONSENTS,
    ONE_TIME_PASSWORD_MESSAGE: `Please enter the verification code sent to the email associated with your ${TESSELCARD} account`,
  };
};
