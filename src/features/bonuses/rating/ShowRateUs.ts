import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { openPopup } from '#/services/navigation/openPopup';
import { PackageManifest } from '#/shared/constants';
import { Routes } from '#/shared/routes';
import type { RatingAnswer } from '#/state/rateTheApp';
import { store } from '#/state/store';

export const RESPONSE_TYPES = { NO_THANKS: 'no_thanks', LATER: 'later', RATE_NOW: 'rate_now' } as const;

/** "Later" is valid until the session ends, the other answers until the app is updated. */
const hasExpired = ({ response, restartToken, appVersion }: RatingAnswer) => {
  if (response === RESPONSE_TYPES.LATER) return restartToken !== store.getState().restart.token;
  const isFinal = response === RESPONSE_TYPES.NO_THANKS || response === RESPONSE_TYPES.RATE_NOW;
  return isFinal && appVersion !== PackageManifest.version;
};

/** Asks the player to rate the app, unless the answer stored on this device still holds. */
export const ShowRateUs = () => {
  const { response: answer } = store.getState().rateTheApp.userResponse;
  if (answer && !hasExpired(answer)) return;
  if (!answer) MetricsFacade.sendEvent(EVENT_TYPES.RATE_APP_POPUP_SHOWED, { trigger: '' });
  openPopup(Routes.RateUs);
};
