import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';
import { connectivity } from '../platform/connectivity';
import { DeviceInfoAccessor } from '../platform/device/DeviceInfoAccessor';
import { queryParamProxy } from '../services/navigation/queryParamProxy';
import { saveDeviceInfo, setConnectType, setIsConnected } from '../state/device';
import { AppRoot } from './AppRoot';
import { store } from './store';

LogBox.ignoreAllLogs();
queryParamProxy.init();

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
});

registerRootComponent(AppRoot);
