/*
 * Draws the collapsed menu of categories as one large button that calls onOpen. RewardCenterMenu
 * owns the open state and swaps this for the opened menu.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture } from '#/components/image/Picture';
import type { AssetsMap } from '#/state/assetsPackage';
import { wp } from '#/theme/responsiveSize';

type Props = { rewardCenterAssets: AssetsMap; onOpen: () => void };

/**
 * The title and the subtitle are pictures, so the label and the collapsed state on the Pressable
 * are what a screen reader has to go by.
 */
export const RewardCenterCategoriesClosed = ({ rewardCenterAssets: assets, onOpen }: Props) => (
  <Pressable
    role="button"
    aria-label="Categories"
    aria-expanded={false}
    onPress={onOpen}
    style={dimWhenPressed(styles.menu)}
  >
    <Picture
      source={assets.REWARD_CENTER_CLOSED_MENU_BACKGROUND}
      resizeMode="stretch"
      style={StyleSheet.absoluteFill}
    />
    <Picture source={assets.REWARD_CENTER_CLOSED_MENU_ARROW} style={styles.arrow} />
    <View style={styles.words}>
      <Picture source={assets.REWARD_CENTER_CLOSED_MENU_TITLE} style={styles.title} />
      <Picture source={assets.REWARD_CENTER_CLOSED_MENU_CATEGORIES} style={styles.subtitle} />
    </View>
    <Picture source={assets.REWARD_CENTER_CLOSED_MENU_ARROW} style={styles.arrow} />
  </Pressable>
);

/**
 * The arrows and the words take 3 + 21 + 3 = 27 of the 35.7 units of width, and space-evenly
 * splits the other 8.7 into four equal gaps.
 */
const styles = StyleSheet.create({
  menu: {
    width: wp(35.7),
    height: wp(10),
    paddingTop: wp(1.6),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
  },
  words: { alignItems: 'center' },
  title: { width: wp(21), height: wp(3.2) },
  subtitle: { width: wp(10), height: wp(2.2) },
  arrow: { width: wp(3), height: wp(2.2) },
});
