import { useMemo } from 'react';
import { LOGIN_ERROR_TYPE, type LoginErrorType } from '#/features/accounts/authTypes';
import { SoundManager } from '#/services/audio/soundManager';
import { handleOpenUrl } from '#/services/links/handleOpenUrl';
import { getText } from '#/services/texts/getText';
import { BuildConfig } from '#/shared/buildConfig';
import type { SocialError } from './signInWithService';
import { useStatusMessage } from './useStatusMessage';

/** The content of the sign-in error dialog. "REFUSED" comes from the sign-on page, the others from this screen. */
export type StartError = { type: LoginErrorType | 'REFUSED'; title: string; message: string; button: string };

const { FACEBOOK, GOOGLE, COUNTRY_BLOCKED } = LOGIN_ERROR_TYPE;

const titleOf = (type: LoginErrorType) => {
  if (type === COUNTRY_BLOCKED) return ' ';
  return getText(type === FACEBOOK ? 'SHARE_EMAIL' : 'TRY_AGAIN');
};

const describe = (social?: SocialError, refusal?: string): StartError | undefined => {
  if (social) {
    const { socialErrorType: type, statusMessage: message } = social;
    const button = getText(type === COUNTRY_BLOCKED ? 'OK' : 'RETRY_BUTTON');
    return { type, title: titleOf(type), message, button };
  }
  if (refusal === undefined) return undefined;
  return {
    type: 'REFUSED',
    title: getText('GENERIC_LOGIN_ERROR_TITLE'),
    message: refusal || getText('GENERIC_LOGIN_ERROR_MESSAGE'),
    button: getText('CONTACT_BUTTON'),
  };
};

type Again = { onFacebookActivate: () => void; onGoogleActivate: () => void };

/** The state and actions of the start screen's sign-in error dialog. */
export const useStartErrors = (socialError: SocialError | undefined, clearSocialError: () => void, again: Again) => {
  const { statusMessage, clearStatusMessage } = useStatusMessage();
  const error = useMemo(() => describe(socialError, statusMessage), [socialError, statusMessage]);
  const close = () => {
    if (socialError) clearSocialError();
    else clearStatusMessage();
  };
  return {
    error,
    closeError() {
      SoundManager.onClick();
      close();
    },
    /** The dialog's button: retries the sign-in, opens the help desk or just closes, depending on the error. */
    answerError() {
      SoundManager.onClick();
      close();
      if (error?.type === FACEBOOK) again.onFacebookActivate();
      else if (error?.type === GOOGLE) again.onGoogleActivate();
      else if (error?.type === 'REFUSED' && BuildConfig.ZENDESK_URL) handleOpenUrl(BuildConfig.ZENDESK_URL);
    },
  };
};
