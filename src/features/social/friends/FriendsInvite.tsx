import { InviteScreen } from './InviteScreen';
import { LimitReachedScreen } from './LimitReachedScreen';
import { NotificationScreen } from './NotificationScreen';
import type { FriendsInviteView } from './useFriendsInvite';

/** The friends tab: the invite view, covered by a notice while inviting is not possible, or the limit-reached view. */
export const FriendsInvite = (view: FriendsInviteView) => {
  const { friendsInviteAssets: assets, inviteLink, isGuestUser, hasActiveState, limitReached } = view;
  const isLocked = isGuestUser || !hasActiveState;
  return (
    <>
      {assets && !limitReached && <InviteScreen assets={assets} link={inviteLink?.inviteLinkUrl} isLocked={isLocked} />}
      {(isLocked || !assets) && <NotificationScreen {...view} />}
      {assets && limitReached && hasActiveState && (
        <LimitReachedScreen assets={assets} maxRedeems={inviteLink?.maxRedeems} />
      )}
    </>
  );
};
