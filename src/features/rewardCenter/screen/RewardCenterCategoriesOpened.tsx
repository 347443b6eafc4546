/*
 * Draws the expanded menu: a background that closes it when pressed, and above that a wrapping
 * field of category buttons. A press on a button goes to the screen's selectCategory and leaves
 * the menu open, since only the background calls onClose. The chosen category is known by its id,
 * which also decides the button's picture.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { Picture } from '#/components/image/Picture';
import { legible } from '#/features/rewardCenter/rewardLooks';
import { palette } from '#/theme/palette';
import { wp } from '#/theme/responsiveSize';
import type { ScreenRecord } from './useRewardCenter';

/** A button for each category, three in a row. The chosen one leads back to all categories. */
export const RewardCenterCategoriesOpened = (props: ScreenRecord & { onClose: () => void }) => {
  const { rewardCenterAssets: assets, categories, categorySelected, selectCategory, onClose } = props;
  // One element can stand in both places of the header, because React elements are immutable
  // descriptions.
  const arrow = <Picture source={assets.REWARD_CENTER_OPENED_MENU_ARROW} style={styles.arrow} />;
  // The background comes first, so the buttons lie over it. With box-none the field itself takes
  // no touches, and a press in the gaps between buttons reaches the background and closes the
  // menu.
  return (
    <View style={styles.menu}>
      <Pressable role="button" aria-label="Categories" aria-expanded onPress={onClose} style={styles.ground}>
        <Picture
          source={assets.REWARD_CENTER_OPENED_MENU_BACKGROUND}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.header}>
          {arrow}
          <Picture source={assets.REWARD_CENTER_OPENED_MENU_TITLE} style={styles.title} />
          {arrow}
        </View>
      </Pressable>
      <View pointerEvents="box-none" style={styles.field}>
        {categories.map((category) => {
          // The id is null while all categories show, so then no button is lit.
          const isChosen = category.categoryId === categorySelected;
          return (
            <Button
              key={category.categoryId}
              label={category.categoryName.toUpperCase()}
              imageSource={
                isChosen
                  ? assets.REWARD_CENTER_OPENED_MENU_BUTTON_ACTIVE
                  : assets.REWARD_CENTER_OPENED_MENU_BUTTON_DEFAULT
              }
              resizeMode="stretch"
              imageStyle={styles.button}
              textStyle={[styles.label, category.categoryName.length > 15 && styles.longLabel]}
              textStroke={palette.common[0]}
              onPress={() => selectCategory(isChosen ? null : category)}
            />
          );
        })}
      </View>
    </View>
  );
};

/** Wide enough for a long word at the smallest font size. */
const BUTTON_WIDTH = Math.max(112, wp(12));
const GAP = wp(0.5);

/**
 * The header needs 1.2 + 4 = 5.2 units, which fits the menu's top padding of 5.5 and so stays
 * clear of the buttons. The field holds three buttons, two gaps and one spare unit: with a button
 * of 120 and a gap of 5 that is 371, so rounding does not push the third button onto the next row.
 */
const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    bottom: 0,
    // In the middle it would hide the names and prices of the first offers.
    right: -wp(4),
    paddingTop: wp(5.5),
    paddingBottom: wp(2.5),
    paddingHorizontal: wp(2.2),
  },
  ground: StyleSheet.absoluteFill,
  header: { height: wp(4), marginTop: wp(1.2), flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { width: wp(19), height: wp(3.1) },
  arrow: { width: wp(2), height: wp(2) },
  field: { width: 3 * BUTTON_WIDTH + 2 * GAP + 1, flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  button: { width: BUTTON_WIDTH, height: Math.max(32, wp(3.8)) },
  label: { fontSize: Math.max(10, wp(1.05)), maxWidth: BUTTON_WIDTH - 6, marginBottom: 3 },
  longLabel: { fontSize: legible(wp(0.8)) },
});
