import { device } from '.';
import { IS_IOS } from './platformChecks';

/** The size that layouts are made for: the app's window on iOS, the whole screen on Android. */
export const getDeviceWidthHeight = () => (IS_IOS ? device.window() : device.screen());
