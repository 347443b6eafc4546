/*
 * Draws the front of an event's card as one pressable stack of pictures and texts. The pictures
 * come ready-made in `renderElements`, so only the card type and the gameplay status are examined
 * here: the type chooses between game icons and the top-banner content, the status whether a label
 * lies across the card. The press is handed to the caller, which owns the open state.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { TimeRemainingText } from '#/components/countdown/TimeRemainingText';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { getText } from '#/services/texts/getText';
import { counterTypes, normalizeTimestamp } from '#/shared/countdown';
import type { EventItem, EventsFeatureTexts } from '#/shared/eventRecords';
import { EVENTS_CARD_TYPE as TYPE, EVENTS_GAMEPLAY_STATUS as STATUS } from '#/shared/EventsConstants';
import { FACE_HEIGHT, FACE_WIDTH, onCard } from './cardMetrics';
import { EventsRibbon } from './EventsRibbon';
import { GameImage } from './GameImage';
import type { RenderElements } from './generateEventsCardDataRendering';
import { LiveOpsCard } from './LiveOpsCard';

type Props = {
  item: EventItem;
  /**
   * Roles may be missing. A single game's look, for instance, has no `Title` picture.
   */
  renderElements: RenderElements;
  /**
   * Labels shared by the whole feature; the event's own wording is in `item.texts`.
   */
  texts?: EventsFeatureTexts | null;
  onPress: () => void;
};

/** The front of an event's card. */
export const CardFace = ({ item, renderElements: look, texts, onPress }: Props) => {
  const { cardType, eventGameplayStatus: status } = item;
  // The order of the children is the order of stacking. The glow and shadow frames cover the
  // content and the countdown, while the ribbon and the status label come later and stay on top of
  // the shadow. EXPIRED gets the ended label, and every other status except RUNNING the completed
  // one.
  return (
    <Pressable
      role="button"
      aria-label={item.texts?.cardDetailsTitle}
      testID={`event-card-${item.eventId}`}
      onPress={onPress}
      style={styles.face}
    >
      <Picture source={look.BackgroundCard} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <Picture source={look.BottomCard} resizeMode="stretch" style={styles.strip} />
      <Picture source={look.Title} style={styles.title} />
      {(cardType === TYPE.SINGLE_GAME || cardType === TYPE.MULTIPLE_GAMES) && <GameImage item={item} />}
      <View style={styles.countdown}>
        <TimeRemainingText
          prefix={getText('TIME_REMAINING_PREFIX')}
          until={normalizeTimestamp(item.endTimestamp)}
          counterType={counterTypes.EVENTS}
          strokeColor={look.StrokeColor}
          style={styles.time}
        />
      </View>
      {cardType === TYPE.TOP_BANNER && <LiveOpsCard renderElements={look} liveOpsTexts={item.texts} />}
      <Picture source={look.GlowCard} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <Picture source={look.ShadowCard} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <EventsRibbon renderElements={look} />
      {status !== STATUS.RUNNING && (
        <FontText weight={800} style={styles.status}>
          {status === STATUS.EXPIRED ? texts?.endedLabel : texts?.completedLabel}
        </FontText>
      )}
    </Pressable>
  );
};

/**
 * Sizes in `onCard` follow the face's width: on a face 200 wide, the strip is 53.4 high and the
 * countdown sits 14 above the bottom edge, inside the strip.
 */
const styles = StyleSheet.create({
  face: { width: FACE_WIDTH, height: FACE_HEIGHT },
  strip: { position: 'absolute', bottom: 0, width: '100%', height: onCard(26.7) },
  title: { position: 'absolute', top: '14%', left: '5%', width: '90%', height: '15%' },
  countdown: { position: 'absolute', width: '100%', bottom: onCard(7), alignItems: 'center' },
  time: { fontWeight: '700', fontSize: onCard(7.4) },
  status: {
    position: 'absolute',
    top: '27%',
    left: '3%',
    width: '94%',
    paddingVertical: onCard(3),
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
    fontSize: onCard(12),
    textAlign: 'center',
    textTransform: 'uppercase',
  },
});
