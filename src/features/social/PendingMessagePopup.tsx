/*
 * Takes the head of the pending list once when it mounts, words it for `GenericMessage`, and
 * settles the list in an effect after that first render. An empty list closes the popup instead.
 */
import { useEffect, useState } from 'react';
import { GenericMessage, messageCloseButton } from '#/components/messages/GenericMessage';
import { closePopup } from '#/services/navigation/closePopup';
import type { ModalComponent, ModalProps } from '#/services/navigation/modalComponent';
import { getText } from '#/services/texts/getText';
import { PENDING_MESSAGE } from '#/shared/constants';
import { Routes } from '#/shared/routes';
import { type PendingMessage, shiftPendingMessage } from '#/state/pendingMessages';
import { store } from '#/state/store';

/**
 * Only bonus links have words here. Other types and a missing entry give no props, so the popup
 * shows neither title nor message from this code.
 */
const wordsOf = (pending: PendingMessage | undefined) => {
  if (pending?.type !== PENDING_MESSAGE.BONUS_LINK) return {};
  return pending.success
    ? { title: getText('CONGRATULATIONS'), message: pending.msg }
    : { title: getText('GENERIC_MESSAGE_ERROR'), message: pending.error };
};

const FirstPendingMessage = ({ dismissModal }: ModalProps) => {
  // Held in state because the effect removes this entry from the store; a live read would then
  // switch to the next message or to none.
  const [pending] = useState(() => store.getState().pendingMessages[0]);
  useEffect(() => {
    if (!pending) closePopup(Routes.GenericMessage);
    // A promo link stays for the shop.
    else if (pending.type !== PENDING_MESSAGE.PROMO_LINK) store.dispatch(shiftPendingMessage());
  }, [pending]);
  return <GenericMessage {...wordsOf(pending)} dismissModal={dismissModal} />;
};

/** Shows the result of the first pending link, and takes the claimed links off the list. */
export const PendingMessagePopup: ModalComponent = Object.assign(FirstPendingMessage, {
  hideDefaultBackground: true,
  AsModalProps: { closeButtonStyle: messageCloseButton },
});
