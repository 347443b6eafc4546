import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { RewardCenterCategories } from '#/features/rewardCenter/cards/RewardCenterCategories';
import { RewardCenterOffers } from '#/features/rewardCenter/cards/RewardCenterOffers';
import { LIST_CONTAINER_PADDING_LEFT, OFFER_CARD_WIDTH, SAFE_MARGIN } from '#/features/rewardCenter/rewardLooks';
import { useOnChange } from '#/features/rewardCenter/useOnChange';
import { hp, wp } from '#/theme/responsiveSize';
import type { ScreenRecord } from './useRewardCenter';

/** The row of cards: the categories, or the offers of the chosen one. */
export const RewardCenterList = (screen: ScreenRecord) => {
  const { showCategories, categories, offers } = screen;
  const shown: unknown[] = showCategories ? categories : offers;
  const count = shown.length;
  const isScrollEnabled = count * OFFER_CARD_WIDTH + LIST_CONTAINER_PADDING_LEFT + SAFE_MARGIN >= wp(100);

  const list = useRef<ScrollView>(null);
  useOnChange(shown, () => list.current?.scrollTo({ x: 0, animated: true }));

  return (
    <ScrollView
      ref={list}
      horizontal
      scrollEnabled={isScrollEnabled}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {showCategories
        ? categories.map((item) => (
            <RewardCenterCategories key={item.categoryId} {...screen} item={item} count={count} />
          ))
        : offers.map((item) => <RewardCenterOffers key={item.offerId} {...screen} item={item} count={count} />)}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', paddingLeft: LIST_CONTAINER_PADDING_LEFT, paddingRight: 100, paddingTop: hp(5) },
});
