import { createContext, use, useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, type ScrollView, type ScrollViewProps, StyleSheet, View, type ViewStyle } from 'react-native';
import { ScrollViewWithCustomBar } from '#/components/scroll/ScrollViewWithCustomBar';
import { IS_ANDROID } from '#/platform/device/platformChecks';
import { measureInApp } from '#/platform/measure';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

/** Space above a scrolled-to input, which keeps its label visible. */
const LABEL_HEIGHT = rf(16);

const ScrollToTop = createContext<(view: View | null) => void>(() => {});

/**
 * Returns a function that scrolls an input to the top of its form, so that the keyboard does not hide what is below.
 */
export const useScrollToTop = () => use(ScrollToTop);

/** Keeps a view's content out of the part that Android's keyboard hides. iOS scroll views make room themselves. */
const useRoomForKeyboard = () => {
  const frame = useRef<View>(null);
  const [room, setRoom] = useState<ViewStyle>();
  useEffect(() => {
    if (!IS_ANDROID) return undefined;
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
        measureInApp(frame.current, (_x, y, _width, height) => {
          const free = endCoordinates.screenY - y;
          // Without the limit a view that is as high as its content would grow by the padding, or behind the keyboard.
          setRoom({ maxHeight: Math.max(height, free), paddingBottom: Math.max(0, height - free) });
        }),
      ),
      Keyboard.addListener('keyboardDidHide', () => setRoom(undefined)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return { frame, room };
};

/**
 * A form's scroll view, with a scroll bar. In landscape the keyboard covers half the screen: the focused field stays
 * above it, and a button takes one press even while the keyboard is open.
 */
export const KeyboardScrollView = ({ style, children, ...rest }: ScrollViewProps) => {
  const { frame, room } = useRoomForKeyboard();
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const scrollOuterToTop = useScrollToTop();
  const scrollToTop = useCallback(
    (view: View | null) => {
      const scrollTo = (_x: number, y: number) => scroll.current?.scrollTo({ y: y - LABEL_HEIGHT, animated: false });
      if (content.current) view?.measureLayout(content.current, scrollTo);
      scrollOuterToTop(view);
    },
    [scrollOuterToTop],
  );
  return (
    <View ref={frame} style={[styles.frame, room, style]}>
      <ScrollViewWithCustomBar
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
        {...rest}
        ref={scroll}
      >
        <View ref={content} collapsable={false}>
          <ScrollToTop value={scrollToTop}>{children}</ScrollToTop>
        </View>
      </ScrollViewWithCustomBar>
    </View>
  );
};

const styles = StyleSheet.create({ frame: { flexGrow: 1, flexShrink: 1 } });
