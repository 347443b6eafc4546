/*
 * Lists a player's messages, shows one in detail, pays out its reward and deletes it. The routes
 * look a message up in the signed-in player's record and change it in place, so its read and
 * redeemed marks stay with the player. On collection, grant gives one kind of reward: a VIP pass
 * if there is one, else a sneak peek, else coins and points.
 */
import { BOOLEANS } from '#/shared/constants';
import { Endpoints } from '#/shared/endpoints';
import type { Router } from '../router';
import { byIndex } from '../envelope';
import { findGame } from '../games';
import { argumentOf, inboxOf, isOffer, messageOf } from '../inbox';
import type { Player } from '../player';
import type { Message } from '../playerInbox';
import { Refusal } from '../refusal';

/**
 * A missing amount becomes NaN, which is not above zero, so it is dropped just like a zero or a
 * negative one.
 */
const amountsOf = ({ coin_amount: coins, loyalty_amount: points }: Message) =>
  [
    { balance: 'coins' as const, currency: 'coins', amount: Number(coins) },
    { balance: 'loyalty' as const, currency: 'loyalty points', amount: Number(points) },
  ].filter(({ amount }) => amount > 0);

const rewardInfoOf = (message: Message) =>
  byIndex(amountsOf(message).map(({ amount, currency }) => ({ amount, currency })));

/** Gives the player what the message holds, and returns the reply's `reward_info`. */
const grant = (player: Player, message: Message, now: number) => {
  const passSeconds = Number(argumentOf(message, 'vippass'));
  if (passSeconds > 0) {
    // Time is added to whichever is later, the running end or now. A pass with 10 minutes left
    // gains 60 seconds and ends in 11 minutes, while an expired one starts from now.
    player.vipUntil = Math.max(player.vipUntil, now) + passSeconds * 1000;
    return {};
  }

  // Only the part before the first comma is the game's id, so 'sneakPeek:13' looks up '13'.
  const game = findGame(argumentOf(message, 'sneakPeek')?.split(',')[0] ?? '');
  if (game) {
    const end = Math.max(player.sneakPeeks[game.id] ?? 0, now) + message.sneak_peek_seconds * 1000;
    player.sneakPeeks[game.id] = end;
    return { sneakPeekEndDate: Math.round(end / 1000) };
  }

  const amounts = amountsOf(message);
  if (amounts.length === 0) throw new Refusal('There is nothing to collect in this message.');
  for (const { balance, amount } of amounts) player[balance] += amount;
  return rewardInfoOf(message);
};

export const inboxRoutes = ({ signedIn, backend }: Router) => {
  signedIn.post(Endpoints.GET_INBOX_MESSAGES, ({ player }) => ({ messages: byIndex(inboxOf(player)), categories: {} }));

  signedIn.get(`${Endpoints.GET_INBOX_MESSAGE_DETAILS}:id`, ({ player, params }) => {
    const message = messageOf(player, params.id);
    // Opening the details marks the message as read, but the reward_info here only shows the
    // reward and pays nothing.
    message.message_read = BOOLEANS.YES;
    const { title, subject, body, action, btn_text } = message;
    return { details: { title, subject, body, action, btn_text, reward_info: rewardInfoOf(message) } };
  });

  signedIn.post(Endpoints.COLLECT_MESSAGE_REWARDS, ({ player, fields }) => {
    const message = messageOf(player, fields.messageId);
    if (message.redeemed === BOOLEANS.YES) throw new Refusal('You have collected this reward already.');
    Object.assign(message, { redeemed: BOOLEANS.YES, message_read: BOOLEANS.YES });
    return { success: true, reward_info: grant(player, message, backend.now()) };
  });

  signedIn.get(`${Endpoints.DELETE_INBOX_MESSAGE}:id`, ({ player, params }) => {
    const message = messageOf(player, params.id);
    // An offer may be deleted while its payment is under way, so an unredeemed one is kept aside
    // and can still be granted.
    if (isOffer(message) && message.redeemed !== BOOLEANS.YES) player.deletedOffers.push(message);
    // This compares objects, not ids, so messageOf has to return the very object that is in the
    // inbox.
    player.inbox = player.inbox.filter((other) => other !== message);
    return { success: true };
  });
};
