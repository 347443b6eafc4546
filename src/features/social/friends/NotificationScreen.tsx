/*
 * Draws the notice for a campaign that cannot be used now, choosing between a picture, the sign-in
 * buttons, both or nothing.
 */
import comingSoon from '@edition/images/social/coming-soon.png';
import underMaintenance from '@edition/images/social/under-maintenance.png';
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { GuestNotice } from '#/features/accounts/public';
import { wp } from '#/theme/responsiveSize';
import type { FriendsInviteView } from './useFriendsInvite';

/** Covers the invite view with a status image or, for a guest, the sign-in buttons. */
export const NotificationScreen = (view: FriendsInviteView) => {
  const { friendsInviteAssets, isGuestUser, hasActiveState, hasComingSoonState, hasPendingState } = view;
  // Without assets there is a picture for each state, since no invite view lies behind. With
  // assets it appears only for a signed-in player whose status is neither running nor pending.
  const hasPicture = !(friendsInviteAssets && (hasActiveState || isGuestUser || hasPendingState));
  const asksToSignIn = isGuestUser && hasPendingState;
  // Maintenance is the fallback, so a missing or unknown status also shows it.
  const picture = hasComingSoonState
    ? { source: comingSoon, alt: 'Coming soon', style: styles.comingSoon }
    : { source: underMaintenance, alt: 'Under maintenance', style: styles.underMaintenance };
  return (
    <View style={styles.cover}>
      {hasPicture && <Picture {...picture} style={[picture.style, asksToSignIn && styles.behind]} />}
      {asksToSignIn && <GuestNotice />}
    </View>
  );
};

/**
 * `behind` applies to a pending guest without assets: the picture fades and leaves the layout, so
 * that the sign-in buttons take the centre.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  comingSoon: { width: wp(14), height: wp(14) },
  underMaintenance: { width: wp(20), height: wp(20) },
  behind: { position: 'absolute', opacity: 0.1 },
});
