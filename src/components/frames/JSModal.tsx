/*
 * Lays a popup over its parent and moves it vertically as `isVisible` changes. `useSlide` supplies
 * the animated position and decides how long the frame stays mounted, while `useDialogFocus`
 * receives the same flag and gives the ref for the frame. The close button and, if enabled, the
 * back key both end in `onBackButtonPress`; the frame never hides itself, so the parent has to set
 * `isVisible` to false.
 */
import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import { useDialogFocus } from '#/platform/focus';
import { TestIds } from '#/shared/testIds';
import { palette } from '#/theme/palette';
import { useThemeContext } from '#/theme/ThemeContext';
import { CloseButton } from './CloseButton';
import { DeclarativeBackHandler } from './DeclarativeBackHandler';
import { useSlide } from './useSlide';

export type JSModalProps = {
  isVisible: boolean;
  children?: ReactNode;
  /** From the screen's edges to the frame. */
  insets?: { top?: number; left?: number; right?: number; bottom?: number };
  /**
   * 0 counts as unset and becomes 1.
   */
  zIndex?: number;
  /** Says the opposite of its name: true lets the back key close the popup. Otherwise the screen behind handles it. */
  disableBackDismiss?: boolean;
  /** Also called by the close button. */
  onBackButtonPress?: () => unknown;
  /**
   * Applied last to the outer frame, so it can override the insets and the overlay colour. A
   * `transform` here would replace the slide.
   */
  style?: StyleProp<ViewStyle>;
  modalContainerStyle?: StyleProp<ViewStyle>;
  /**
   * `hasMargin` is applied after it, so a plain `margin` given here is lost even when `hasMargin`
   * is 0.
   */
  closeButtonStyle?: StyleProp<ViewStyle>;
  hideOverlay?: boolean;
  hideCloseButton?: boolean;
  disableDefaultPadding?: boolean;
  /** Margin around the close button. */
  hasMargin?: number;
};

/** The frame of every popup. Slides up when it opens, and down before it unmounts. */
export const JSModal = ({
  isVisible,
  children,
  insets,
  zIndex,
  disableBackDismiss = false,
  onBackButtonPress,
  style,
  modalContainerStyle,
  closeButtonStyle,
  hideOverlay = false,
  hideCloseButton = false,
  disableDefaultPadding = false,
  hasMargin = 0,
}: JSModalProps) => {
  const theme = useThemeContext();
  // `isDrawn` stays true during the slide out, so the children keep their state until it ends.
  const { slide, isDrawn } = useSlide(isVisible);
  const frame = useDialogFocus(isVisible);
  // Has to stay below the hooks, which React needs to run in the same order on every render.
  if (!isDrawn) return null;

  // With a height of 800, a slide of 0 puts the frame 800 points down, 0.25 puts it at 600 and 1
  // at its place.
  const translateY = slide.interpolate({ inputRange: [0, 1], outputRange: [getDeviceWidthHeight().height, 0] });
  return (
    <Animated.View
      ref={frame}
      role="dialog"
      aria-modal
      testID={TestIds.MODAL_CONTAINER_VIEW}
      style={[
        StyleSheet.absoluteFill,
        insets,
        { zIndex: zIndex || 1, backgroundColor: hideOverlay ? undefined : palette.common[23] },
        { transform: [{ translateY }] },
        style,
      ]}
    >
      {disableBackDismiss && <DeclarativeBackHandler handler={onBackButtonPress} />}
      <View style={[styles.content, !disableDefaultPadding && styles.padding, modalContainerStyle]}>
        {!hideCloseButton && (
          <CloseButton
            testID={TestIds.MODAL_CLOSE_BUTTON}
            onPress={() => onBackButtonPress?.()}
            style={[theme.JSModal.CloseButton, closeButtonStyle, { margin: hasMargin }]}
          />
        )}
        {children}
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  padding: { paddingVertical: 40, paddingHorizontal: 60 },
});
