/*
 * Describes the player's invite link and the campaign behind it, reading the operator's settings
 * and the player without changing either. The link's id is derived from the player's id, and its
 * address points at the server that was called.
 */
import { Endpoints } from '#/shared/endpoints';
import type { Router } from '../router';
import { inviteLinkIdOf } from '../inviteLinks';
import { Refusal } from '../refusal';

/** The player's invite link. For guests, even with a loyalty card, the campaign is pending: they sign in first. */
export const friendRoutes = ({ service, backend }: Router) => {
  service.get(Endpoints.FRIENDS_INVITE, ({ player, address }) => {
    const { status, maxRedeems } = backend.settings.friendsInvite;
    if (!status) throw new Refusal('There is no campaign.', 404);
    // An account without any login key counts as a guest, whatever the player's status says.
    const isGuest = backend.accounts.keysOf(player.id).length === 0;
    // Used for the expiry alone, which is 30 days after this call and so moves ahead with every
    // request.
    const now = backend.now();
    const linkId = inviteLinkIdOf(player.id);
    return {
      friendsInviteFeatureState: {
        inviteLink: {
          friendsInviteLinkId: linkId,
          inviteLinkUrl: `${address}/?inviteLinkId=${linkId}`,
          playerId: Number(player.id),
          redeemsCount: player.invitedFriends,
          maxRedeems,
          createdTimestamp: player.createdAt,
          updatedTimestamp: player.createdAt,
          expiresTimestamp: now + 30 * 24 * 60 * 60 * 1000,
        },
        inviteSetup: {
          friendsInviteSetupId: 1,
          friendsInviteGameplayStatus: isGuest ? 'PENDING' : status,
          name: 'Invite your friends',
          assetsPackageId: 'friends-invite',
          startTimestamp: 0,
          endTimestamp: 0,
        },
      },
    };
  });
};
