import { attribution } from '#/platform/attribution';
import { IS_IOS } from '#/platform/device/platformChecks';
import { dive } from '#/platform/dive';
import { gameVersion } from '#/services/http/gameVersion';
import { listenForInstall, listenForLinks } from '#/services/links/attributionListeners';
import { BuildConfig } from '#/shared/buildConfig';
import { EditionPredicates } from '#/shared/editions';
import { setIsDiveInitialized } from '#/state/load';
import { store } from '#/state/store';
import type { EventType } from './eventTypes';
import { type EventPayload, MetricsFacade } from './metricsFacade';
import { AppsFlyerTarget } from './targets/appsFlyerTarget';
import { CrashReportTarget } from './targets/crashReportTarget';
import { DiveTarget } from './targets/diveTarget';
import { FacebookEventTarget } from './targets/facebookEventTarget';
import type { LoggerTarget } from './targets/loggerTarget';
import { XtremepushTarget } from './targets/xtremepushTarget';

export const TARGET_TYPES = {
  FACEBOOK_APP_EVENTS: 'facebookAppEvents',
  APPSFLYER: 'appsflyer',
  XTREMEPUSH: 'xtremepush',
  DIVE: 'dive',
  FIREBASE: 'firebase',
  /** Accepted as a name, but has no target. */
  GOOGLE_TAG_MANAGER: 'googleTagManager',
} as const;

type TargetName = (typeof TARGET_TYPES)[keyof typeof TARGET_TYPES];

const TARGETS: Partial<Record<TargetName, LoggerTarget>> = {
  [TARGET_TYPES.FACEBOOK_APP_EVENTS]: FacebookEventTarget,
  [TARGET_TYPES.APPSFLYER]: AppsFlyerTarget,
  [TARGET_TYPES.XTREMEPUSH]: XtremepushTarget,
  [TARGET_TYPES.DIVE]: DiveTarget,
  [TARGET_TYPES.FIREBASE]: CrashReportTarget,
};

let active: LoggerTarget[] = [];

/** Editions in which the law requires consent for each use of data. */
const asksForConsent = EditionPredicates.isCorvast || EditionPredicates.isTolve;

const startAppsFlyer = () => {
  const { isAttPermissionGranted: isGranted, isAttPermissionRequested: isAsked } = store.getState().attPermission;
  const removers = [listenForInstall(), listenForLinks()];
  if (!isAsked) return removers;
  if (IS_IOS && !isGranted) attribution.disableSKAD(true);
  attribution.setConsentData(
    asksForConsent
      ? { isGDPRUser: true, hasConsentForDataUsage: isGranted, hasConsentForAdsPersonalization: isGranted }
      : { isGDPRUser: false },
  );
  attribution.initSdk({
    devKey: BuildConfig.DEV_KEY ?? '',
    isDebug: BuildConfig.ENVIRONMENT !== 'PROD',
    ...(IS_IOS && { appId: BuildConfig.APP_ID }),
  });
  return removers;
};

/** Initialises Dive. After a failure it is retried when the logger is next initialised. */
const startDive = async () => {
  const { attPermission, load } = store.getState();
  if (load.isDiveInitialized || !attPermission.isAttPermissionRequested) return;
  try {
    await dive.Init({
      AppToken: BuildConfig.DSDK_APP_TOKEN,
      HashKey: BuildConfig.DSDK_HASH_KEY,
      AnalyticsURL: BuildConfig.DSDK_SV_URL,
      ApiURL: BuildConfig.DSDK_API_URL,
      Environment: BuildConfig.ENVIRONMENT,
      Domain: BuildConfig.DSDK_DOMAIN,
      HasIdentityConsent: attPermission.isAttPermissionGranted,
      GameVersion: gameVersion(),
      ShowLogs: true,
    });
    store.dispatch(setIsDiveInitialized(true));
  } catch {
    // Ignored: the next `Logger.initialize` retries.
  }
};

/** Forwards every analytics event to the active targets. */
export const Logger = {
  /** Replaces the active targets. Returns the removers of the attribution callbacks that this call registered. */
  initialize({ targets = [] }: { targets?: { name: TargetName }[] } = {}) {
    MetricsFacade.sendEvent = Logger.sendEvent;
    const names = [...new Set(targets.map(({ name }) => name))];
    active = names.flatMap((name) => TARGETS[name] ?? []);
    if (names.includes(TARGET_TYPES.DIVE)) void startDive();
    return names.includes(TARGET_TYPES.APPSFLYER) ? startAppsFlyer() : [];
  },

  /** Never throws, and a failing target does not keep the event from the others. */
  sendEvent(type: EventType, payload: EventPayload = {}) {
    for (const target of active) {
      try {
        target[type]?.(payload);
      } catch (error) {
        console.warn(`An analytics service refused ${type}.`, error);
      }
    }
  },
};
