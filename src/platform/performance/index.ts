/*
 * Turns on Firebase's performance data collection for the default app, which `getApp` returns when
 * called without a name.
 */
import { getApp } from '@react-native-firebase/app';
import { initializePerformance } from '@react-native-firebase/perf';
import type { CollectPerformance } from './types';

export const collectPerformance: CollectPerformance = () => {
  try {
    initializePerformance(getApp(), { dataCollectionEnabled: true });
  } catch {
    // Ignored: the app works without performance monitoring.
  }
};
