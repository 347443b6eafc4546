import { IS_IOS } from '#/platform/device/platformChecks';
import { facebook } from '#/platform/facebook';
import { requestTracking } from '#/platform/tracking';
import { IOS_ATT_STATUS } from '#/platform/tracking/types';
import { oneAtATime } from '#/state/oneAtATime';
import { setAttPermissionStatus } from '#/state/session';
import { store } from '#/state/store';
import { requestUserConsent } from './requestUserConsent';

const askOnIos = async () => {
  const status = await requestTracking();
  store.dispatch(setAttPermissionStatus(status !== IOS_ATT_STATUS.DENIED));
  await Promise.all([
    facebook.setDataProcessingOptions(['LDU']),
    facebook.setAdvertiserTrackingEnabled(status === IOS_ATT_STATUS.AUTHORIZED),
  ]);
};

const ask = async () => {
  if (IS_IOS) await askOnIos();
  else store.dispatch(setAttPermissionStatus(await requestUserConsent()));
};

/** Shows the tracking prompt, one at a time. After a failure it is retried when the app next enters the foreground. */
export const askForTracking = oneAtATime(() => ask().catch(() => {}), { isForDevice: true });
