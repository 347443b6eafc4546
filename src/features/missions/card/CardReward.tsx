/*
 * Draws the reward of a mission card at a fixed place near the card's lower edge. The look
 * supplies a label and, where there is one, a value with an optional coin picture. The value's
 * length sets the size of its letters and of the picture, so that a long text still fits on its
 * single line.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { StrokedText } from '#/components/text/StrokedText';
import { androidIos, tabletPhone } from '#/theme/deviceChoice';
import { hp, responsiveFontSize as rf } from '#/theme/responsiveSize';
import type { RewardLook } from './describeReward';

/** The longer the value, the smaller its letters and its icon. */
const findRewardContentStyle = ({ length }: string) => {
  // The longest case must be asked first, since 20 characters would also pass the test for 13.
  if (length >= 20) return { fontSize: rf(tabletPhone(12, 8)), iconScale: 0.75 };
  // From 13 to 19 characters. Just the letters differ from the case above, as the icon is already
  // at three quarters: hp(3) wide instead of hp(4).
  if (length >= 13) return { fontSize: rf(tabletPhone(15, 9)), iconScale: 0.75 };
  return { fontSize: rf(tabletPhone(18, 12)), iconScale: 1 };
};

type Props = { look: RewardLook; isMystery: boolean; strokeColor: string };

/** A mission's reward: a label, and under it the value in the strip of the text box. A lone label takes the strip. */
export const CardReward = ({ look: { RewardType, RewardCoinImage, RewardValue }, isMystery, strokeColor }: Props) => {
  // Without a value the length is 0. The size found for it goes unused, because the row is not
  // drawn.
  const { fontSize, iconScale } = findRewardContentStyle(RewardValue ?? '');
  // A mystery label has one size on both platforms, smaller than the others.
  const labelSize = hp(isMystery ? 3.1 : androidIos(3.8, 4.2));
  return (
    <View style={styles.block}>
      <StrokedText strokeColor={strokeColor} strokeWidth={0.5} style={styles.half}>
        <FontText weight={800} italic numberOfLines={1} style={{ fontSize: labelSize }}>
          {RewardType}
        </FontText>
      </StrokedText>
      {RewardValue !== undefined && (
        <View style={[styles.half, styles.row]}>
          {RewardCoinImage !== undefined && (
            <Picture source={RewardCoinImage} style={{ width: hp(4) * iconScale, height: hp(5) * iconScale }} />
          )}
          <StrokedText strokeColor={strokeColor} strokeWidth={0.5}>
            <FontText weight={800} numberOfLines={1} style={{ fontSize }}>
              {RewardValue}
            </FontText>
          </StrokedText>
        </View>
      )}
    </View>
  );
};

/**
 * Both rows take half of the block, which is filled from its bottom. This is what lets a lone
 * label sink into the lower half.
 */
const styles = StyleSheet.create({
  block: {
    position: 'absolute',
    bottom: '11.3%',
    width: '100%',
    height: '14%',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  half: { height: '50%', alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', gap: 3 },
});
