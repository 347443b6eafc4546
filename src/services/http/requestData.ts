import { DeviceInfoAccessor } from '../../platform/device/DeviceInfoAccessor';
import { isNativeApp } from '../../platform/device/platformChecks';
import { gameVersion } from './gameVersion';

export type Fields = Record<string, unknown>;
type Bytes = Uint8Array<ArrayBuffer>;

/** What a request function sends. */
export type RequestData = {
  body: Fields | Bytes;
  /** The body travels as JSON. */
  raw?: boolean;
  /** The body travels as it is. */
  isBinary?: boolean;
};

/** With these every form introduces the device and the app. A plain web page has neither. */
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

/** Records, lists and null travel as JSON; a missing value as the text "undefined". */
const encode = (value: unknown) => encodeURIComponent(typeof value === 'string' ? value : JSON.stringify(value));

/** The body as it travels: a form, unless the data says otherwise. A query API gives its fields without a frame. */
export const getRequestData = (data?: RequestData | Fields): string | Bytes | undefined => {
  if (!data) return undefined;
  if (data.raw) return JSON.stringify(data.body);
  if (data.isBinary) return data.body as Bytes;
  const fields = { ...deviceFields(gameVersion()), ...((data.body as Fields | undefined) ?? data) };
  return Object.entries(fields)
    .map(([name, value]) => `${encode(name)}=${encode(value)}`)
    .join('&');
};
