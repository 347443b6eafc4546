import type { NotificationRecord } from '#/components/notices/useNotification';
import { DeviceInfoAccessor } from '#/platform/device/DeviceInfoAccessor';
import { getPlatform } from '#/platform/device/platformChecks';
import { openUrlUnasked } from '#/platform/links';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { reportFailure } from '#/services/analytics/reportFailure';
import { expectSuccess } from '#/services/http/requestFailure';
import { apiGet } from '#/services/http/requestHelper';
import { getText } from '#/services/texts/getText';
import { Endpoints } from '#/shared/endpoints';
import { setForceUpdate, setUpdateDeclined } from '#/state/featureRecords';
import { store } from '#/state/store';
import { isOlderVersion } from './isOlderVersion';

type VersionRule = { action: 'must' | 'should'; minVersion: string | number; link: string };
type VersionControlData = Partial<Record<string, { versions: VersionRule[] }>>;

type Notify = (notice: NotificationRecord) => void;

/** A platform has at most one rule of each kind. */
const MOST_RULES = 2;

let hasAnswer = false;

/** Whether a version check has been answered since the app started. */
export const isVersionChecked = () => hasAnswer;

/** Fetches the update rules that apply to this version. None on failure, so that a lost connection locks nobody out. */
const readDueRules = async (version: string) => {
  try {
    const reply = await apiGet<VersionControlData>({ endpoint: Endpoints.VERSION_CONTROL });
    const { versions } = expectSuccess('Version-Control', reply || {})[getPlatform()]!;
    hasAnswer = true;
    const rules = versions.slice(0, MOST_RULES);
    const due = (action: VersionRule['action']) => {
      const rule = rules.findLast((one) => one.action === action);
      return rule && isOlderVersion(version, String(rule.minVersion)) ? rule : undefined;
    };
    return { must: due('must'), should: due('should') };
  } catch {
    return {};
  }
};

const goToUpdate = (link: string) => {
  openUrlUnasked(link).catch((error: unknown) => reportFailure(FrontendErrorCodes.OPEN_URL_ERROR, error));
};

/** Only a suggested update can be declined. */
const tellOfUpdate = (notify: Notify, { action, link }: VersionRule) => {
  const isRequired = action === 'must';
  notify({
    title: getText(isRequired ? 'UPDATE_REQUIRED' : 'UPDATE_AVAILABLE'),
    message: getText(isRequired ? 'UPDATE_TEXT_MUST' : 'UPDATE_TEXT_SHOULD'),
    button: getText('UPDATE_NOW'),
    buttonAction: () => goToUpdate(link),
    hideCloseButton: true,
    hideHelpButton: true,
    hasCancelButton: !isRequired,
    cancelAction: () => void store.dispatch(setUpdateDeclined(true)),
  });
};

/**
 * Checks the app's version against the server's rules. A required update blocks the app with its notice; a suggested
 * one is shown until the player declines it.
 */
export const checkAppUpdates = async (notify: Notify, buildVersion?: string) => {
  const currentBuildVersion = buildVersion ?? DeviceInfoAccessor.getBundleVer();
  const { must, should } = await readDueRules(currentBuildVersion);
  const { hasForceUpdate, updateDeclined } = store.getState().update;
  if (hasForceUpdate !== Boolean(must)) store.dispatch(setForceUpdate(Boolean(must)));
  if (must) tellOfUpdate(notify, must);
  else if (should && !updateDeclined) tellOfUpdate(notify, should);
  return { mustUpdate: Boolean(must), shouldUpdate: Boolean(should), currentBuildVersion };
};
