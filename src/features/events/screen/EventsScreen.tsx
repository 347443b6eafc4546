/*
 * Lays out the events screen: a background, the info button and a horizontal row of cards. The
 * events come from the polling hook, and the feature's package id selects the pictures shared by
 * the whole screen. A query parameter can choose one card to start open, and the cards receive a
 * handle with which they scroll the row.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { EventsCard } from '#/features/events/card/EventsCard';
import { EventsInfo } from '#/features/events/info/EventsInfo';
import { useEventsAssets } from '#/features/events/useEventsAssets';
import { getText } from '#/services/texts/getText';
import { hp, responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { useCardRow } from './useCardRow';
import { useCheckEventsQueryParam } from './useCheckEventsQueryParam';
import { useEvents } from './useEvents';

/** The player's events as a row of cards. */
export const EventsScreen = () => {
  // `texts` is null until a reply has arrived, so the message for an empty list waits for the
  // texts and does not flash up during loading.
  const { events = [], assetsPackageId, texts } = useEvents().eventsFeatureState;
  const assets = useEventsAssets(assetsPackageId);
  // The index is -1 when no event matches, and then no card starts open.
  const { selectedCardIndex } = useCheckEventsQueryParam(events);
  // `scrollProps` must go to the ScrollView that holds the cards: it carries the ref and the
  // scroll listener on which `row` depends.
  const { row, scrollProps } = useCardRow();

  return (
    <View testID="events-screen" style={styles.screen}>
      <Picture source={assets.EVENTS_BACKGROUND} resizeMode="cover" style={styles.background} />
      <EventsInfo eventsAssets={assets} eventsTexts={texts} />
      {texts && events.length === 0 && (
        <FontText weight={800} style={styles.none}>
          {getText('EVENTS_COMING_TOOLTIP')}
        </FontText>
      )}
      <ScrollView {...scrollProps} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {events.map((item, index) => (
          <EventsCard
            key={item.eventId}
            item={item}
            eventsAssets={assets}
            texts={texts}
            defaultOpen={index === selectedCardIndex}
            row={row}
          />
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  background: { position: 'absolute', top: -wp(4), width: '100%', height: hp(100) },
  none: {
    position: 'absolute',
    top: '52%',
    width: '100%',
    fontSize: rf(22),
    textAlign: 'center',
    textTransform: 'uppercase',
    textShadowColor: 'rgba(0, 0, 0, 0.85)',
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 4,
  },
  row: { alignItems: 'center', paddingLeft: 25, paddingRight: 100, paddingVertical: hp(2) },
});
