import type { Backend } from './backend';
import type { Call } from './router';

const PREFIX = 'friend-';

export const inviteLinkIdOf = (playerId: string) => PREFIX + playerId;

/** Call it for each new account, with the fields of its request. An unknown link is ignored. */
export const countInvitedFriend = ({ players }: Backend, { inviteLinkId }: Call['fields']) => {
  const hostId = String(inviteLinkId).slice(PREFIX.length);
  if (inviteLinkId === inviteLinkIdOf(hostId) && players.has(hostId))
    players.change(hostId, (host) => (host.invitedFriends += 1));
};
