/*
 * Checks how a message's fields decide its type, subtitle and pictures. Both tables run the real
 * functions on small messages, the first with its expected text written out in English.
 */
import { openTestClient } from '#/services/http/testClient';
import { textsApi } from '#/services/texts/textsApi';
import { getSubtitle } from './getSubtitle';
import { messageLook } from './messageLook';
import { getMessageType } from './messageType';

// Runs before both tables because the subtitles are compared as finished texts. The client is
// closed at once, as the tests themselves send no requests.
beforeAll(async () => (await openTestClient(textsApi)).close());

const pass = (duration: string) => `Redeem your FREE${duration} of exclusive High Limit access now!`;

// The rows also fix the precedence: an action key beats any amount, and loyalty beats coins.
// "game:1" lacks the key "gameid:", so with zero coins it falls through to PROMO.
test.each([
  [{ action: 'gameid:1', coin_amount: 500 }, 'GAME', 'Find out more...'],
  [{ action: '', loyalty_amount: 10, coin_amount: 500 }, 'LOYALTY', '10'],
  [{ coin_amount: 1500 }, 'COINS', '1.5K'],
  [{ action: 'game:1', coin_amount: 0 }, 'PROMO', 'Find out more...'],
  [{ action: 'sneakPeek:13', subject: 'Sunmane' }, 'SNEAK_PEEK', 'Sunmane'],
  [{ action: 'offer:', coins: 500_000, price: '4.99' }, 'OFFER', 'Get 500,000 coins for $4.99!'],
  [{ action: 'vippass:5400' }, 'VIP_PASS', pass(' 1 hour 30 minutes')],
  [{ action: 'vippass:7261' }, 'VIP_PASS', pass(' 2 hours 1 minutes 1 seconds')],
  [{ action: 'vippass:0' }, 'VIP_PASS', pass('')],
])('%j is %s: "%s"', (fields, type, subtitle) => {
  const message = { message_id: 1, ...fields };
  expect([getMessageType(message), getSubtitle(message)]).toEqual([type, subtitle]);
});

test.each([
  ['gameid:1', '/inbox_messages/b.jpg', '/inbox_messages/i.png'],
  ['vippass:60', undefined, undefined],
  ['sneakPeek:13', undefined, expect.stringMatching(/games\/1x1\/13\.png$/)],
  ['sneakPeek:13,14', undefined, undefined],
])('"%s" takes these pictures from the server', (action, background, icon) => {
  const look = messageLook({ message_id: 1, action, background: 'b.jpg', icon: 'i.png' }, '');
  // Keeps the uri only if it points to a served picture. A built-in one yields undefined, which
  // the rows use for "default kept".
  const served = (source: unknown) => /.*(inbox_messages|1x1).*/.exec((source as { uri?: string }).uri ?? '')?.[0];
  expect([served(look.background), served(look.icon)]).toEqual([background, icon]);
});
