import { BuildConfig } from '#/shared/buildConfig';
import { device } from '.';

/** The device and app identifiers that are sent to the server. */
export const DeviceInfoAccessor = {
  getUID: () => device.uid,
  getDevice: () => device.model,
  getSysVer: () => device.systemVersion,
  /** The readable version with its build number: 1.4.0.17 */
  getBundleVer: () => {
    const { VERSION_MAJOR, VERSION_MINOR, VERSION_PATCH, VERSION_BUILD } = BuildConfig;
    return [VERSION_MAJOR, VERSION_MINOR, VERSION_PATCH, VERSION_BUILD].map((part) => part ?? '0').join('.');
  },
  getBundleId: () => device.bundleId,
} as const;
