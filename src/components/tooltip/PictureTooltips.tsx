/*
 * Renders the missions and events tooltips as outlined text over a stretched picture. Both
 * exported components work out a picture source and a merged box style, then hand them to
 * PictureTooltip, which adds the slide and the outline. The missions picture comes from the asset
 * package in the store, the events picture from a fixed path on the CDN. Without a source the text
 * is still shown, just without a backing.
 */
import { Animated, StyleSheet } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { StrokedText } from '#/components/text/StrokedText';
import { selectAssets } from '#/state/assetsPackage';
import { useAppSelector } from '#/state/store';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import type { TextLook } from '#/theme/themeStyles';
import { useTooltipSlide } from './Tooltip';
import type { TooltipProps } from './types';

const RIM_COLOR = '#9c1f1f';
/**
 * Counted in characters: a text of 66 gets the wide box, one of exactly 65 does not.
 */
const LONG_TEXT = 65;
const EVENTS_BACKING = '/assetsManager/EVENTS_FEATURE/events-feature-global-default/tooltip/tooltip.png';

/** Outlined text on a feature's own picture, instead of the usual frame. */
const PictureTooltip = ({
  source,
  displayText,
  animationState,
  containerStyle,
  look,
}: TooltipProps & { look: TextLook }) => {
  // EventsTooltip passes no state, so its offset stays at 0.
  const translateY = useTooltipSlide(animationState);
  return (
    <Animated.View
      role="tooltip"
      pointerEvents="none"
      style={[styles.box, { transform: [{ translateY }] }, containerStyle]}
    >
      {source ? <Picture source={source} resizeMode="stretch" style={StyleSheet.absoluteFill} /> : null}
      <StrokedText strokeColor={RIM_COLOR} strokeWidth={0.9} style={styles.holder}>
        <FontText style={[styles.text, look]}>{displayText}</FontText>
      </StrokedText>
    </Animated.View>
  );
};

export const MissionsTooltip = ({ displayText = '', containerStyle, animationState }: TooltipProps) => {
  const source = useAppSelector((state) => selectAssets(state, 'MISSIONS_FEATURE').TOOLTIP_BACKING);
  // `wide` is spread last so that it replaces the caller's size: a box of rf(200) by rf(54) at
  // right 9% becomes rf(230) by rf(65) at 11%. For short texts the spread value is false, which
  // adds nothing.
  const box = { ...containerStyle, ...(displayText.length > LONG_TEXT && styles.wide) };
  return <PictureTooltip {...{ source, displayText, animationState }} containerStyle={box} look={styles.missions} />;
};

/** Shown beside the events icon, without sliding. */
export const EventsTooltip = ({ displayText, containerStyle }: TooltipProps) => {
  const base = useAppSelector(({ app }) => app.assetsUrls?.ImagesCdnBaseUrl);
  const source = base ? { uri: base + EVENTS_BACKING } : undefined;
  // Here the caller's style comes last, so it can replace the bottom padding that keeps the text
  // off the tip.
  const box = { ...styles.aboveTip, ...containerStyle };
  return <PictureTooltip {...{ source, displayText }} containerStyle={box} look={styles.events} />;
};

const styles = StyleSheet.create({
  box: { position: 'absolute', zIndex: 200, alignItems: 'center', justifyContent: 'center' },
  wide: { width: rf(230), height: rf(65), right: '11%' },
  /** The picture's lowest fifth is its tip. */
  aboveTip: { paddingBottom: rf(10) },
  holder: { maxWidth: '86%' },
  text: { color: palette.common[1], fontStyle: 'italic', textAlign: 'center' },
  missions: { fontSize: rf(10.5), fontWeight: '600' },
  events: { fontSize: rf(13), lineHeight: rf(16), fontWeight: '800' },
});
