import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar } from 'react-native';
import type { SystemBars } from './types';

export const systemBars: SystemBars = {
  hide() {
    StatusBar.setHidden(true);
    NavigationBar.setHidden(true);
  },
};
