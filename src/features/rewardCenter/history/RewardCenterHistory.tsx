/*
 * Loads the redemptions and shows one of three things: a spinner, the table, or a message for an
 * empty history or a failed request.
 */
import { StyleSheet, View } from 'react-native';
import { FontText } from '#/components/text/FontText';
import { Spinner } from '#/features/rewardCenter/components/Spinner';
import { profileStyles } from '#/features/rewardCenter/profile/profileStyles';
import type { TabProps } from '#/features/rewardCenter/profile/useRewardCenterProfile';
import { getText } from '#/services/texts/getText';
import { HistoryList } from './HistoryList';
import { useRewardCenterHistory } from './useRewardCenterHistory';

/** What the player has redeemed. */
export const RewardCenterHistory = (props: TabProps) => {
  const { history, isLoading, hasFailed } = useRewardCenterHistory();
  if (isLoading) return <Spinner />;
  // Failure wins over entries: even if `history` holds some, the error message is shown.
  if (!hasFailed && history.length > 0) return <HistoryList {...props} history={history} />;
  return (
    <View style={profileStyles.tab}>
      <FontText weight={700} italic style={[profileStyles.large, styles.capitals]}>
        {getText(hasFailed ? 'DEFAULT_ERROR_MESSAGE' : 'NO_OFFERS_REDEEMED_YET')}
      </FontText>
    </View>
  );
};

const styles = StyleSheet.create({ capitals: { textTransform: 'uppercase' } });
