import { IS_ANDROID, IS_IOS } from '#/platform/device/platformChecks';
import { BuildConfig } from '#/shared/buildConfig';
import { BOOLEANS } from '#/shared/constants';

const { PLAY_AS_GUEST, GOOGLE_LOGIN, APPLE_LOGIN, FACEBOOK_LOGIN } = BuildConfig;

/** Login and sign-up are always available. */
const ALWAYS = 2;

/** The login methods that this build offers on this device. */
export const availableLoginMethodsCount = () => {
  const methods = {
    isGuestAvailable: PLAY_AS_GUEST === BOOLEANS.TRUE,
    isGoogleAvailable: IS_ANDROID && GOOGLE_LOGIN === BOOLEANS.TRUE,
    isAppleAvailable: IS_IOS && APPLE_LOGIN === BOOLEANS.TRUE,
    isFacebookAvailable: FACEBOOK_LOGIN === BOOLEANS.TRUE,
  };
  return { ...methods, totalLoginMethods: ALWAYS + Object.values(methods).filter(Boolean).length };
};
