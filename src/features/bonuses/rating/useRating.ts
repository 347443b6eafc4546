/*
 * Turns the buttons of the rating popup into one stored answer and its analytics events.
 * `noThanks` and `later` go straight to `answer`, while `rateNow` first asks whether the store
 * link can be opened. `answer` logs, stores and dismisses in one go, and its result tells
 * `rateNow` whether to leave for the store.
 */
import { useState } from 'react';
import { getPlatform } from '#/platform/device/platformChecks';
import { canOpenExternalUrl, openExternalUrl } from '#/platform/links';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { isPopupOpen } from '#/services/navigation/isPopupOpen';
import { BuildConfig } from '#/shared/buildConfig';
import { PackageManifest, PLATFORM } from '#/shared/constants';
import { Routes } from '#/shared/routes';
import { setUserResponse } from '#/state/rateTheApp';
import { store } from '#/state/store';
import { RESPONSE_TYPES } from './ShowRateUs';

/** The answers as analytics name them. */
const LOGGER_TYPES = { NO_THANKS: 'noThanks', LATER: 'later', RATE_NOW: 'close' } as const;

/**
 * Undefined on platforms other than Android and iOS.
 */
const storeLink = () => {
  if (getPlatform() === PLATFORM.ANDROID) return BuildConfig.GOOGLE_PLAY_STORE_LOCATION;
  return getPlatform() === PLATFORM.IOS ? BuildConfig.APP_STORE_LOCATION : undefined;
};

const whoIsAsked = () => {
  const { restart, playerInfo } = store.getState();
  return { restartToken: restart.token, playerId: playerInfo.playerId, appVersion: PackageManifest.version };
};

/** The three answers. Only the first counts: the buttons can still be pressed while the popup slides out. */
export const useRating = (dismissModal: () => unknown) => {
  // The initialiser runs once per mount, so the answer carries the session, player and version of
  // the moment the question appeared, even if the store changes before a button is pressed.
  const [asked] = useState(whoIsAsked);

  const answer = (kind: keyof typeof RESPONSE_TYPES) => {
    if (!isPopupOpen(Routes.RateUs)) return false;
    MetricsFacade.sendEvent(EVENT_TYPES.RATE_APP_POPUP_CLOSED, { action: LOGGER_TYPES[kind] });
    store.dispatch(setUserResponse({ response: RESPONSE_TYPES[kind], ...asked }));
    dismissModal();
    return true;
  };

  const rateNow = async () => {
    if (!isPopupOpen(Routes.RateUs)) return;
    // Sent on each press while the popup is open, even if the link then turns out not to open.
    MetricsFacade.sendEvent(EVENT_TYPES.USER_APP_RATED, { trigger: '' });
    const link = storeLink() ?? '';
    // The popup may be answered or closed during the await, so `answer` checks again and the link
    // opens only if this answer counted. If the link cannot be opened, nothing is stored and the
    // popup stays.
    if ((await canOpenExternalUrl(link)) && answer('RATE_NOW')) openExternalUrl(link);
  };

  return { noThanks: () => void answer('NO_THANKS'), later: () => void answer('LATER'), rateNow: () => void rateNow() };
};
