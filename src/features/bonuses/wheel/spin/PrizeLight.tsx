/*
 * Draws two sectors that together fill the wheel's circle, one bright for the prize and one shaded
 * for the rest. Their outlines are computed once on loading, and the caller fades the whole layer
 * through `brightness`.
 */
import { Animated } from 'react-native';
import { Path, Svg } from '#/components/drawing/canvas';
import { useThemeContext } from '#/theme/ThemeContext';
import { SLOT_DEGREES } from './spinMotion';
import { PICTURE_SIDE, wheelLayer } from './wheelSize';

/** The slots' outer radius, in the units of the wheel's pictures. */
const RADIUS = 192;
/** The wheel stops one degree past the pointer. */
const MIDDLE = 1;

/**
 * Degree 0 points to the right, giving "192 0", and angles grow clockwise because y runs downwards
 * in SVG.
 */
const onRim = (degrees: number) => {
  const angle = (degrees * Math.PI) / 180;
  return `${RADIUS * Math.cos(angle)} ${RADIUS * Math.sin(angle)}`;
};
const [FROM, TO] = [onRim(MIDDLE - SLOT_DEGREES / 2), onRim(MIDDLE + SLOT_DEGREES / 2)];
const WON = `M0 0L${FROM}A${RADIUS} ${RADIUS} 0 0 1 ${TO}Z`;
/**
 * Starts where the prize sector ends and takes the long way round, hence the large-arc flag 1, so
 * the two sectors meet without overlapping.
 */
const OTHERS = `M0 0L${TO}A${RADIUS} ${RADIUS} 0 1 1 ${FROM}Z`;
/**
 * Puts the origin at the centre of the picture, where both sectors have their tip.
 */
const VIEW_BOX = `${-PICTURE_SIDE / 2} ${-PICTURE_SIDE / 2} ${PICTURE_SIDE} ${PICTURE_SIDE}`;

/** Lights the slot under the pointer and dims the others. */
export const PrizeLight = ({ brightness }: { brightness: Animated.Value }) => {
  // The prize outline is drawn three times, with widths 12, 5 and 2, so that the thinner, stronger
  // lines lie on the wide faint one.
  const { glow, edge, shade } = useThemeContext().DailySpin.PrizeLight;
  return (
    <Animated.View style={[wheelLayer, { opacity: brightness }]}>
      <Svg width="100%" height="100%" viewBox={VIEW_BOX}>
        <Path d={OTHERS} fill={shade} fillOpacity={0.5} />
        <Path
          d={WON}
          fill={glow}
          fillOpacity={0.14}
          stroke={glow}
          strokeOpacity={0.35}
          strokeWidth={12}
          strokeLinejoin="round"
        />
        <Path d={WON} fill="none" stroke={glow} strokeWidth={5} strokeLinejoin="round" />
        <Path d={WON} fill="none" stroke={edge} strokeWidth={2} strokeLinejoin="round" />
      </Svg>
    </Animated.View>
  );
};
