/*
 * Draws the card that fills a player's inbox with ready-made messages and sets the number of
 * invited friends. It calls no server itself: both go through the `edit` that the caller passes,
 * as changes to the player's record.
 */
import { button, card, el, field, row } from '../parts.js';

const MESSAGES = {
  Coins: { title: 'A gift for you', coin_amount: 50_000 },
  'Loyalty points': { title: 'Points for you', loyalty_amount: 100 },
  'VIP pass': { title: 'Be our guest', action: 'vippass:3600' },
  'Sneak peek': { title: 'An early look', subject: 'Play Sunmane before it opens', action: 'sneakPeek:13' },
  Offer: { title: 'Just for you', subject: 'Mail offer', action: 'offer:', background: 'offer.jpg', icon: 'offer.png' },
  'Game link': { title: 'Pearl Hollow', action: 'gameid:1', background: 'game.jpg', icon: 'game.png' },
  News: { title: 'News from the house', body: 'New games arrive soon.', background: 'news.jpg', icon: 'news.png' },
};

/** Sends a player a message of any kind, and sets how many friends have joined. */
export const inboxCard = ({ inbox, invitedFriends }, edit) => {
  // The new message goes to the front, and the list is passed whole because an edit replaces
  // arrays instead of merging them. The time in milliseconds serves as the id, so pressing a
  // button twice gives two messages.
  const send = (message) => () => edit({ inbox: [{ message_id: Date.now(), ...message }, ...inbox] });
  const friends = field('invited friends', invitedFriends, { type: 'number' });
  return card(
    'Inbox',
    el('p', {}, `Waiting: ${inbox.filter((message) => message.redeemed !== 'yes').length}. Send another:`),
    row(...Object.entries(MESSAGES).map(([kind, message]) => button(kind, send(message)))),
    row(
      friends.label,
      button('Set', () => edit({ invitedFriends: Number(friends.input.value) })),
    ),
  );
};
