// First, since every module below creates its styles while it loads.
import '#/platform/lazyStyles';
import { registerRootComponent } from 'expo';
import { connectivity } from '#/platform/connectivity';
import { DeviceInfoAccessor } from '#/platform/device/DeviceInfoAccessor';
import '#/platform/scrolling';
import { Logger } from '#/services/analytics/logger';
import { endRequests } from '#/services/http/fetchReply';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { PushNotification } from '#/services/notifications/localNotifications';
import { startUp } from '#/shared/startUp';
import { saveDeviceInfo, setConnectType, setIsConnected } from '#/state/device';
import { AppRoot } from './AppRoot';
import { mayOpenFromAddress } from './modals/modalRegistry';
import { store } from './store';
import { BEFORE_CONSENT } from './useLogger';
import { wire } from './wiring';

// Runs before the calls below, but after all imports, which are evaluated first wherever they
// stand.
startUp.begin();
wire();
queryParamProxy.init(mayOpenFromAddress);
Logger.initialize({ targets: BEFORE_CONSENT });
// Not awaited, so the first render does not depend on it.
void PushNotification.initialize();

store.dispatch(
  saveDeviceInfo({
    os_version: DeviceInfoAccessor.getSysVer(),
    device: DeviceInfoAccessor.getDevice(),
    id_value: DeviceInfoAccessor.getUID(),
  }),
);
connectivity.subscribe(({ isConnected, type }) => {
  store.dispatch(setIsConnected(isConnected));
  store.dispatch(setConnectType(type));
  // The store is updated first, so whatever reacts to the ended requests already finds the app
  // offline.
  if (!isConnected) endRequests();
});

// Comes last, so that the wiring, the query parameters and the device info are in place before the
// first component renders.
registerRootComponent(AppRoot);
