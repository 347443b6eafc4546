import { ScrollView, StyleSheet, View } from 'react-native';
import { Picture } from '../../../components/image/Picture';
import { hp, wp } from '../../../theme/responsiveSize';
import { EventsCard } from '../card/EventsCard';
import { EventsInfo } from '../info/EventsInfo';
import { useEventsAssets } from '../useEventsAssets';
import { useCardRow } from './useCardRow';
import { useCheckEventsQueryParam } from './useCheckEventsQueryParam';
import { useEvents } from './useEvents';

/** The player's events as a row of cards. */
export const EventsScreen = () => {
  const { events = [], assetsPackageId, texts } = useEvents().eventsFeatureState;
  const assets = useEventsAssets(assetsPackageId);
  const { selectedCardIndex } = useCheckEventsQueryParam(events);
  const { row, scrollProps } = useCardRow();

  return (
    <View testID="events-screen" style={styles.screen}>
      <Picture source={assets.EVENTS_BACKGROUND} resizeMode="cover" style={styles.background} />
      <EventsInfo eventsAssets={assets} eventsTexts={texts} />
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
  row: { alignItems: 'center', paddingLeft: 25, paddingRight: 100, paddingVertical: hp(2) },
});
