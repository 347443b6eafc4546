import { StyleSheet } from 'react-native';
import { tabletPhone } from '#/theme/deviceChoice';
import { hp, responsiveFontSize as rf, wp } from '#/theme/responsiveSize';

const WIDTH = wp(tabletPhone(75, 65));
const HEIGHT = tabletPhone(Math.min(wp(54), hp(84)), hp(92));

/** The transparent margin at the top of the frame images, as a fraction of the frame's height. */
const EMPTY_TOP = 0.154;
/** The height of the tabs in those images, as the same kind of fraction. */
const HEADER = 0.19;

export const frameStyles = StyleSheet.create({
  area: { width: WIDTH, height: HEIGHT },
  picture: { position: 'absolute', left: 0, right: 0, bottom: 0, top: -HEIGHT * EMPTY_TOP },
  header: { height: HEIGHT * HEADER, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  content: { flex: 1, marginTop: HEIGHT * 0.015, marginBottom: HEIGHT * 0.03, marginHorizontal: WIDTH * 0.016 },
});

const CLOSE_SIZE = rf(tabletPhone(34, 38));

/** On the frame's upper right corner. */
export const closeButtonStyle = {
  top: '50%',
  right: '50%',
  width: CLOSE_SIZE,
  height: CLOSE_SIZE,
  transform: [{ translateX: WIDTH / 2 + CLOSE_SIZE * 0.4 }, { translateY: -HEIGHT / 2 - CLOSE_SIZE * 0.22 }],
} as const;
