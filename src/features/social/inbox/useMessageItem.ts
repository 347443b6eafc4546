import { useNotification } from '#/components/notices/useNotification';
import { SoundManager } from '#/services/audio/soundManager';
import { InboxMessagesProvider } from '#/services/inbox/InboxMessagesProvider';
import type { InboxMessage } from '#/services/inbox/inboxTypes';
import { DynamicAction } from '#/services/navigation/dynamicAction';
import type { Navigator } from '#/services/navigation/navigationService';
import { openPopup } from '#/services/navigation/openPopup';
import { getText } from '#/services/texts/getText';
import { Routes } from '#/shared/routes';
import { oneAtATime, useIsRunning } from '#/state/oneAtATime';
import { perPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { collectReward } from './collectReward';
import { getRewardInWords } from './getSubtitle';
import { getMessageType, holdsReward, messageTypes } from './messageType';

/** One lock for all presses on a message: it is neither claimed twice nor deleted while its claim runs. */
const pressMessage = oneAtATime(async (_id: number, act: () => unknown) => act(), { key: (id) => id });

const DOUBLE_PRESS_MS = 300;
/** A press this soon after the list has moved was aimed at what stood there before. */
const REACTION_MS = 200;
/** A deletion moves the list up: a second quick press would hit the next message's Delete. */
const lastDeletion = perPlayer(() => ({ quietUntil: 0 }));

export type MessageItemOptions = {
  message: InboxMessage;
  navigation: Navigator;
  buyHandler: (offer: InboxMessage) => void;
};

/** The press handlers of a message's row, and whether one of them is running. */
export const useMessageItem = ({ message, navigation, buyHandler }: MessageItemOptions) => {
  const { addNotification } = useNotification();
  const id = Number(message.message_id);

  const runAction = (action: string) => {
    SoundManager.onClick();
    void DynamicAction.getActionCallback(action, navigation)();
  };
  const act = () => {
    const type = getMessageType(message);
    if (type === messageTypes.GAME) return runAction(message.action ?? '');
    if (type === messageTypes.OFFER) return buyHandler(message);
    SoundManager.onClick();
    // A player with unlimited VIP access keeps the pass unredeemed.
    if (type === messageTypes.VIP_PASS && store.getState().consumables.unlimitedVipAccess)
      return openPopup(Routes.VipAccessFlow);
    return collectReward(message, { runAction, addNotification });
  };
  const remove = async () => {
    const deletion = lastDeletion();
    const pressedAt = performance.now();
    SoundManager.onClick();
    await InboxMessagesProvider.removeMessage(message.message_id);
    deletion.quietUntil = Math.max(pressedAt + DOUBLE_PRESS_MS, performance.now() + REACTION_MS);
  };
  const deleteMessage = () => void pressMessage(id, remove);
  const askToDelete = () =>
    addNotification({
      title: getText('CONFIRMATION'),
      message: [message.title || message.subject, getRewardInWords(message)].filter(Boolean).join('\r\n'),
      button: getText('DELETE'),
      buttonAction: deleteMessage,
      hasCancelButton: true,
      hideCloseButton: true,
      hideHelpButton: true,
    });
  const pressDelete = () => {
    if (performance.now() < lastDeletion().quietUntil) return;
    if (holdsReward(message)) askToDelete();
    else deleteMessage();
  };

  return {
    isBusy: useIsRunning(pressMessage, id),
    pressButton: () => void pressMessage(id, act),
    pressDelete,
  };
};
