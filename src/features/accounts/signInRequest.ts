import { getPlatform } from '../../platform/device/platformChecks';
import { gameVersion } from '../../services/http/gameVersion';
import { getTimeout } from '../../services/http/requestSettings';

/** A sign-in call: beside its own fields the server learns for which platform and version the session is. */
export const signInRequest = (url: string, fields: object) => ({
  url,
  method: 'post' as const,
  body: { data: { ...fields, platform: getPlatform(), bundlever: gameVersion() }, timeout: getTimeout(url, 'POST') },
});
