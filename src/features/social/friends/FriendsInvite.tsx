/*
 * Chooses which friends views are drawn from the campaign state that `useFriendsInvite` returns.
 * The invite view can lie under `NotificationScreen`, so both get their conditions from the same
 * flags.
 */
import { InviteScreen } from './InviteScreen';
import { LimitReachedScreen } from './LimitReachedScreen';
import { NotificationScreen } from './NotificationScreen';
import type { FriendsInviteView } from './useFriendsInvite';

/** The friends tab: the invite view, covered by a notice while inviting is not possible, or the limit-reached view. */
export const FriendsInvite = (view: FriendsInviteView) => {
  const { friendsInviteAssets: assets, inviteLink, isGuestUser, hasActiveState, hasPendingState, limitReached } = view;
  const isLocked = isGuestUser || !hasActiveState;
  // Must agree with what `NotificationScreen` draws when there are assets: sign-in buttons for a
  // guest with a pending status, a picture for a signed-in player whose status is neither running
  // nor pending.
  const hasNotice = isGuestUser ? hasPendingState : isLocked && !hasPendingState;
  return (
    <>
      {assets && !limitReached && (
        <InviteScreen assets={assets} link={inviteLink?.inviteLinkUrl} isLocked={isLocked} hasNotice={hasNotice} />
      )}
      {(isLocked || !assets) && <NotificationScreen {...view} />}
      {assets && limitReached && hasActiveState && (
        <LimitReachedScreen assets={assets} maxRedeems={inviteLink?.maxRedeems} />
      )}
    </>
  );
};
