/*
 * Turns an inbox message into display text. The message's type picks a function from a table, and
 * that function builds the line from the message's own fields and translated texts. The reward
 * wording goes through the same table, except for coin and loyalty messages, where it names both
 * amounts in full.
 */
import type { InboxMessage } from '#/services/inbox/inboxTypes';
import { formatPrice } from '#/services/texts/formatPrice';
import { getText } from '#/services/texts/getText';
import { formatAmount, truncateFormat } from '#/shared/numberFormat';
import { actionArgument, getMessageType, type MessageType, messageTypes } from './messageType';

/** Each part begins with a space: " 1 hour 30 minutes". */
const durationOf = (seconds: number) => {
  // Zero parts are dropped, so 5400 gives " 1 hour 30 minutes" without seconds. Only the hour has
  // a singular: 7261 gives "2 hours 1 minutes 1 seconds". An argument that parses to NaN fails
  // each `> 0` test and yields an empty string.
  const hours = Math.floor(seconds / 3600);
  const parts = [
    [hours, hours > 1 ? 'HOURS' : 'HOUR'],
    [Math.floor((seconds % 3600) / 60), 'MINUTES'],
    [seconds % 60, 'SECONDS'],
  ] as const;
  return parts.map(([number, unit]) => (number > 0 ? ` ${number} ${getText(unit)}` : '')).join('');
};

const findOutMore = () => getText('FIND_OUT_MORE');

const SUBTITLES: Record<MessageType, (message: InboxMessage) => string> = {
  COINS: ({ coin_amount }) => truncateFormat(Number(coin_amount)),
  LOYALTY: ({ loyalty_amount }) => truncateFormat(Number(loyalty_amount)),
  SNEAK_PEEK: ({ subject }) => subject ?? '',
  VIP_PASS: (message) =>
    getText('VIP_PASS_SUBTITLE_REDEEM') +
    durationOf(Number.parseInt(actionArgument(message), 10)) +
    getText('VIP_PASS_SUBTITLE_EXCLUSIVE') +
    getText('VIP') +
    getText('VIP_PASS_SUBTITLE_ACCESS'),
  OFFER: ({ coins, price }) =>
    getText('OFFER_TYPE_SUBTITLE_GET') +
    formatAmount(coins) +
    getText('OFFER_TYPE_SUBTITLE_COINS') +
    `${formatPrice(price)}!`,
  PROMO: findOutMore,
  GAME: findOutMore,
};

export const getSubtitle = (message: InboxMessage) => SUBTITLES[getMessageType(message)](message);

/** Everything that a message holds, also what its row leaves out: "25,000 COINS, 50 Loyalty Points". */
export const getRewardInWords = (message: InboxMessage) => {
  const type = getMessageType(message);
  // A message with both amounts counts as LOYALTY, and its subtitle shows the loyalty amount
  // alone.
  if (type !== messageTypes.COINS && type !== messageTypes.LOYALTY) return getSubtitle(message);
  const amounts = [
    [Number(message.coin_amount), 'COINS'],
    [Number(message.loyalty_amount), 'LOYALTY_POINTS'],
  ] as const;
  // A missing amount has become NaN here, so this filter drops it just like a zero.
  return amounts
    .filter(([amount]) => amount > 0)
    .map(([amount, currency]) => `${formatAmount(amount)} ${getText(currency)}`)
    .join(', ');
};
