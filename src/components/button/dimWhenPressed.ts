import { type PressableStateCallbackType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** How controls answer a press, unless their own design names another opacity. */
const PRESSED_OPACITY = 0.5;

/** The style of a `Pressable` that dims while it is pressed. One that is faint already dims further. */
export const dimWhenPressed =
  (style?: StyleProp<ViewStyle>, pressedOpacity = PRESSED_OPACITY) =>
  ({ pressed }: PressableStateCallbackType): StyleProp<ViewStyle> => {
    if (!pressed) return style;
    const { opacity = 1 } = StyleSheet.flatten(style) ?? {};
    return [style, { opacity: Number(opacity) * pressedOpacity }];
  };
