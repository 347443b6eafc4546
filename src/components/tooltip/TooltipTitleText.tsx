/*
 * Renders the words of a tooltip in the look of the edition: gradient lines for plix, plain ones
 * otherwise. TooltipTitleText stacks title, divider and subtitle, while GradientLine and
 * TooltipDivider are also exported for tooltips that lay out their own content.
 */
import divider from '@edition/images/Level_Up/Light_Divider.png';
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { GradientText } from '#/components/text/GradientText';
import type { GradientTextProps } from '#/components/text/types';
import { generateRender } from '#/shared/editions';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import type { TooltipProps } from './types';

type LineProps = { style: GradientTextProps['style']; children?: string };

const PlainLine = ({ style, children }: LineProps) => <FontText style={style}>{children}</FontText>;

/**
 * Puts the text in upper case itself, while PlainLine relies on `textTransform`. It brings
 * `styles.line` along for callers that pass only their own styles.
 */
export const GradientLine = ({ style, children }: LineProps) => (
  <GradientText style={[styles.line, style]}>{children?.toUpperCase()}</GradientText>
);

/**
 * Evaluated while the module loads, so it has to stay below both components it chooses from.
 */
const Line = generateRender({ default: PlainLine, plix: GradientLine });

export const TooltipDivider = ({ dividerStyle }: Pick<TooltipProps, 'dividerStyle'>) => (
  <Picture source={divider} resizeMode="stretch" style={[styles.divider, dividerStyle]} />
);

/** A tooltip's title, with an optional divider and subtitle. */
export const TooltipTitleText = (props: TooltipProps) => {
  // An empty `subTitle` counts as none; Boolean turns it into false, so no bare string ends up
  // inside a View.
  const { displayText, subTitle, titleStyle, subTitleStyle, showDivider, dividerStyle } = props;
  return (
    <View style={styles.words}>
      <Line style={[styles.line, styles.title, titleStyle]}>{displayText}</Line>
      {showDivider && <TooltipDivider dividerStyle={dividerStyle} />}
      {Boolean(subTitle) && (
        <View style={styles.belowTitle}>
          <Line style={[styles.line, styles.subTitle, subTitleStyle]}>{subTitle}</Line>
        </View>
      )}
    </View>
  );
};

/**
 * `flexShrink` lets long words wrap beside the picture in Tooltip's row instead of pushing past
 * its edge.
 */
const styles = StyleSheet.create({
  words: { flexShrink: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 6 },
  line: { color: palette.common[1], fontWeight: '600', textAlign: 'center', textTransform: 'uppercase' },
  title: { fontSize: rf(14) },
  subTitle: { fontSize: rf(10) },
  belowTitle: { marginTop: generateRender({ default: 0, plix: 8 }) },
  divider: { width: '90%', height: rf(8) },
});
