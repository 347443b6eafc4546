/*
 * Draws the card of one reward category: its picture, its name in capitals and its description,
 * laid inside the shared card. A press hands the whole category to `selectCategory`. Unlike an
 * offer card, it uses one fixed frame and is not disabled here.
 */
import { StyleSheet } from 'react-native';
import { FontText } from '#/components/text/FontText';
import type { RewardCenterCategory } from '#/features/rewardCenter/api/types';
import { legible } from '#/features/rewardCenter/rewardLooks';
import type { ScreenRecord } from '#/features/rewardCenter/screen/useRewardCenter';
import { titleShadow } from '#/theme/base/titleShadow';
import { tabletPhone } from '#/theme/deviceChoice';
import { wp } from '#/theme/responsiveSize';
import { RewardCenterCard } from './RewardCenterCard';

type Props = ScreenRecord & { item: RewardCenterCategory; count: number };

export const RewardCenterCategories = ({ item, count, ...screen }: Props) => (
  <RewardCenterCard
    label={item.categoryName}
    image={screen.RewardsImageBaseURL + item.categoryImage}
    Frame={screen.rewardCenterAssets.REWARD_CENTER_FRAME_CARD}
    count={count}
    handlePress={() => screen.selectCategory(item)}
  >
    <FontText weight={700} numberOfLines={2} style={[styles.text, styles.name]}>
      {item.categoryName.toUpperCase()}
    </FontText>
    <FontText weight={600} numberOfLines={2} style={[styles.text, styles.description]}>
      {item.categoryDescription}
    </FontText>
  </RewardCenterCard>
);

/**
 * Shared by the font size and the line height of the description, so that the two scale together:
 * a size of 10 gives lines of 11.5.
 */
const SMALL = legible(wp(tabletPhone(1.4, 1.05)));

const styles = StyleSheet.create({
  text: { textAlign: 'center', ...titleShadow },
  name: { fontSize: legible(wp(tabletPhone(2.1, 1.5))) },
  description: { fontSize: SMALL, lineHeight: SMALL * 1.15 },
});
