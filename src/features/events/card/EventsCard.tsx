/*
 * Puts an event's card on its podium and holds whether its details are open. The item and the
 * merged assets give one look, which the face and the detail panel share. Opening adds the panel
 * to the row, which makes the card wider; the layout callback notices this and asks the row to
 * bring the new right edge into view. A preselected card goes the same way, started by timers.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import type { CardRow } from '#/features/events/screen/useCardRow';
import { sendEventsEvent } from '#/features/events/sendEventsEvent';
import { useEventsAssets } from '#/features/events/useEventsAssets';
import type { EventItem, EventsFeatureTexts } from '#/shared/eventRecords';
import { EVENTS_EVENT_TYPES } from '#/shared/EventsConstants';
import type { AssetsMap } from '#/state/assetsPackage';
import { CardFace } from './CardFace';
import { onCard } from './cardMetrics';
import { EventsCardDetail } from './EventsCardDetail';
import { generateEventsCardDataRendering } from './generateEventsCardDataRendering';

const OPEN_AFTER_MS = 700;
/**
 * Later than the opening, which leaves 300 ms for the panel to be laid out before the row moves.
 */
const SCROLL_AFTER_MS = 1000;

type Props = {
  item: EventItem;
  eventsAssets: AssetsMap;
  texts?: EventsFeatureTexts | null;
  /** Preselected by `ecid`: the card opens by itself and the row scrolls to it. */
  defaultOpen: boolean;
  row: CardRow;
};

/** One event on its podium. A press opens its details beside it. */
export const EventsCard = ({ item, eventsAssets, texts, defaultOpen, row }: Props) => {
  // The event's own package is spread last, so its pictures replace shared ones with the same key.
  const assets = { ...eventsAssets, ...useEventsAssets(item.assetsPackageId) };
  const look = generateEventsCardDataRendering(item, assets);
  const [isOpen, setOpen] = useState(false);
  const x = useRef(0);
  const { eventId } = item;

  useEffect(() => {
    if (isOpen) sendEventsEvent(EVENTS_EVENT_TYPES.EVENTS_OPEN_EVENT_CARD, { eventId });
  }, [isOpen, eventId]);

  // Reads the position when the timer fires, not when it was set, and keeps `row` out of the
  // effect's dependencies, where a new object would restart the timers.
  const scrollHere = useEffectEvent(() => row.scrollToCard(x.current));
  useEffect(() => {
    if (!defaultOpen) return undefined;
    const timers = [setTimeout(() => setOpen(true), OPEN_AFTER_MS), setTimeout(() => scrollHere(), SCROLL_AFTER_MS)];
    return () => timers.forEach((timer) => clearTimeout(timer));
  }, [defaultOpen]);

  const width = useRef(0);
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // `onLayout` also fires when a neighbour opens; only its own panel makes it wider.
    if (isOpen && layout.width > width.current + 1) row.reveal(layout.x + layout.width);
    // Stored after the comparison above, which needs the previous width. The extra 1 there ignores
    // small rounding differences.
    x.current = layout.x;
    width.current = layout.width;
  };

  return (
    <View style={styles.card} onLayout={onLayout}>
      <View>
        <Picture source={look.PodiumBottom} style={styles.podium} />
        <Picture source={look.PodiumLightBottom} resizeMode="stretch" style={styles.light} />
        <CardFace item={item} renderElements={look} texts={texts} onPress={() => setOpen(true)} />
      </View>
      {isOpen && (
        <EventsCardDetail item={item} renderElements={look} eventsAssets={assets} onClose={() => setOpen(false)} />
      )}
    </View>
  );
};

/**
 * The podium is 124 wide under a face of 100, so it sticks out 12 on each side, within the padding
 * of 14.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', marginTop: onCard(4), paddingHorizontal: onCard(14), zIndex: 0 },
  podium: { position: 'absolute', alignSelf: 'center', bottom: -onCard(28), width: onCard(124), height: onCard(36) },
  light: { position: 'absolute', alignSelf: 'center', bottom: -onCard(10), width: onCard(150), height: onCard(70) },
});
