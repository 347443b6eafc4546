import { askInAlert } from '#/platform/alert';
import { getText } from '#/services/texts/getText';
import { TEXT_KEY } from '#/services/texts/textKeys';
import { BuildConfig } from '#/shared/buildConfig';

/** Asks whether the player may be tracked. */
export const requestUserConsent = () =>
  askInAlert({
    title: [
      getText(TEXT_KEY.DO_YOU_ALLOW),
      BuildConfig.APPLICATION_NAME,
      getText(TEXT_KEY.ACTIVITY_TRACKING_REQUEST),
    ].join(' '),
    message: getText(TEXT_KEY.DATA_USAGE_DESCRIPTION),
    buttons: [
      { text: getText(TEXT_KEY.ASK_NOT_TO_TRACK), answer: false, isCancel: true },
      { text: getText(TEXT_KEY.ALLOW), answer: true },
    ],
  });
