import { DeviceInfoAccessor } from '#/platform/device/DeviceInfoAccessor';
import { isNativeApp } from '#/platform/device/platformChecks';
import { gameVersion } from './gameVersion';

export type Fields = Record<string, unknown>;
type Bytes = Uint8Array<ArrayBuffer>;

/** What a request function sends. */
export type RequestData = {
  body: Fields | Bytes;
  /** Sends the body as JSON. */
  raw?: boolean;
  /** Sends the body unchanged. */
  isBinary?: boolean;
};

/** Device and app identifiers that are added to every form body. Empty on a plain web page. */
export const deviceFields = (version: string): Fields =>
  isNativeApp
    ? {
        uid: DeviceInfoAccessor.getUID(),
        device: DeviceInfoAccessor.getDevice(),
        sysver: DeviceInfoAccessor.getSysVer(),
        bundlever: version,
        bundleid: DeviceInfoAccessor.getBundleId(),
        uuid: DeviceInfoAccessor.getUID(),
      }
    : {};

/** Objects, arrays and null are encoded as JSON; a missing value becomes the string "undefined". */
const encode = (value: unknown) => encodeURIComponent(typeof value === 'string' ? value : JSON.stringify(value));

/** Encodes the body: as a form, unless `raw` or `isBinary` is set. Query APIs pass their fields without `body`. */
export const getRequestData = (data?: RequestData | Fields): string | Bytes | undefined => {
  if (!data) return undefined;
  if (data.raw) return JSON.stringify(data.body);
  if (data.isBinary) return data.body as Bytes;
  const fields = { ...deviceFields(gameVersion()), ...((data.body as Fields | undefined) ?? data) };
  return Object.entries(fields)
    .map(([name, value]) => `${encode(name)}=${encode(value)}`)
    .join('&');
};
