/*
 * Shows the loyalty points from the store above one sentence that urges the player to redeem them
 * before they expire. The number comes from the loyalty state, while the expiry date comes from
 * the profile in the tab's props. The sentence is put together from separate texts, and runs of
 * blanks are then reduced to one.
 */
import loyaltyIcon from '@edition/images/Top_Bar_Assets/loyalty-icon.png';
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { getText } from '#/services/texts/getText';
import { formatAmount } from '#/shared/numberFormat';
import { useAppSelector } from '#/state/store';
import { tabletPhone } from '#/theme/deviceChoice';
import { hp, responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { profileStyles } from './profileStyles';
import type { TabProps } from './useRewardCenterProfile';

/** The player's points, and when they expire. */
export const RewardLoyaltyPointsTab = ({ profile }: TabProps) => {
  const loyaltyPoints = useAppSelector(({ loyalty }) => loyalty.value);
  const points = `${getText('YOUR')} ${getText('LOYALTY_POINTS')}`;
  // Without an expiry date the label stands alone, since an undefined date would otherwise be
  // printed as a word.
  const expiry = `${getText('EXPIRE_ON')}${profile.loyaltyExpiryDate || ''}`;
  // Each text brings its own blanks.
  const sentence = `${points}${expiry}, ${getText('BE_QUICK_AND_REDEEM_NOW')}`.replace(/ {2,}/g, ' ');
  return (
    <View style={[profileStyles.tab, styles.tab]}>
      <View style={styles.row}>
        <Picture source={loyaltyIcon} style={styles.icon} />
        <FontText weight={700} style={styles.points}>
          {formatAmount(loyaltyPoints)}
        </FontText>
      </View>
      <FontText weight={600} style={[profileStyles.heading, styles.sentence]}>
        {sentence}
      </FontText>
    </View>
  );
};

/**
 * The sentence is put into capitals by its style, so the texts keep their own case.
 */
const styles = StyleSheet.create({
  tab: { paddingBottom: hp(7) },
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(1.5) },
  icon: { width: wp(tabletPhone(12, 9)), aspectRatio: 1 },
  points: { fontSize: rf(tabletPhone(36, 28)) },
  sentence: { width: wp(58), textTransform: 'uppercase' },
});
