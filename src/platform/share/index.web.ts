import { askInAlert } from '#/platform/alert';
import { recordCall } from '#/platform/simulator/recordCall';
import type { ShareText } from './types';

/** The simulated phone's share sheet can only copy the text. The console page lists it too. */
export const shareText: ShareText = async (message) => {
  recordCall('share', 'share', { message });
  const isCopied = await askInAlert({
    title: 'Share',
    message,
    buttons: [
      { text: 'Cancel', answer: false, isCancel: true },
      { text: 'Copy', answer: true },
    ],
  });
  if (isCopied) await navigator.clipboard.writeText(message);
};
