import { device } from '#/platform/device';
import { tabletPhone } from '#/theme/deviceChoice';

export const { width: screenWidth, height: screenHeight } = device.screen();

/** Where the shadows start. The top bar above is never dimmed. */
export const blackLayersMarginTop = screenHeight * tabletPhone(0.082, 0.128);
