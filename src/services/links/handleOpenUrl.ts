/*
 * Opens an address through the platform and sends an analytics event, with a code of its own, for
 * each way in which that fails.
 */
import { tryOpenUrl } from '#/platform/links';
import { describeFailure } from '#/services/analytics/describeFailure';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';

const report = (error: string, code: number) => MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, { error, code });

const open = async (url?: string | null) => {
  // The caller drops the promise of this function, so a rejection that got past the `catch` would
  // be an unhandled one.
  try {
    // Null, undefined and an empty string end here, before the platform is asked.
    if (!url) report('No URL present', FrontendErrorCodes.NO_URL_PRESENT_ERROR);
    else if (!(await tryOpenUrl(url))) report('URL not supported', FrontendErrorCodes.NOT_SUPPORTED_URL_ERROR);
  } catch (error) {
    report(describeFailure(error), FrontendErrorCodes.OPEN_URL_ERROR);
  }
};

/** Opens a URL outside the app. A failure is reported, but not shown to the player. */
export const handleOpenUrl = (url?: string | null) => void open(url);
