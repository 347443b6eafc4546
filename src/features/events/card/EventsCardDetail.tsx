/*
 * Draws the panel beside an open card in three parts: headings, a scrolling description with an
 * optional link to the rules, and the entries with a logo. Its texts come from the event and its
 * pictures from the look that the face uses too. It fades and slides in when mounted, and holds no
 * open state: the close button only calls `onClose`, and the parent unmounts it without a closing
 * animation.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useGlide } from '#/components/animation/useGlide';
import { IconButton } from '#/components/button/IconButton';
import { Picture } from '#/components/image/Picture';
import { ScrollViewWithCustomBar } from '#/components/scroll/ScrollViewWithCustomBar';
import { FontText } from '#/components/text/FontText';
import { openExternalUrl } from '#/platform/links';
import { getText } from '#/services/texts/getText';
import type { EventItem } from '#/shared/eventRecords';
import type { AssetsMap } from '#/state/assetsPackage';
import { DETAIL_WIDTH, FACE_HEIGHT, onCard } from './cardMetrics';
import { EntriesCounter } from './EntriesCounter';
import type { RenderElements } from './generateEventsCardDataRendering';

/** The panel slides out from behind the face. */
const useAppearing = () => {
  // One value drives both the fade and the shift, so they stay in step: at 0.5 the panel is half
  // opaque and still 25 hundredths of the face's width to the left of its place.
  const opacity = useGlide(1, 250, 0);
  return {
    opacity,
    transform: [{ translateX: opacity.interpolate({ inputRange: [0, 1], outputRange: [-onCard(50), 0] }) }],
  };
};

type Props = { item: EventItem; renderElements: RenderElements; eventsAssets: AssetsMap; onClose: () => void };

/** Beside an open card: what the event is about, its rules and the player's entries. */
export const EventsCardDetail = ({ item, renderElements, eventsAssets, onClose }: Props) => {
  // An event without texts yields empty headings instead of an error.
  const { cardDetailsIntro, cardDetailsTitle, cardDetailsDescription, rulesLink } = item.texts ?? {};
  // The link is written only when it has a URL. Its lead-in is trimmed and given one space on each
  // side, so "Read the rules " does not leave a double gap before the underlined word. That word
  // comes from the app's own texts, so the link can be pressed even if the lead-in is missing.
  return (
    <Animated.View testID={`event-detail-${item.eventId}`} style={[styles.panel, useAppearing()]}>
      <Picture source={renderElements.BackgroundDetail} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <View style={styles.head}>
        <FontText weight={700} numberOfLines={1} style={styles.intro}>
          {cardDetailsIntro}
        </FontText>
        <FontText weight={800} numberOfLines={2} style={styles.title}>
          {cardDetailsTitle}
        </FontText>
      </View>
      <View style={styles.body}>
        <ScrollViewWithCustomBar contentContainerStyle={styles.scrolled}>
          <FontText weight={500} style={styles.description}>
            {cardDetailsDescription}
            {rulesLink?.url ? (
              <>
                {` ${rulesLink.text?.trim() ?? ''} `}
                <FontText weight={700} style={styles.link} onPress={() => openExternalUrl(rulesLink.url)}>
                  {getText('EVENTS_HERE_LABEL')}
                </FontText>
              </>
            ) : null}
          </FontText>
        </ScrollViewWithCustomBar>
      </View>
      <View style={styles.foot}>
        <EntriesCounter renderElements={renderElements} item={item} />
        <Picture source={eventsAssets.EVENTS_DETAIL_CARD_LOGO} style={styles.logo} />
      </View>
      <IconButton
        label="Close"
        source={eventsAssets.EVENTS_DETAIL_CLOSE_BUTTON}
        sign="×"
        size={onCard(26)}
        onPress={onClose}
        style={styles.close}
      />
    </Animated.View>
  );
};

/**
 * The negative margin tucks the panel's left edge under the face, and `zIndex: -1` keeps it behind
 * although it is rendered later. The three heights add up to 100 %, so a long description has to
 * scroll inside its half.
 */
const styles = StyleSheet.create({
  panel: { width: DETAIL_WIDTH, height: FACE_HEIGHT, marginLeft: -onCard(6), zIndex: -1 },
  head: { height: '25%', justifyContent: 'center', paddingTop: onCard(2), paddingHorizontal: onCard(18) },
  intro: { fontSize: onCard(8), lineHeight: onCard(10), textAlign: 'center' },
  title: { fontSize: onCard(11), lineHeight: onCard(13), textAlign: 'center', textTransform: 'uppercase' },
  body: { height: '50%', paddingVertical: onCard(3), paddingLeft: onCard(16), paddingRight: onCard(8) },
  scrolled: { paddingRight: onCard(7) },
  description: { fontSize: onCard(8.4), lineHeight: onCard(11.5) },
  link: { textDecorationLine: 'underline' },
  foot: {
    height: '25%',
    flexDirection: 'row',
    paddingBottom: onCard(4),
    paddingLeft: onCard(16),
    paddingRight: onCard(6),
  },
  logo: { width: '30%' },
  close: { position: 'absolute', top: -onCard(8), right: -onCard(8) },
});
