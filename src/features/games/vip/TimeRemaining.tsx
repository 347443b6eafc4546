import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TimeRemainingText } from '#/components/countdown/TimeRemainingText';
import { GradientBackground } from '#/components/drawing/GradientBackground';
import { FontText } from '#/components/text/FontText';
import { measureInApp } from '#/platform/measure';
import { getText } from '#/services/texts/getText';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

const black = palette.common[0];
const SHADE = [
  { offset: 0, color: black, opacity: 0.5 },
  { offset: 0.3, color: black, opacity: 1 },
  // An opacity of 0 is treated as unset.
  { offset: 1, color: black, opacity: 0.01 },
];

/** The VIP pass's countdown, on a band that starts at the screen's edge regardless of what is left of the room. */
export const TimeRemaining = ({ timeRemaining }: { timeRemaining: number }) => {
  const theme = useThemeContext().TimeRemaining;
  const band = useRef<View>(null);
  const [edge, setEdge] = useState<number>();
  return (
    <View
      ref={band}
      onLayout={() => {
        if (edge === undefined) measureInApp(band.current, (x) => setEdge(x));
      }}
      style={[styles.band, edge === undefined ? styles.unseen : { left: -edge }]}
    >
      <View style={StyleSheet.absoluteFill}>
        <GradientBackground stops={SHADE} x2="100%" y2="0%" />
      </View>
      <FontText style={styles.label}>{getText('TIME_REMAINING')}</FontText>
      <TimeRemainingText until={timeRemaining} style={theme.TimerLabel} />
    </View>
  );
};

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    // Phones have little space above the games.
    top: tabletPhone('3%', '2.3%'),
    left: 0,
    // Of the screen: beside the banners the room itself is too narrow for one line.
    width: wp(32),
    height: tabletPhone('6%', '5%'),
    flexDirection: 'row',
    alignItems: 'center',
    zIndex: 1,
  },
  unseen: { opacity: 0 },
  label: { fontSize: rf(10), marginLeft: '3%' },
});
