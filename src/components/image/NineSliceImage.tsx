import { type ElementType, type ReactNode, useState } from 'react';
import {
  type DimensionValue,
  type ImageResizeMode,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import type { NineSliceMetadata } from './NineSliceMetadata';
import { Picture } from './Picture';
import { SlicedPicture } from './SlicedPicture';
import { type SlicedPictureProps, slices } from './slices';

type Size = { width: number; height: number };

type Props = {
  source: SlicedPictureProps['source'];
  ibw: NineSliceMetadata;
  style?: StyleProp<ViewStyle | ImageStyle>;
  /** Style of the children's container. */
  innerStyle?: StyleProp<ViewStyle>;
  innerProps?: ViewProps;
  /** For pictures that are not sliced; they are stretched to fill the element by default. */
  resizeMode?: ImageResizeMode;
  imageStyle?: StyleProp<ImageStyle>;
  /** Points per pixel of the `ibw` metadata. `widthScale` multiplies it horizontally. */
  manualAssetScale?: number;
  widthScale?: number;
  drawOverChild?: boolean;
  /** The root component, such as `Animated.View`. */
  as?: ElementType;
  asComponentProps?: object;
  alt?: string;
  testID?: string;
  /** A render function receives the size of the inner box. */
  children?: ReactNode | ((size: Size) => ReactNode);
};

const percent = (part: number, whole: number): DimensionValue => `${(part / whole) * 100}%`;

/** A picture that stretches to any size while its corners and borders keep their size. It can hold children. */
export const NineSliceImage = ({
  source,
  ibw,
  style,
  innerStyle,
  innerProps,
  resizeMode = 'stretch',
  imageStyle,
  manualAssetScale: scale = 1,
  widthScale = 1,
  drawOverChild = false,
  as: Element = View,
  asComponentProps,
  alt,
  testID,
  children,
}: Props) => {
  const [innerSize, setInnerSize] = useState<Size>();
  const { dimensions, optical, content } = ibw;
  const cut = slices(ibw, scale, widthScale);

  /** The picture's invisible margin lies outside the element. */
  const visible = {
    width: dimensions.width - optical.left - optical.right,
    height: dimensions.height - optical.top - optical.bottom,
  };
  const outside: ViewStyle = cut
    ? {
        top: -optical.top * scale,
        bottom: -optical.bottom * scale,
        left: -optical.left * scale * widthScale,
        right: -optical.right * scale * widthScale,
      }
    : {
        top: percent(-optical.top, visible.height),
        bottom: percent(-optical.bottom, visible.height),
        left: percent(-optical.left, visible.width),
        right: percent(-optical.right, visible.width),
      };
  const toContent = (side: keyof typeof optical, sideScale: number): DimensionValue => {
    const inset = (content?.[side] ?? optical[side]) - optical[side];
    return cut ? inset * sideScale : percent(inset, visible.width);
  };
  const inside: ViewStyle = {
    flexGrow: 1,
    paddingTop: toContent('top', scale),
    paddingBottom: toContent('bottom', scale),
    paddingLeft: toContent('left', scale * widthScale),
    paddingRight: toContent('right', scale * widthScale),
  };

  const picture = (
    <View style={[styles.picture, outside]} pointerEvents="none">
      {cut ? (
        <SlicedPicture source={source} {...cut} />
      ) : (
        <Picture source={source} resizeMode={resizeMode} style={[StyleSheet.absoluteFill, imageStyle]} alt={alt} />
      )}
    </View>
  );
  const isFunction = typeof children === 'function';

  return (
    <Element testID={testID} {...asComponentProps} style={style}>
      {!drawOverChild && picture}
      {children !== undefined && (
        <View
          {...innerProps}
          style={[inside, innerStyle]}
          onLayout={isFunction ? ({ nativeEvent }) => setInnerSize(nativeEvent.layout) : innerProps?.onLayout}
        >
          {isFunction ? innerSize && children(innerSize) : children}
        </View>
      )}
      {drawOverChild && picture}
    </Element>
  );
};

const styles = StyleSheet.create({ picture: { position: 'absolute' } });
