/*
 * Shows one horizontal row of cards, switching between categories and offers as the screen's
 * showCategories says. Both kinds go through the same FlatList, which tells them apart by the
 * presence of offerId; a category must therefore not carry a field of that name. The number of
 * cards also goes to the cards themselves and into the spacing.
 */
import { useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import type { RewardCenterCategory, RewardCenterOffer } from '#/features/rewardCenter/api/types';
import { cardSpace } from '#/features/rewardCenter/cards/RewardCenterCard';
import { RewardCenterCategories } from '#/features/rewardCenter/cards/RewardCenterCategories';
import { RewardCenterOffers } from '#/features/rewardCenter/cards/RewardCenterOffers';
import { LIST_CONTAINER_PADDING_LEFT, OFFER_CARD_WIDTH, SAFE_MARGIN } from '#/features/rewardCenter/rewardLooks';
import { useOnChange } from '#/features/rewardCenter/useOnChange';
import { hp, wp } from '#/theme/responsiveSize';
import type { ScreenRecord } from './useRewardCenter';

/** The row of cards: the categories, or the offers of the chosen one. */
export const RewardCenterList = (screen: ScreenRecord) => {
  const { showCategories, categories, offers } = screen;
  const shown: (RewardCenterCategory | RewardCenterOffer)[] = showCategories ? categories : offers;
  const count = shown.length;
  // With cards of wp(19), four take 76 + 5 = 81 percent of the width and stay put, while five take
  // 95 + 5 = 100 percent and scroll.
  const isScrollEnabled = count * OFFER_CARD_WIDTH + LIST_CONTAINER_PADDING_LEFT + SAFE_MARGIN >= wp(100);
  // The list places cards by this length without measuring them, so it has to match the width and
  // spacing that the cards are drawn with.
  const length = OFFER_CARD_WIDTH + cardSpace(count);

  const list = useRef<FlatList>(null);
  // Without this, a new set of cards would open at the scroll offset of the previous one.
  useOnChange(shown, () => list.current?.scrollToOffset({ offset: 0 }));

  return (
    <FlatList
      ref={list}
      horizontal
      scrollEnabled={isScrollEnabled}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      data={shown}
      // With the index, since the list leaves copies of cards with equal keys on the screen.
      keyExtractor={(item, index) => `${'offerId' in item ? item.offerId : item.categoryId} at ${index}`}
      getItemLayout={(_data, index) => ({ length, offset: length * index, index })}
      renderItem={({ item }) =>
        'offerId' in item ? (
          <RewardCenterOffers {...screen} item={item} count={count} />
        ) : (
          <RewardCenterCategories {...screen} item={item} count={count} />
        )
      }
    />
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', paddingLeft: LIST_CONTAINER_PADDING_LEFT, paddingRight: 100, paddingTop: hp(5) },
});
