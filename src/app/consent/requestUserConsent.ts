import { askInAlert } from '#/platform/alert';
import { getText } from '#/services/texts/getText';
import { BuildConfig } from '#/shared/buildConfig';

/** Asks whether the player may be tracked. */
export const requestUserConsent = () =>
  askInAlert({
    title: [getText('DO_YOU_ALLOW'), BuildConfig.APPLICATION_NAME, getText('ACTIVITY_TRACKING_REQUEST')].join(' '),
    message: getText('DATA_USAGE_DESCRIPTION'),
    buttons: [
      { text: getText('ASK_NOT_TO_TRACK'), answer: false, isCancel: true },
      { text: getText('ALLOW'), answer: true },
    ],
  });
