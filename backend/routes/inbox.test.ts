/*
 * Starts a fresh in-process server with test users for each test and checks over HTTP what inbox
 * messages give a player and how often. The helper guestWith makes a guest, patches fields into
 * its record through the console, and returns functions that edit, read and collect for that
 * guest. The tests then go through the same endpoints as the app and compare the replies with the
 * stored record. They cover rewards, paid offers, sneak peeks and the count of invited friends.
 */
import type { FastifyInstance } from 'fastify';
import { UpdateAppEventResponseKeys } from '#/services/http/responseKeys';
import { Endpoints } from '#/shared/endpoints';
import type { Player } from '../player';
import type { Message } from '../playerInbox';
import { makeServer } from '../server';
import { testGuest } from '../testGuest';

let server: FastifyInstance;
beforeEach(async () => {
  server = await makeServer({ testUsers: true });
});
afterEach(() => server.close());

/**
 * The fields are patched in before the guest is returned, so a test's first request already meets
 * them. The edit function stays available for changes halfway through a test.
 */
const guestWith = async (fields: object) => {
  const guest = await testGuest(server);
  const url = `/console/api/players/${guest.playerId}`;
  const edit = (payload: object) => server.inject({ method: 'PATCH', url, payload });
  await edit(fields);
  return {
    ...guest,
    edit,
    record: async () => (await server.inject(url)).json<Player>(),
    collect: async (messageId: string) => (await guest.ask(Endpoints.COLLECT_MESSAGE_REWARDS, { messageId })).body[0],
  };
};

test('a message pays once, a pass adds to the running one, and a text pays nothing', async () => {
  // The pass still runs for ten minutes, so 60 more seconds must move its end by exactly 60,000
  // ms. Counting from the present instead would give an earlier end.
  const vipUntil = Date.now() + 600_000;
  const inbox = [
    { message_id: 1, coin_amount: 500, loyalty_amount: 5 },
    { message_id: '2', action: 'vippass:60' },
    { message_id: 3 },
  ];
  const guest = await guestWith({ inbox, vipUntil });
  const granted = [];
  // The requests go one after another, because the second one for an id has to meet what the first
  // one left behind. The ids are sent as strings, yet they find message 1 with its numeric id too.
  // Message 3 holds no reward, and 4 is not in the inbox.
  for (const id of ['1', '1', '2', '2', '3', '4']) granted.push((await guest.collect(id)).success);
  expect(granted).toEqual([true, false, true, false, false, false]);
  expect(await guest.record()).toMatchObject({ coins: 100_500, loyalty: 5, vipUntil: vipUntil + 60_000 });
  const campaign = (await guest.ask(Endpoints.UPDATE_APP_EVENT_INFO)).body[0];
  // The two paid messages are gone from the waiting list, while message 3 is still there after its
  // refused collection.
  expect(campaign[UpdateAppEventResponseKeys.MESSAGES]).toEqual({
    messages: { 0: expect.objectContaining({ message_id: 3 }) },
  });
});

test.each(['is deleted', 'is joined by newer mail'])(
  'an offer that %s during its payment is granted once',
  async (event) => {
    const offer = { message_id: 1, action: 'offer:', coins: 700 };
    const guest = await guestWith({ inbox: [offer] });
    const { messages } = (await guest.ask(Endpoints.GET_INBOX_MESSAGES, {})).body[0];
    // The offer's cpil_id is read before the event, so the receipt can still name the offer when
    // it has been deleted or has moved to another place in the inbox.
    const { cpil_id } = (messages as Message[])[0]!;
    const sku = 'mail_offer_android';
    const payload = { sku, isPending: true };
    const bought = await server.inject({ method: 'POST', url: '/console/api/store/phone/buy', payload });
    const { id, token } = bought.json<{ id: number; token: string }>();
    const receipt = { data: JSON.stringify({ sku, purchaseToken: token, cpil_id }), messageId: '1' };
    const confirm = async () => Boolean((await guest.ask(Endpoints.FINISH_MOBILE_PURCHASE, receipt)).body[0]);

    if (event === 'is deleted') await guest.ask(`${Endpoints.DELETE_INBOX_MESSAGE}1`);
    else await guest.edit({ inbox: [{ message_id: 2 }, offer] });
    // The purchase is still pending here, so the confirmation must fail without using up the
    // offer.
    expect(await confirm()).toBe(false);
    await server.inject({ method: 'PATCH', url: `/console/api/purchases/${id}`, payload: { state: 'paid' } });
    // Confirming again succeeds but adds nothing: the balance is 100,000 + 700, not 101,400.
    expect([await confirm(), await confirm()]).toEqual([true, true]);
    expect((await guest.record()).coins).toBe(100_700);
  },
);

test('a sneak peek is announced while it waits, and opens its game for this player only', async () => {
  const [guest, other] = [await guestWith({ inbox: [{ message_id: 1, action: 'sneakPeek:13' }] }), await guestWith({})];
  // An opened game is recognised by the absence of a refusal, since its reply need not have a
  // success field.
  const state = async ({ ask }: typeof guest) => ({
    isAnnounced: Boolean((await ask(Endpoints.INIT_APP, {})).body[0].sneakPeek),
    isOpen: (await ask(`${Endpoints.INIT_GAME}13`)).body.success !== false,
  });
  expect(await state(guest)).toEqual({ isAnnounced: true, isOpen: false });
  await guest.collect('1');
  expect([await state(guest), await state(other)]).toEqual([
    { isAnnounced: false, isOpen: true },
    { isAnnounced: false, isOpen: false },
  ]);
});

test('only new accounts with the link count as invited friends', async () => {
  const host = await guestWith({});
  const inviteLinkId = `friend-${host.playerId}`;
  const ada = { email: 'ada@example.com', password: 'secret-1', inviteLinkId };
  // The guest login and the first sign-up count, which makes 2. The repeated sign-up and the login
  // to the existing account do not, and a link with another id neither counts for this host nor
  // stops the login.
  await host.ask(Endpoints.GUEST_LOGIN, { inviteLinkId });
  await host.ask(Endpoints.CREATE_USER, ada);
  await host.ask(Endpoints.CREATE_USER, ada);
  await host.ask(Endpoints.LOGIN, ada);
  expect((await host.ask(Endpoints.GUEST_LOGIN, { inviteLinkId: 'friend-1' })).status).toBe(200);
  expect((await host.record()).invitedFriends).toBe(2);
});
