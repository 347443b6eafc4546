import { DeviceInfoAccessor } from '#/platform/device/DeviceInfoAccessor';
import { isNativeApp } from '#/platform/device/platformChecks';
import { gameVersion } from './gameVersion';

export type Fields = Record<string, unknown>;
export type Bytes = Uint8Array<ArrayBuffer>;

/** What a request sends. The fields have an object of their own: one of them may be called "raw", too. */
export type RequestData =
  | {
      /** Sent as a form, behind the device's fields. */
      data?: Fields;
      /** Sends the fields as JSON, without the app's standard headers. */
      raw?: boolean;
      isBinary?: false;
    }
  | { data: Bytes; isBinary: true; raw?: false };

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

/** Encodes a request's body. */
export const getRequestData = ({ data, raw, isBinary }: RequestData): string | Bytes | undefined => {
  if (isBinary) return data;
  if (!data) return undefined;
  if (raw) return JSON.stringify(data);
  return Object.entries({ ...deviceFields(gameVersion()), ...data })
    .map(([name, value]) => `${encode(name)}=${encode(value)}`)
    .join('&');
};
