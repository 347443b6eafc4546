/*
 * Describes the phone or tablet that the app runs on. Its identity, model and system version are
 * read once, when the module loads, while window and screen are measured at each call.
 */
import { applicationId, getAndroidId } from 'expo-application';
import { DeviceType, deviceType, modelId, modelName, osVersion } from 'expo-device';
import { Dimensions, Platform, Settings } from 'react-native';
import { PLATFORM } from '#/shared/constants';
import { newDeviceUid } from './newDeviceUid';
import type { Device, Size } from './types';

const isIos = Platform.OS === 'ios';

/** Normalises a size to landscape: during start-up a phone may still report its portrait size. */
const landscape = ({ width, height }: Size): Size => ({
  width: Math.max(width, height),
  height: Math.min(width, height),
});

/**
 * Used on iOS only. The first start stores a new id in the app's settings, and later starts read
 * it back.
 */
const keptUid = (): string => {
  const key = 'deviceUid';
  const known: unknown = Settings.get(key);
  if (typeof known === 'string') return known;
  const uid = newDeviceUid();
  Settings.set({ [key]: uid });
  return uid;
};

export const device: Device = {
  platform: isIos ? PLATFORM.IOS : PLATFORM.ANDROID,
  isTablet: deviceType === DeviceType.TABLET,
  model: modelId ?? modelName ?? '',
  systemVersion: osVersion ?? '',
  uid: isIos ? keptUid() : getAndroidId(),
  bundleId: applicationId ?? '',
  // A window reported as 390 by 844 comes back as 844 by 390.
  window: () => landscape(Dimensions.get('window')),
  screen: () => landscape(Dimensions.get('screen')),
};
