/*
 * Draws the info button and the full-screen layer with the slides. The hook owns the visibility
 * and the last slide seen; the slider reports each settled slide to it, and the close button lets
 * it decide how the tutorial ended. The slider is mounted only while the layer is visible, so its
 * carousel starts afresh at each opening.
 */
import { StyleSheet, View } from 'react-native';
import { IconButton } from '#/components/button/IconButton';
import { InfoButton } from '#/components/button/InfoButton';
import { FullScreenLayer } from '#/components/frames/FullScreenLayer';
import { Picture } from '#/components/image/Picture';
import type { EventsFeatureTexts } from '#/shared/eventRecords';
import type { AssetsMap } from '#/state/assetsPackage';
import { tabletPhone } from '#/theme/deviceChoice';
import { hp, wp } from '#/theme/responsiveSize';
import { EventsInfoSliders } from './EventsInfoSliders';
import { useEventsTutorial } from './useEventsTutorial';

/**
 * Also sets how far the button hangs over the frame's corner: a size of 55 gives an offset of 11.
 */
const CLOSE = tabletPhone(wp(7), 55);

type Props = { eventsAssets: AssetsMap; eventsTexts?: EventsFeatureTexts | null };

/** The info button and the slides that explain the events. */
export const EventsInfo = ({ eventsAssets: assets, eventsTexts }: Props) => {
  // `lastSlide` is kept here and not in the slider, because dismissing needs it and the slider
  // unmounts on closing.
  const { showInfoScreen, lastSlide, setLastSlide, openInfoScreen, dismissInfoScreen } = useEventsTutorial();
  return (
    <>
      <InfoButton label="How events work" source={assets.EVENTS_TUTORIAL_INFO_ICON} onPress={openInfoScreen} />
      <FullScreenLayer isVisible={showInfoScreen}>
        <View testID="events-info" style={styles.frame}>
          <Picture source={assets.EVENTS_TUTORIAL_INFO_MODAL_BG} resizeMode="stretch" style={StyleSheet.absoluteFill} />
          <View style={styles.right}>
            {showInfoScreen && (
              <EventsInfoSliders assets={assets} texts={eventsTexts} lastSlide={lastSlide} onSlide={setLastSlide} />
            )}
          </View>
          <IconButton
            label="Close"
            source={assets.EVENTS_TUTORIAL_CLOSE_ICON}
            sign="×"
            size={CLOSE}
            onPress={dismissInfoScreen}
            style={styles.close}
          />
        </View>
      </FullScreenLayer>
    </>
  );
};

/**
 * The right column takes 1.2 / 2.2, about 54.5%, of the frame. Of a width of `wp(78)` that is
 * roughly `wp(42.5)`, just enough for slides of `wp(40)`; change these widths together.
 */
const styles = StyleSheet.create({
  frame: { width: wp(78), height: Math.min(wp(41.5), hp(88)), alignItems: 'flex-end' },
  right: { flex: 1, width: `${(100 * 1.2) / 2.2}%`, paddingVertical: wp(2.5) },
  close: { position: 'absolute', top: -CLOSE / 5, right: -CLOSE / 5 },
});
