/*
 * Lays out past redemptions as a scrolling table, with a header and a row for each item. Before
 * drawing, the list works out whether a details column is needed and passes that answer to header
 * and rows alike, because the columns line up only if both reserve the same widths. A row's button
 * reports its item through `setActiveHistoryItem`. The column with the remaining amount depends on
 * the edition.
 */
import dangerButton from '@edition/images/RoundedRect_Danger.png';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { Picture } from '#/components/image/Picture';
import { ScrollViewWithCustomBar } from '#/components/scroll/ScrollViewWithCustomBar';
import { FontText } from '#/components/text/FontText';
import type { OfferHistoryItem } from '#/features/rewardCenter/api/types';
import type { TabProps } from '#/features/rewardCenter/profile/useRewardCenterProfile';
import { scrollBarColors } from '#/features/rewardCenter/rewardLooks';
import { getText } from '#/services/texts/getText';
import { EditionPredicates } from '#/shared/editions';
import { titleShadow } from '#/theme/base/titleShadow';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { hp, responsiveFontSize as rf } from '#/theme/responsiveSize';
import { remainingAmount } from './remainingAmount';

type Table = TabProps & { displayDetailsColumn: boolean };

/**
 * Read once when the module loads. It must gate the heading and the cell alike, or the columns
 * would shift against each other.
 */
const { isPlix } = EditionPredicates;

/**
 * The banner is absolutely placed and comes first, so the headings are drawn over it. The empty
 * view at the end has the width of the details button and keeps the headings above their columns.
 */
const HistoryListHeader = ({ rewardCenterAssets, displayDetailsColumn }: Table) => (
  <View style={[styles.row, styles.header]}>
    <Picture
      source={rewardCenterAssets.REWARD_CENTER_MENU_HISTORY_BANNER}
      resizeMode="stretch"
      style={StyleSheet.absoluteFill}
    />
    <FontText style={[styles.cell, styles.heading, styles.wide]}>{getText('OFFER')}</FontText>
    <FontText style={[styles.cell, styles.heading]}>{getText('STATUS')}</FontText>
    <FontText style={[styles.cell, styles.heading]}>{getText('REDEMPTION_DATE')}</FontText>
    {isPlix && <FontText style={[styles.cell, styles.heading]}>{getText('REMAINING')}</FontText>}
    {displayDetailsColumn && <View style={styles.details} />}
  </View>
);

/**
 * The offer cell takes 1.6 shares against 1 for each other cell: with three columns that is 1.6 of
 * 3.6, about 44% of the width left beside the details column. A row without a button gets an empty
 * view of the button's width as long as another row has one.
 */
const HistoryItem = ({
  historyItem: item,
  index,
  ...table
}: Table & { historyItem: OfferHistoryItem; index: number }) => (
  <View style={[styles.row, index % 2 === 1 && styles.tinted]}>
    <View style={[styles.wide, styles.offer]}>
      <Picture source={item.cat_icon} style={styles.icon} />
      <FontText style={[styles.cell, styles.name]}>{item.desc}</FontText>
    </View>
    <FontText style={styles.cell}>{item.state}</FontText>
    <FontText style={styles.cell}>{item.date}</FontText>
    {isPlix && <FontText style={styles.cell}>{remainingAmount(item)}</FontText>}
    {item.showDetailsButton ? (
      <Button
        label={getText('DETAILS')}
        imageSource={dangerButton}
        imageStyle={[styles.details, styles.button]}
        textStyle={styles.label}
        textStroke={BUTTON_STROKES.DANGER}
        onPress={() => table.setActiveHistoryItem(item)}
      />
    ) : (
      table.displayDetailsColumn && <View style={styles.details} />
    )}
  </View>
);

export const HistoryList = ({ history, ...props }: TabProps & { history: OfferHistoryItem[] }) => {
  // One item with a button is enough to reserve the column in every row; with none, its width goes
  // to the other cells.
  const table = { ...props, displayDetailsColumn: history.some((item) => item.showDetailsButton === true) };
  return (
    <ScrollViewWithCustomBar {...scrollBarColors} contentContainerStyle={styles.table}>
      <HistoryListHeader {...table} />
      {history.map((item, index) => (
        <HistoryItem key={`HistoryItem-${item.rpid}`} {...table} historyItem={item} index={index} />
      ))}
    </ScrollViewWithCustomBar>
  );
};

const ICON = tabletPhone(50, 30);

const styles = StyleSheet.create({
  table: { paddingHorizontal: rf(10), paddingTop: 4 },
  row: { minHeight: hp(11), flexDirection: 'row', alignItems: 'center', borderRadius: 6 },
  header: { minHeight: rf(26) },
  tinted: { backgroundColor: palette.common[33] },
  cell: { flex: 1, fontSize: rf(11), fontWeight: '500', textAlign: 'center' },
  /** Its banner is light in some editions. */
  heading: { fontSize: rf(9.5), fontWeight: '700', textTransform: 'uppercase', ...titleShadow },
  wide: { flex: 1.6 },
  offer: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: ICON, height: ICON, marginHorizontal: rf(6) },
  name: { textAlign: 'left', fontWeight: '600' },
  details: { width: rf(92) },
  button: { height: rf(27) },
  label: { fontSize: rf(11) },
});
