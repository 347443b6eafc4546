/*
 * Fills a top-banner card with its picture and, below that, the outlined title and description.
 * Without a stroke colour in the look, the outline is transparent.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { StrokedText } from '#/components/text/StrokedText';
import type { EventTexts } from '#/shared/eventRecords';
import { onCard } from './cardMetrics';
import type { RenderElements } from './generateEventsCardDataRendering';

type Props = { renderElements: RenderElements; liveOpsTexts?: EventTexts };

/** The content of a top-banner card: a picture, and under it the event's title and description. */
export const LiveOpsCard = ({ renderElements: look, liveOpsTexts }: Props) => (
  <View style={StyleSheet.absoluteFill}>
    <Picture source={look.TopBanner} resizeMode="stretch" style={styles.banner} />
    <StrokedText strokeColor={look.StrokeColor ?? 'transparent'} strokeWidth={1} style={styles.words}>
      <FontText weight={800} numberOfLines={2} style={styles.title}>
        {liveOpsTexts?.cardTitle}
      </FontText>
      <FontText weight={600} numberOfLines={4} style={styles.description}>
        {liveOpsTexts?.cardDescription}
      </FontText>
    </StrokedText>
  </View>
);

/**
 * The line limits keep the words above the card's bottom strip. In hundredths of the width, the
 * face is 170 high: the banner ends at 69.7, and two title lines and four description lines reach
 * about 141.7, while the strip starts at 143.3.
 */
const styles = StyleSheet.create({
  banner: { width: '100%', height: '41%' },
  words: { marginTop: onCard(4), marginHorizontal: onCard(8) },
  title: { fontSize: onCard(10.5), lineHeight: onCard(13), textAlign: 'center', textTransform: 'uppercase' },
  description: { marginTop: onCard(2), fontSize: onCard(7.8), lineHeight: onCard(10), textAlign: 'center' },
});
