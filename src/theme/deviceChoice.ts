import { device } from '#/platform/device';
import { IS_ANDROID } from '#/platform/device/platformChecks';

/** The first value on tablets, the second on phones. */
export const tabletPhone = <const Tablet, const Phone>(tablet: Tablet, phone: Phone): Tablet | Phone =>
  device.isTablet ? tablet : phone;

/** The first value on Android, the second on iOS and in a plain browser. */
export const androidIos = <const Android, const Ios>(android: Android, ios: Ios): Android | Ios =>
  IS_ANDROID ? android : ios;
