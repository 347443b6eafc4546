/*
 * Draws one pressable card of the reward center from stacked pictures, with the caller's texts on
 * a plate at the bottom. The card holds no state: the caller supplies pictures, texts and the
 * press handler. Its right margin depends on the length of the row through cardSpace, which is
 * exported so that other layout code can count with the same gap.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Picture, type PictureSource } from '#/components/image/Picture';
import { OFFER_CARD_WIDTH } from '#/features/rewardCenter/rewardLooks';
import { wp } from '#/theme/responsiveSize';

/**
 * The label is only read out by screen readers; visible texts have to come in as children.
 */
type Props = {
  label: string;
  image: string;
  Frame: PictureSource;
  Shadow?: PictureSource;
  Banner?: PictureSource;
  /** How many cards the row has. */
  count: number;
  isDisabled?: boolean;
  handlePress: () => void;
  /** The texts under the picture. */
  children: ReactNode;
};

/** Between the cards of a row that has `count`. */
export const cardSpace = (count: number) => (count > 5 ? wp(3) : 0);

/** A picture in its frame, with a caption and an optional ribbon. */
export const RewardCenterCard = (props: Props) => {
  // A row of 5 cards gets no gap and one of 6 gets wp(3), so each card must be given the count of
  // its whole row.
  const { label, image, Frame, Shadow, Banner, count, isDisabled, handlePress, children } = props;
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={isDisabled}
      onPress={handlePress}
      style={[styles.card, { marginRight: cardSpace(count) }]}
    >
      <Picture source={image} resizeMode="cover" style={styles.window} />
      {Shadow && <Picture source={Shadow} style={styles.shadow} />}
      <Picture source={Frame} style={StyleSheet.absoluteFill} />
      <View style={styles.plate}>{children}</View>
      {Banner && <Picture source={Banner} style={styles.ribbon} />}
    </Pressable>
  );
};

/**
 * All layers are placed in percentages of the card, so they keep their fit at any
 * OFFER_CARD_WIDTH. The window ends at 74% and the plate starts at 73.5%, which leaves no slit
 * between them. The ribbon starts at -4% and so sticks out above the card; a parent that clips
 * would cut it off.
 */
const styles = StyleSheet.create({
  card: { width: OFFER_CARD_WIDTH, aspectRatio: 160 / 228 },
  window: { position: 'absolute', top: '6%', left: '8%', width: '84%', height: '68%' },
  shadow: { ...StyleSheet.absoluteFill, opacity: 0.3 },
  plate: {
    position: 'absolute',
    top: '73.5%',
    left: '8%',
    width: '84%',
    height: '21%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  ribbon: { position: 'absolute', top: '-4%', left: '14%', width: '72%', height: '16%' },
});
