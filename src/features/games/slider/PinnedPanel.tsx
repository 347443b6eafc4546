/*
 * Lays the slides of lobby banners over each other and connects them to the timer, the swipe
 * gesture and the dots. The interval hook owns the selected slide; dots and swipes both change it
 * through that hook. A touch on a banner counts as a press only if the gesture hook saw no drag.
 * With no slides the selected index is -1 and the panel stays empty but keeps its size.
 */
import { StyleSheet, View } from 'react-native';
import { useIsAfterFirstPaint } from '#/components/useIsAfterFirstPaint';
import { useAppSelector } from '#/state/store';
import { androidIos, tabletPhone } from '#/theme/deviceChoice';
import { LobbyLayoutMetrics } from '#/theme/lobbyMetrics';
import { hp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { BannerSlide } from './BannerSlide';
import { SliderIndicator } from './SliderIndicator';
import { useBannerPress } from './useBannerPress';
import { useCreateSliderInterval } from './useCreateSliderInterval';
import { usePanGestureHandler } from './usePanGestureHandler';

/** The banners beside the games, up to three slides of them. */
export const PinnedPanel = () => {
  const theme = useThemeContext().PinnedPanel;
  const slides = useAppSelector(({ promotions }) => promotions.lobbyNews) ?? [];
  const { selectedSlide, onDotPress, onSlideGesture } = useCreateSliderInterval(slides.length);
  // Dragging also ends in a press on some platforms, so each banner asks `isPress()` before it
  // acts.
  const { panHandlers, isPress } = usePanGestureHandler(onSlideGesture);
  const pressBanner = useBannerPress();
  // Until the first paint only the selected slide is mounted, which keeps the other pictures from
  // delaying it. Afterwards all of them mount and remain.
  const hasAllSlides = useIsAfterFirstPaint();
  // A single slide has nothing to switch to, so it gets neither dots nor the wrapper style that
  // goes with them.
  const hasDots = slides.length > 1;
  return (
    <View {...panHandlers} style={[styles.panel, hasDots ? theme.BannerWrapper : theme.BannerWrapperSingle]}>
      {slides.map(
        (banners, index) =>
          (hasAllSlides || index === selectedSlide) && (
            <BannerSlide
              // oxlint-disable-next-line react/no-array-index-key -- slides have no id
              key={index}
              banners={banners}
              isShown={index === selectedSlide}
              onPress={(banner, bannerNumber) => isPress() && pressBanner(banner, index + 1, bannerNumber)}
            />
          ),
      )}
      {hasDots && <SliderIndicator slideCount={slides.length} {...{ selectedSlide, onDotPress }} />}
    </View>
  );
};

const styles = StyleSheet.create({
  panel: {
    width: hp(tabletPhone(32.5, 35)),
    height: LobbyLayoutMetrics.lobbyContentHeight * tabletPhone(0.87, 0.9),
    marginLeft: tabletPhone(androidIos('-1%', 0), '2%'),
    marginRight: tabletPhone(hp(androidIos(2, 1)), 0),
  },
});
