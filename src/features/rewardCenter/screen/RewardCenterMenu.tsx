/*
 * Places the profile button and the menu of categories along the bottom of the screen. Whether the
 * menu is open is kept here, so choosing a category, which changes the screen's state, does not
 * close it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PictureButton } from '#/components/button/PictureButton';
import { wp } from '#/theme/responsiveSize';
import { RewardCenterCategoriesClosed } from './RewardCenterCategoriesClosed';
import { RewardCenterCategoriesOpened } from './RewardCenterCategoriesOpened';
import type { ScreenRecord } from './useRewardCenter';

/** The profile's button and the menu of categories. */
export const RewardCenterMenu = (screen: ScreenRecord) => {
  const { profile, rewardCenterAssets, setShowProfile } = screen;
  const [isOpen, setIsOpen] = useState(false);
  // One flag is enough. They are the flags from which the panel picks its first tab, so the button
  // appears only when there is one to pick.
  const hasProfile =
    profile.displayRewardProfileScreen || profile.displayRewardHistoryScreen || profile.displayRewardLoyaltyScreen;
  return (
    <View style={styles.row}>
      {hasProfile && (
        <PictureButton
          label="Profile"
          source={rewardCenterAssets.REWARD_CENTER_PROFILE_ICON}
          onPress={() => setShowProfile(true)}
          style={styles.profile}
        />
      )}
      {isOpen ? (
        <RewardCenterCategoriesOpened {...screen} onClose={() => setIsOpen(false)} />
      ) : (
        <RewardCenterCategoriesClosed rewardCenterAssets={rewardCenterAssets} onOpen={() => setIsOpen(true)} />
      )}
    </View>
  );
};

/**
 * The profile button is taken out of the flow, so the closed menu stays centred with or without
 * it.
 */
const styles = StyleSheet.create({
  row: { height: wp(10), marginHorizontal: wp(5), alignItems: 'center', justifyContent: 'flex-end' },
  profile: { position: 'absolute', top: wp(1), left: 0, width: wp(7.5), height: wp(7.5) },
});
