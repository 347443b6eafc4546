import { Endpoints } from '../../src/shared/endpoints';
import type { Doors } from '../doors';

/** Invitations: there is no campaign yet. */
export const friendRoutes = ({ service, backend }: Doors) => {
  service.get(Endpoints.FRIENDS_INVITE, ({ player, address }) => {
    const now = backend.now();
    const linkId = `friend-${player.id}`;
    return {
      friendsInviteFeatureState: {
        inviteLink: {
          friendsInviteLinkId: linkId,
          inviteLinkUrl: `${address}/?inviteLinkId=${linkId}`,
          playerId: Number(player.id),
          redeemsCount: 0,
          maxRedeems: 5,
          createdTimestamp: player.createdAt,
          updatedTimestamp: player.createdAt,
          expiresTimestamp: now + 30 * 24 * 60 * 60 * 1000,
        },
        inviteSetup: {
          friendsInviteSetupId: 1,
          friendsInviteGameplayStatus: 'PENDING',
          name: 'Invite your friends',
          assetsPackageId: '',
          startTimestamp: 0,
          endTimestamp: 0,
        },
      },
    };
  });
};
