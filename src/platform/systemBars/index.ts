/*
 * Hides the status bar, and on Android also the navigation bar, which iOS lacks.
 */
import { NavigationBar } from 'expo-navigation-bar';
import { Platform, StatusBar } from 'react-native';
import type { SystemBars } from './types';

export const systemBars: SystemBars = {
  hide() {
    StatusBar.setHidden(true);
    if (Platform.OS === 'android') NavigationBar.setHidden(true);
  },
};
