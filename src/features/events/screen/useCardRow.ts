import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { wp } from '#/theme/responsiveSize';

/** How a card scrolls its row. Positions are measured from the row's start. */
export type CardRow = { scrollToCard: (left: number) => void; reveal: (right: number) => void };

/** Scrolls the row of cards: to one card, or just far enough for a panel that has opened beyond the screen's edge. */
export const useCardRow = () => {
  const ref = useRef<ScrollView>(null);
  const offset = useRef(0);
  const scrollTo = (x: number) => ref.current?.scrollTo({ x: Math.max(0, x), animated: true });
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.x;
  };

  const row: CardRow = {
    scrollToCard: (left) => scrollTo(left - wp(3)),
    reveal: (right) => {
      const needed = right - wp(100);
      if (needed > offset.current) scrollTo(needed);
    },
  };
  return { row, scrollProps: { ref, onScroll, scrollEventThrottle: 50 } };
};
