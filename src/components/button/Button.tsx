import { type ReactNode } from 'react';
import {
  type ImageResizeMode,
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Picture, type PictureSource } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import { StrokedText } from '#/components/text/StrokedText';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import type { TextLook } from '#/theme/themeStyles';
import { dimWhenPressed } from './dimWhenPressed';
import { useLeadingDebounce } from './useLeadingDebounce';

type Props = {
  /** The background picture. */
  imageSource?: PictureSource;
  imageStyle?: StyleProp<ImageStyle>;
  resizeMode?: ImageResizeMode;
  /** An array renders one line per item. */
  label?: string | string[];
  /** For screen readers, where the label alone does not say what the button does. */
  spokenName?: string;
  /** Its `marginBottom` lifts the whole content. */
  textStyle?: StyleProp<TextLook>;
  /** The label's outline colour: one of `BUTTON_STROKES`. */
  textStroke?: string;
  onPress: () => void;
  disabled?: boolean;
  /** Accepts the first of rapid repeated presses and ignores the rest. */
  isDebounce?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  buttonIcon?: PictureSource;
  buttonIconStyle?: StyleProp<ImageStyle>;
  testID?: string;
  /** Rendered below the label. */
  children?: ReactNode;
};

const QUIET_TIME = 500;
const ICON_SIZE = tabletPhone(34, 28);

const styles = StyleSheet.create({
  face: { width: rf(150), height: rf(48), alignItems: 'center', justifyContent: 'center' },
  content: { alignItems: 'center', justifyContent: 'center' },
  /** To the middle of the picture's face, which has a thick lower edge and a shadow below it. */
  onFace: { top: '-4%' },
  icon: { width: ICON_SIZE, height: ICON_SIZE, marginTop: 2, alignSelf: 'center' },
  label: { fontSize: rf(18), textAlign: 'center', zIndex: 9 },
});

/** The app's button: a picture with an outlined label. */
export const Button = ({
  imageSource,
  imageStyle,
  resizeMode = 'contain',
  label,
  spokenName,
  textStyle,
  textStroke = palette.secondary[0],
  onPress,
  disabled = false,
  isDebounce = false,
  containerStyle,
  buttonIcon,
  buttonIconStyle,
  testID,
  children,
}: Props) => {
  const debounce = useLeadingDebounce(QUIET_TIME);
  const lines = [label ?? []].flat();
  const { marginTop, marginBottom } = StyleSheet.flatten(textStyle) ?? {};
  const isPlaced = marginTop !== undefined || marginBottom !== undefined;
  return (
    <Pressable
      testID={testID}
      role="button"
      aria-label={spokenName}
      disabled={disabled}
      onPress={() => (isDebounce ? debounce(onPress) : onPress())}
      style={dimWhenPressed(containerStyle)}
    >
      <View style={[styles.face, imageStyle as StyleProp<ViewStyle>]}>
        {imageSource !== undefined && (
          <Picture source={imageSource} resizeMode={resizeMode} style={StyleSheet.absoluteFill} />
        )}
        <View
          style={[
            styles.content,
            !isPlaced && styles.onFace,
            { flexDirection: children ? 'column' : 'row', marginBottom },
          ]}
        >
          {buttonIcon !== undefined && <Picture source={buttonIcon} style={[styles.icon, buttonIconStyle]} />}
          {lines.length > 0 && (
            <StrokedText strokeWidth={0.2} strokeColor={disabled ? palette.common[4] : textStroke}>
              {lines.map((line) => (
                <RichText key={line} weight={700} style={[styles.label, textStyle]}>
                  {line}
                </RichText>
              ))}
            </StrokedText>
          )}
          {children}
        </View>
      </View>
    </Pressable>
  );
};
