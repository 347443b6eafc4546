/*
 * Shows the info slides in a carousel with a row of dots below. The position is not stored here:
 * the carousel reports where it settled, the parent keeps the number and passes it back, and that
 * lights the dot. Pressing a dot only moves the carousel, so the dots follow once it has settled.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel, type CarouselHandle } from '#/components/carousel/Carousel';
import { CarouselDots } from '#/components/carousel/CarouselDots';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import type { EventsFeatureTexts } from '#/shared/eventRecords';
import type { AssetsMap } from '#/state/assetsPackage';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { SLIDES } from './slides';

const SLIDE_MS = 4000;

type Props = {
  assets: AssetsMap;
  /**
   * While the texts are missing the slides are still built, only without words, so their number
   * stays the same.
   */
  texts?: EventsFeatureTexts | null;
  /**
   * Counted from 1, while the carousel and the dots count from 0; hence the `+ 1` and `- 1` below.
   * Settling on index 3 reports 4, which equals `SLIDES.length` and makes closing count as
   * completion.
   */
  lastSlide: number;
  onSlide: (lastSlide: number) => void;
};

/** Autoplays and stops on the last slide: closing the tutorial there completes it. */
export const EventsInfoSliders = ({ assets, texts, lastSlide, onSlide }: Props) => {
  const carousel = useRef<CarouselHandle>(null);
  // The header is the same on each slide, the rest depends on the topic: "Sweepstakes" reads
  // `infoScreenSweepstakesTitle` and `infoScreenSweepstakesDescription`.
  const slides = SLIDES.map(({ topic, icon }) => (
    <View key={topic} style={styles.slide}>
      <FontText weight={800} style={styles.header}>
        {texts?.infoScreenHeader}
      </FontText>
      <Picture source={assets[icon]} style={styles.icon} />
      <FontText weight={800} style={styles.title}>
        {texts?.[`infoScreen${topic}Title`]}
      </FontText>
      <FontText weight={600} style={styles.description}>
        {texts?.[`infoScreen${topic}Description`]}
      </FontText>
    </View>
  ));
  const drawDot = (isActive: boolean) => (
    <Picture
      source={isActive ? assets.EVENTS_TUTORIAL_SLIDE_INDICATOR_SELECTED : assets.EVENTS_TUTORIAL_SLIDE_INDICATOR}
      style={styles.dot}
    />
  );
  return (
    <>
      <Carousel
        ref={carousel}
        slides={slides}
        slideWidth={wp(40)}
        autoPlayMs={SLIDE_MS}
        onSettle={(index) => onSlide(index + 1)}
        style={styles.carousel}
      />
      <CarouselDots
        total={SLIDES.length}
        activeIndex={lastSlide - 1}
        onPress={(index) => carousel.current?.snapToItem(index)}
        drawDot={drawDot}
      />
    </>
  );
};

const ICON = tabletPhone(125, 80);

/**
 * The slide's content is centred, so the minimum height of the description keeps a short text from
 * shifting the icon and title.
 */
const styles = StyleSheet.create({
  carousel: { flex: 1 },
  slide: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: rf(5) },
  header: { fontSize: rf(13), textAlign: 'center' },
  icon: { width: ICON, height: ICON },
  title: { fontSize: rf(17), textAlign: 'center' },
  description: { minHeight: rf(44), paddingHorizontal: wp(3), fontSize: rf(11), textAlign: 'center' },
  dot: { width: rf(13), height: rf(13), margin: rf(6) },
});
