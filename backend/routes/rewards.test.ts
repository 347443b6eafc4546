/*
 * Exercises the reward endpoints over HTTP against a server made for the test. The offer and the
 * players are first set up through the console API, the guest then redeems as the app would, and
 * the outcome is read from the reply and from the player's record in the console. Guests on one
 * server draw on the same offer, which the test of the limits relies on.
 */
import { Endpoints } from '#/shared/endpoints';
import { makeServer } from '../server';
import { testGuest } from '../testGuest';

const OFFER = { rid: '1', rname: 'Spa', cat_name: 'Hotel', rewardtype: 'voucher', lpts: 60, amount: 1250 };

/**
 * Publishes one offer and signs in one guest. Arguments are spread last, so a test names only what
 * differs: a `player` field can replace the 200 loyalty, and `settings` sits beside the offers.
 */
const open = async (offer: object = {}, player: object = {}, settings: object = {}) => {
  const server = await makeServer();
  const rewards = { offers: [{ ...OFFER, ...offer }], ...settings };
  await server.inject({ method: 'PUT', url: '/console/api/settings', payload: { rewards } });
  // Can be called again for another player on the same server.
  const join = async () => {
    const { ask, playerId } = await testGuest(server);
    const url = `/console/api/players/${playerId}`;
    await server.inject({ method: 'PATCH', url, payload: { loyalty: 200, ...player } });
    return {
      ask: async (...call: Parameters<typeof ask>) => (await ask(...call)).body[0],
      redeem: async () => (await ask(Endpoints.PURCHASE_OFFER, { rid: '1' })).body[0],
      record: async () => (await server.inject(url)).json<{ vipUntil: number; redemptions: { rpid: string }[] }>(),
    };
  };
  return { server, join, ...(await join()) };
};

// The first row needs 201 points against the guest's 200, hence "1 more loyalty". The last row
// renames the offer to 2, while `redeem` still asks for 1.
test.each([
  ['1 more loyalty', { lpts: 201 }, {}],
  ['sold out', { ribbontype: 'SOLD_OUT' }, {}],
  ['link your', { properties: [{ property_id: 2, property_name: 'Riverside' }] }, {}],
  ['one-time password', {}, { oneTimePasswordHours: 1 }],
  ['verify your identity', {}, { requiresIdentity: true }],
  ['no longer', { rid: '2' }, {}],
])('a redeem refused with "%s" costs nothing', async (words, offer, settings) => {
  const { redeem, record } = await open(offer, {}, settings);
  expect(await redeem()).toMatchObject({ success: false, error: expect.stringContaining(words) });
  // An unchanged balance and an empty history show that the refusal came before anything was
  // taken.
  expect(await record()).toMatchObject({ loyalty: 200, redemptions: [] });
});

// Coins and VIP access pass without a verified status. A voucher, which is refused in the table
// above, needs one.
test.each([
  ['coins', 'Guest'],
  ['vip_room_access', 'Unverified'],
  ['voucher', 'Digitally Verified'],
])('the identity rule lets %s through for the status %s', async (rewardtype, status) => {
  const { redeem } = await open({ rewardtype }, { status }, { requiresIdentity: true });
  expect(await redeem()).toMatchObject({ success: true });
});

test('limits hold for one player and across all', async () => {
  const { redeem, join } = await open({ maxperplayer: 1, maxredemption: 2 });
  const [second, third] = [await join(), await join()];
  // The first guest takes one of two, then meets the limit of one per player. The second guest
  // takes the last one, so the refused attempt was not counted against the stock, and the third
  // finds it sold out.
  const replies = [await redeem(), await redeem(), await second.redeem(), await third.redeem()];
  expect(replies.map(({ error }) => error)).toEqual([
    undefined,
    'You have reached the limit for this offer.',
    undefined,
    'This offer is sold out.',
  ]);
});

test('a second VIP pass is added to the first', async () => {
  const { redeem, record } = await open({ rewardtype: 'vip_room_access', amount: 3600 });
  await redeem();
  const { vipUntil } = await record();
  await redeem();
  // The amount is in seconds: 3600 becomes 3,600,000 ms, added to the end of the first pass and
  // not to the current time. Loyalty falls by 60 twice, from 200 to 80.
  expect(await record()).toMatchObject({ loyalty: 80, vipUntil: vipUntil + 3_600_000 });
});

test('a voucher has a barcode, and is mailed only to a player with an address', async () => {
  const redemptions = [{ rpid: 7, desc: 'Spa', code: 'AB12' }];
  const { ask, server } = await open({}, { redemptions, email: 'ada@mail.example' });
  const { barcodeImageURL } = await ask(`${Endpoints.GET_PLAYER_OFFER_DETAILS}7`, {});
  // The code must be all that follows the only "=" in the address.
  expect((barcodeImageURL as string).split('=').slice(1)).toEqual(['AB12']);
  expect((await server.inject(barcodeImageURL as string)).headers['content-type']).toBe('image/png');
  await ask(Endpoints.SEND_OFFER_EMAIL, { rpid: '7' });
  expect((await server.inject('/console/api/mails')).json()).toMatchObject([{ to: 'ada@mail.example', code: 'AB12' }]);

  const guest = await open({}, { redemptions });
  expect(await guest.ask(Endpoints.SEND_OFFER_EMAIL, { rpid: '7' })).toMatchObject({ success: false });
});
