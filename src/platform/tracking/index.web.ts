/*
 * Simulates the iOS tracking prompt with a dialog and stores the answer under one key, so that
 * later calls return it without asking.
 */
import { askInAlert } from '#/platform/alert';
import { IS_IOS } from '#/platform/device/platformChecks';
import { keyValue } from '#/platform/keyValue';
import { BuildConfig } from '#/shared/buildConfig';
import { IOS_ATT_STATUS, type RequestTracking, type TrackingStatus } from './types';

const KEY = 'simulatedTrackingStatus';

/** The simulated iPhone asks once, and then remembers as the system would. */
export const requestTracking: RequestTracking = async () => {
  if (!IS_IOS) return IOS_ATT_STATUS.UNAVAILABLE;
  // Null means that no answer is stored yet. The cast relies on the key holding only what is
  // written below, which is one of the two answers.
  const known = (await keyValue.getItem(KEY)) as TrackingStatus | null;
  if (known) return known;
  const status = await askInAlert<TrackingStatus>({
    title: `Allow "${BuildConfig.APPLICATION_NAME}" to track your activity across other companies' apps and websites?`,
    buttons: [
      { text: 'Ask App Not to Track', answer: IOS_ATT_STATUS.DENIED },
      { text: 'Allow', answer: IOS_ATT_STATUS.AUTHORIZED },
    ],
  });
  await keyValue.setItem(KEY, status);
  return status;
};
