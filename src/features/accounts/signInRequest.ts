import { getPlatform } from '#/platform/device/platformChecks';
import { gameVersion } from '#/services/http/gameVersion';
import { getTimeout } from '#/services/http/requestSettings';

/** Builds a sign-in request, adding the platform and app version to its fields. */
export const signInRequest = (url: string, fields: object) => ({
  url,
  method: 'post' as const,
  body: { data: { ...fields, platform: getPlatform(), bundlever: gameVersion() }, timeout: getTimeout(url, 'POST') },
});
