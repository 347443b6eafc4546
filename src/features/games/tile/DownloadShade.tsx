import { type ComponentProps, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, G, Mask, Svg, SvgImage } from '#/components/drawing/canvas';
import { palette } from '#/theme/palette';

const RADIUS = 40;
const ROUND = 2 * Math.PI * RADIUS;
/** Masks by the icon's alpha, not its luminance. */
const BY_SHAPE = { maskType: 'alpha' } as ComponentProps<typeof Mask>['style'];

type Props = { icon: string; progress: number };

/**
 * Download progress on a game's icon: darkens the remaining part clockwise. The pie is a circle with a very thick
 * stroke.
 */
export const DownloadShade = ({ icon, progress }: Props) => {
  const id = useId();
  return (
    <View role="progressbar" aria-valuenow={progress} aria-valuemin={0} aria-valuemax={100} style={styles.shade}>
      <Svg viewBox="0 0 100 100" preserveAspectRatio="none" width="100%" height="100%">
        <Mask id={id} style={BY_SHAPE}>
          <SvgImage href={icon} width={100} height={100} preserveAspectRatio="none" />
        </Mask>
        <G mask={`url(#${id})`}>
          <Circle
            cx={50}
            cy={50}
            r={RADIUS}
            fill="none"
            stroke={palette.common[0]}
            strokeOpacity={0.5}
            strokeWidth={2 * RADIUS}
            strokeDasharray={[ROUND * (1 - progress / 100), ROUND]}
            transform={`rotate(${progress * 3.6 - 90} 50 50)`}
          />
        </G>
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({ shade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
