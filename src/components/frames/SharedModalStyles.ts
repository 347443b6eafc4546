import { StyleSheet } from 'react-native';
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';

/** For popups whose picture fills the screen. */
export const { width, height } = getDeviceWidthHeight();

export const style = StyleSheet.create({
  /** In the upper right corner, over the content. */
  backButton: { position: 'absolute', top: 0, right: 0, zIndex: 99 },
});
