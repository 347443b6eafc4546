/*
 * Greets the player by name and id, shows the membership tier, and draws a framed card for the
 * balances of a linked loyalty card. The balances come ready from useRewardCenterProfile, which
 * leaves them undefined when no card is linked; CardInvitations then takes the whole tab.
 */
import { View } from 'react-native';
import { FontText } from '#/components/text/FontText';
import type { ProfileBalance } from '#/features/rewardCenter/api/types';
import { getText } from '#/services/texts/getText';
import { PROFILE_BALANCES_NAME } from '#/shared/rewardCenterConstants';
import { useAppSelector } from '#/state/store';
import { CardInvitations } from './CardInvitations';
import { ProfileCardFrame } from './ProfileCardFrame';
import { profileStyles as styles } from './profileStyles';
import type { TabProps } from './useRewardCenterProfile';

/**
 * The dollar sign needs both the currency USD and a truthy balance: 25 gives "$25", while a
 * missing balance gives the NA text without a sign.
 */
const amountOf = ({ currency, balance }: ProfileBalance) =>
  `${currency === 'USD' && balance ? '$' : ''}${balance ?? getText('NA')}`;

/** The balances of a linked card; without one, the ways to get one. */
export const RewardProfileTab = (props: TabProps) => {
  const { profile, profileBalances, rewardCenterAssets } = props;
  // Read before the early return below, because hooks must run in the same order on every render.
  const playerId = useAppSelector(({ playerInfo }) => playerInfo.playerId);
  if (!profileBalances) return <CardInvitations {...props} />;

  // Drops the free-play balance unless the profile allows it; the other balances stay in their
  // order.
  const shown = profileBalances.filter(
    ({ name }) => name !== PROFILE_BALANCES_NAME.FREE_PLAY || profile.displayFreePlayBalance,
  );
  return (
    <View style={styles.tab}>
      <View>
        <FontText style={styles.heading}>
          <FontText weight={800} style={styles.large}>{`${getText('WELCOME')} `}</FontText>
          {`${profile.name ?? ''} ${playerId ?? ''}`}
        </FontText>
        <FontText weight={600} style={styles.heading}>
          {`${getText('TIER')}: ${profile.playerProfileInfo?.memberLevel ?? ''}`}
        </FontText>
      </View>
      <View style={styles.cards}>
        {shown.map((balance) => (
          <ProfileCardFrame
            key={`${balance.name} ${balance.displayName}`}
            isLinked
            frameAsset={rewardCenterAssets.REWARD_CENTER_PROFILE_FRAME_CARD}
          >
            <FontText weight={600} style={styles.heading}>
              {balance.displayName}
            </FontText>
            <View>
              <FontText style={styles.small}>{getText('AVAILABLE_BALANCE')}</FontText>
              <FontText weight={800} style={styles.large}>
                {amountOf(balance)}
              </FontText>
            </View>
          </ProfileCardFrame>
        ))}
      </View>
    </View>
  );
};
