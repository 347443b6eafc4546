/*
 * Draws the profile's tabs in a row over an underline. The active tab belongs to the parent: a
 * press only passes the tab's key to `setActiveTab`, and the new look arrives with the next props.
 */
import { StyleSheet, View } from 'react-native';
import { PictureButton } from '#/components/button/PictureButton';
import { Picture } from '#/components/image/Picture';
import { REWARD_CENTER_TABS } from '#/shared/rewardCenterConstants';
import { wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import type { TabProps } from './useRewardCenterProfile';

const { HISTORY, HISTORY_DETAIL } = REWARD_CENTER_TABS;

/** The profile's tabs. The history tab stays selected while a redemption's detail is shown. */
export const ControlHeader = ({ activeTab, setActiveTab, profileTabs, rewardCenterAssets }: TabProps) => {
  const { ProfileSelectedTab } = useThemeContext().RewardCenter;
  // Only the look is mapped. In a redemption's detail the history tab is lit but can still be
  // pressed, which sets `HISTORY` and so leaves the detail.
  const litTab = activeTab === HISTORY_DETAIL ? HISTORY : activeTab;
  return (
    <View style={styles.row}>
      <Picture source={rewardCenterAssets.REWARD_CENTER_MENU_UNDERLINE} resizeMode="stretch" style={styles.underline} />
      {profileTabs
        .filter(({ show }) => show)
        .map(({ key, label, image, litImage }) => (
          <PictureButton
            key={key}
            label={label}
            source={key === litTab ? litImage : image}
            isCurrent={key === litTab}
            onPress={() => setActiveTab(key)}
            style={[styles.tab, key === litTab && ProfileSelectedTab]}
          />
        ))}
    </View>
  );
};

/**
 * The underline is positioned absolutely, so it takes no share of the even spacing. Three tabs of
 * 30% fill 90% of the row and leave 10% for the gaps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  underline: { position: 'absolute', bottom: -4, width: '100%', height: 10 },
  tab: { width: '30%', height: wp(5) },
});
