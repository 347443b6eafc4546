import { recordCall } from '../simulator/recordCall';
import type { ShareText } from './types';

/** In place of a share sheet the text goes to the clipboard, and to the console page. */
export const shareText: ShareText = async (message) => {
  recordCall('share', 'share', { message });
  await navigator.clipboard.writeText(message);
};
