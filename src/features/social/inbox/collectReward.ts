import { errorNotice } from '#/components/notices/errorNotice';
import type { NotificationRecord } from '#/components/notices/useNotification';
import { fetchGameRooms, sneakPeekEndOf } from '#/features/games/public';
import { refreshActiveConsumables, watchVipPass } from '#/features/offers/public';
import { tellOfPass } from '#/features/shop/public';
import { reportFailure } from '#/services/analytics/reportFailure';
import { SoundManager } from '#/services/audio/soundManager';
import { awaitPayment } from '#/services/http/awaitPayment';
import type { IfPaid } from '#/services/http/callServer';
import { transformObjectArrayResponse } from '#/services/http/transformResponse';
import { watchPayment } from '#/services/http/watchPayment';
import { InboxApi } from '#/services/inbox/InboxApi';
import { InboxMessagesProvider } from '#/services/inbox/InboxMessagesProvider';
import type { CollectReply, InboxMessage } from '#/services/inbox/inboxTypes';
import { DynamicActionKey } from '#/services/navigation/dynamicAction';
import { isPopupOpen } from '#/services/navigation/isPopupOpen';
import { getText } from '#/services/texts/getText';
import { PURCHASE_TYPE } from '#/shared/constants';
import { formatAmount } from '#/shared/numberFormat';
import { Routes } from '#/shared/routes';
import { addNotif } from '#/state/notifications';
import { setPurchaseType } from '#/state/purchases';
import { store } from '#/state/store';
import { actionArgument, getMessageType, type MessageType, messageTypes } from './messageType';

type Outlets = { runAction: (action: string) => void; addNotification: (notice: NotificationRecord) => void };
type Celebration = (message: InboxMessage, reply: CollectReply, outlets: Outlets) => void;

/** What a reward opens would take a player who has closed the inbox out of what they do now. */
const isWaiting = () => isPopupOpen(Routes.Social);

const openVipRoom: Celebration = ({ action = '' }, _reply, { runAction }) => {
  void fetchGameRooms(true);
  void refreshActiveConsumables();
  store.dispatch(setPurchaseType(PURCHASE_TYPE.VIP_ROOM_ACCESS));
  if (isWaiting()) runAction(action);
  else tellOfPass();
};

/** The first of the action's games: for `DynamicAction` the second argument is the end date. */
const gameOf = (message: InboxMessage) => actionArgument(message).split(',')[0] ?? '';

const startSneakPeek: Celebration = (message, { reward_info }, { runAction }) => {
  // Refetched first, so that the game's tile shows the sneak peek even if the game does not open.
  void fetchGameRooms(true);
  if (!reward_info?.sneakPeekEndDate) throw new Error('The sneak peek was granted without an end date.');
  if (isWaiting()) runAction(`${DynamicActionKey.SNEAK_PEEK}:${gameOf(message)},${reward_info.sneakPeekEndDate}`);
};

const showRewards: Celebration = (_message, { reward_info }, { addNotification }) => {
  const rewards = transformObjectArrayResponse<{ amount: unknown; currency: string }>(reward_info)
    .map(({ amount, currency }) => `${formatAmount(amount)} ${currency}`)
    .join(',');
  if (!rewards) throw new Error('The reward was granted without its amounts.');
  const message = `${getText('REDEEM_MESSAGE_CONGRATS')} \r\n ${rewards} ${getText('REDEEM_MESSAGE_CONGRATS_TEXT')}`;
  if (isWaiting())
    addNotification({ title: getText('REWARD_INFO'), message, button: getText('OK'), hideHelpButton: true });
  else store.dispatch(addNotif({ message }));
};

const watchSneakPeek = (message: InboxMessage) => {
  const endNow = () => sneakPeekEndOf(gameOf(message)) || 0;
  const before = endNow();
  return async () => {
    if (!(await fetchGameRooms(true))) throw new Error('The rooms cannot be read.');
    const sneakPeekEndDate = endNow();
    return sneakPeekEndDate > before ? { success: true, reward_info: { sneakPeekEndDate } } : undefined;
  };
};

const watchBalances = ({ coin_amount, loyalty_amount }: InboxMessage) => {
  const [coin, loyalty] = [Number(coin_amount) || 0, Number(loyalty_amount) || 0];
  const amounts = [
    { amount: coin, currency: 'coins' },
    { amount: loyalty, currency: 'loyalty points' },
  ];
  return watchPayment({ coin, loyalty }, { success: true, reward_info: amounts.filter(({ amount }) => amount > 0) });
};

/** Finds out after a lost reply whether the message's reward was given. */
const watchReward = (message: InboxMessage, type: MessageType): IfPaid<CollectReply> | undefined => {
  if (type === messageTypes.VIP_PASS) return { find: watchVipPass() };
  return type === messageTypes.SNEAK_PEEK ? { find: watchSneakPeek(message) } : watchBalances(message);
};

/** Claims a message's coins, points, pass or sneak peek. The new balances come with the reply's envelope. */
export const collectReward = async (message: InboxMessage, outlets: Outlets) => {
  const type = getMessageType(message);
  const request = {
    messageId: message.message_id,
    ...(type === messageTypes.SNEAK_PEEK && { gameId: actionArgument(message) }),
  };
  const paid = await awaitPayment(InboxApi.collectMessageRewards(request, watchReward(message, type)), (refusal) =>
    outlets.addNotification({
      ...errorNotice(refusal?.error || undefined),
      title: getText('GENERIC_MESSAGE_ERROR'),
    }),
  );
  if (!paid) {
    // If only a reply was lost the message is redeemed, and its row must go.
    void InboxMessagesProvider.reload();
    return;
  }

  try {
    SoundManager.playCoinSfx();
    if (type === messageTypes.VIP_PASS) openVipRoom(message, paid.reply, outlets);
    else if (type === messageTypes.SNEAK_PEEK) startSneakPeek(message, paid.reply, outlets);
    else showRewards(message, paid.reply, outlets);
  } catch (failure) {
    // The reward was granted, so the player sees no error.
    reportFailure(undefined, failure);
  }
  await InboxMessagesProvider.removeMessage(message.message_id, false);
};
