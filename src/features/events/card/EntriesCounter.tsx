/*
 * Shows the player's entries as text and as a bar made of a left cap, a stretched fill and a right
 * cap. Text and bar use the same two counts, and both treat a missing or zero total as "no limit
 * known": the text then gives the won entries alone, and the bar is full.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { getText } from '#/services/texts/getText';
import type { EventItem } from '#/shared/eventRecords';
import { useThemeContext } from '#/theme/ThemeContext';
import { onCard } from './cardMetrics';
import type { RenderElements } from './generateEventsCardDataRendering';

/** The two caps take 12 % of the row. */
const fillWidth = (percent: number) => `${Math.max(0, Math.min(88, Math.floor(percent - 10)))}%` as const;

/** The entries that the player has won, and a bar towards those that can be won. */
export const EntriesCounter = ({ renderElements: look, item }: { renderElements: RenderElements; item: EventItem }) => {
  const { EntriesLabelWrapper } = useThemeContext().EntriesCounter;
  const acquired = item.totalEntriesAcquired ?? 0;
  const available = item.totalEntriesAvailable;
  // Testing `available` first also avoids a division by zero. With 30 of 120 entries, 25 % gives a
  // fill of 15 %, and the caps bring the bar to 27 %. Below 11 % only the caps remain, and from 98
  // % the fill stays at 88 %.
  const width = fillWidth(available ? (acquired * 100) / available : 100);
  return (
    <View style={styles.counter}>
      <View style={[EntriesLabelWrapper, styles.labelRow]}>
        <Picture source={look.EntriesCounterDetail} resizeMode="stretch" style={StyleSheet.absoluteFill} />
        <FontText weight={700} style={styles.label}>
          {`${getText('EVENTS_ENTRIES_TITLE')} ${available ? `${acquired}/${available}` : acquired}`}
        </FontText>
      </View>
      <View style={styles.bar}>
        <Picture source={look.EntriesBarDetail} resizeMode="stretch" style={StyleSheet.absoluteFill} />
        <View style={styles.fillRow}>
          <Picture source={look.EntriesBarEndDetail} resizeMode="stretch" style={[styles.cap, styles.mirrored]} />
          <Picture source={look.EntriesBarFillDetail} resizeMode="stretch" style={{ width }} />
          <Picture source={look.EntriesBarEndDetail} resizeMode="stretch" style={styles.cap} />
        </View>
      </View>
    </View>
  );
};

/**
 * The caps' 6 % each are the 12 % that `fillWidth` reckons with, so the two must change together.
 */
const styles = StyleSheet.create({
  counter: { width: '70%', justifyContent: 'center', gap: onCard(1.5) },
  labelRow: { maxHeight: onCard(19) },
  label: { fontSize: onCard(9.5) },
  bar: { height: onCard(11), padding: onCard(1.8) },
  fillRow: { flex: 1, flexDirection: 'row' },
  cap: { width: '6%' },
  /** Reaches under the fill, or a hairline would show between them. */
  mirrored: { marginRight: -1, transform: [{ scaleX: -1 }] },
});
