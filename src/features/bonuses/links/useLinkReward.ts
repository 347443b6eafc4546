import { useEffect, useState } from 'react';
import { useWhenClosed } from '#/services/navigation/useWhenClosed';
import { PENDING_MESSAGE } from '#/shared/constants';
import { Routes } from '#/shared/routes';
import { type PendingMessage, shiftPendingMessage } from '#/state/pendingMessages';
import { perPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';

/** The link on screen. It has left the queue, and is needed again if the popup comes back after a lost connection. */
const shown = perPlayer((): { link?: PendingMessage } => ({}));

const lastClaimed = () =>
  store
    .getState()
    .pendingMessages.findLast(({ type, hasClaimed }) => type === PENDING_MESSAGE.BONUS_LINK && hasClaimed);

/** The reward of the last claimed link; undefined if it was refused. Removes claimed links from the queue. */
export const useLinkReward = () => {
  const [link] = useState(() => lastClaimed() ?? shown().link);
  useEffect(() => {
    Object.assign(shown(), { link });
    store.dispatch(shiftPendingMessage());
  }, [link]);
  useWhenClosed(Routes.BonusLinkMessage, () => delete shown().link);
  return link?.success ? link.redeem : undefined;
};
