/*
 * Draws the profile panel of the reward centre: a header of controls above the content of the
 * active tab. The screen's record is merged with what useRewardCenterProfile derives from it, and
 * header and tab both receive the merged props, so they work on one shared tab state. While the
 * rewards load, a spinner takes the place of both.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Panel } from '#/features/rewardCenter/components/Panel';
import { Spinner } from '#/features/rewardCenter/components/Spinner';
import { RewardCenterHistory } from '#/features/rewardCenter/history/RewardCenterHistory';
import { RewardCenterHistoryDetail } from '#/features/rewardCenter/history/RewardCenterHistoryDetail';
import type { ScreenRecord } from '#/features/rewardCenter/screen/useRewardCenter';
import type { RewardCenterTab } from '#/shared/rewardCenterConstants';
import { wp } from '#/theme/responsiveSize';
import { ControlHeader } from './ControlHeader';
import { RewardLoyaltyPointsTab } from './RewardLoyaltyPointsTab';
import { RewardProfileTab } from './RewardProfileTab';
import { type TabProps, useRewardCenterProfile } from './useRewardCenterProfile';

/** Any other key shows the profile. */
const RewardTabContent: Partial<Record<RewardCenterTab, ComponentType<TabProps>>> = {
  HISTORY: RewardCenterHistory,
  HISTORY_DETAIL: RewardCenterHistoryDetail,
  LOYALTY_POINTS: RewardLoyaltyPointsTab,
};

/** The profile panel, with tabs for the card, the history and the points. */
export const RewardCenterProfile = (screen: ScreenRecord) => {
  // The hook's fields are spread last, so they would replace a field of the same name in the
  // screen's record.
  const props = { ...screen, ...useRewardCenterProfile(screen) };
  // A null tab makes the bracket null, and a key without an entry, such as PROFILE, makes it
  // undefined; `??` catches both.
  const Content = (props.activeTab && RewardTabContent[props.activeTab]) ?? RewardProfileTab;
  return (
    <Panel name="Profile" isVisible={screen.showProfile} zIndex={10} onClose={props.close} style={styles.panel}>
      {screen.isInitRewardsLoading ? (
        <Spinner />
      ) : (
        <>
          <ControlHeader {...props} />
          <View style={styles.content}>
            <Content {...props} />
          </View>
        </>
      )}
    </Panel>
  );
};

const styles = StyleSheet.create({
  panel: { width: wp(86), height: wp(52), paddingTop: wp(0.6) },
  content: { flex: 1, marginTop: wp(0.6) },
});
