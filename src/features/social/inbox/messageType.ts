import type { InboxMessage } from '#/services/inbox/inboxTypes';
import { named } from '#/shared/named';

export const messageTypes = named(['COINS', 'PROMO', 'VIP_PASS', 'LOYALTY', 'OFFER', 'GAME', 'SNEAK_PEEK']);

export type MessageType = keyof typeof messageTypes;

const BY_ACTION = [
  ['gameid:', messageTypes.GAME],
  ['vippass:', messageTypes.VIP_PASS],
  ['offer:', messageTypes.OFFER],
  ['sneakPeek:', messageTypes.SNEAK_PEEK],
] as const;

export const getMessageType = ({ action, loyalty_amount, coin_amount }: InboxMessage): MessageType => {
  const [, type] = BY_ACTION.find(([key]) => action?.includes(key)) ?? [];
  if (type) return type;
  if (Number(loyalty_amount) > 0) return messageTypes.LOYALTY;
  return Number(coin_amount) > 0 ? messageTypes.COINS : messageTypes.PROMO;
};

const REWARDS = new Set<MessageType>([
  messageTypes.COINS,
  messageTypes.LOYALTY,
  messageTypes.VIP_PASS,
  messageTypes.SNEAK_PEEK,
]);

/** Whether deleting the message loses something that the player can still collect. */
export const holdsReward = (message: InboxMessage) => REWARDS.has(getMessageType(message));

/** The text after the action's key: the seconds of a VIP pass, or the game id of a sneak peek. */
export const actionArgument = ({ action }: InboxMessage) => action?.split(':')[1] ?? '';
