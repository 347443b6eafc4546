import { requireOptionalNativeModule } from 'expo';
import { StatusBar } from 'react-native';
import type { SystemBars } from './types';

/** Android's bar with the back key. iOS has none. */
const navigationBar = requireOptionalNativeModule<{ setHidden: (isHidden: boolean) => void }>('ExpoNavigationBar');

export const systemBars: SystemBars = {
  hide() {
    StatusBar.setHidden(true);
    navigationBar?.setHidden(true);
  },
};
