/** @jest-environment node */
import type { FastifyInstance } from 'fastify';
import { makeServer } from '../server';
import { testGuest } from '../testGuest';

let server: FastifyInstance;
beforeEach(async () => {
  server = await makeServer();
});
afterEach(() => server.close());

/**
 * `rounds` is the number of the last round played, and `missed` the winnings of a game that was
 * left, to be told in the next one.
 */
type Answer = { coins: number; bets: number[]; bet: number; rounds: number; missed: number; error?: string };
type Played = Answer & { round: { bet: number; coins: number; spins: unknown[] } };

/** A guest who has opened a game, and the requests that its page makes. */
const opened = async (gameId = '1') => {
  const { ask, playerId } = await testGuest(server);
  // Can be called again to open a second game for the same guest, each with its own link.
  const open = async (id = gameId) => {
    const { body } = await ask(`/v2/initgame/${id}`);
    const link = new URL(String(body[0][0]));
    const call = async <Result = Answer>(what: string, fields: object = {}) => {
      // The key is the part of the link after the "#", which a browser does not send to the
      // server, so it goes into each request's body.
      const key = link.hash.slice(1);
      const reply = await server.inject({ method: 'POST', url: `/games/${what}`, payload: { key, ...fields } });
      return { status: reply.statusCode, ...reply.json<Result>() };
    };
    return { link, reply: body[0], call, spin: (round: number, bet = 100) => call<Played>('spin', { round, bet }) };
  };
  // Reads the balance from the app's profile reply, to compare it with what the game reports.
  const inApp = async () => {
    const { body } = await ask('/v2/getplayerprofile/');
    return { coins: Number(body[3][0]), xp: Number(body[7].xp) };
  };
  const edit = (payload: object) =>
    server.inject({ method: 'PATCH', url: `/console/api/players/${playerId}`, payload });
  return { ...(await open()), open, inApp, edit, ask };
};

test('a round costs its bet, pays its wins and gives XP, in the game and in the app alike', async () => {
  const { call, spin, inApp, reply } = await opened();
  // The index counts from 0 within the increments: entry 3 of 10, 20, 50, 100 is the default bet
  // of 100.
  expect(reply).toMatchObject({
    1: 'quorvane',
    2: { defaultBet: 100, increments: '10:20:50:100:200:500', index: '3' },
  });
  const before = await call('open');
  expect(before).toMatchObject({ coins: 100_000, rounds: 0, missed: 0, bet: 100 });
  const { coins, round } = await spin(1, 500);
  expect(coins).toBe(100_000 - 500 + round.coins);
  // A bet of 500 earns 150 XP.
  expect(await inApp()).toEqual({ coins, xp: 150 });
});

test.each([
  ['loss', { coins: 0, freeGames: 0 }],
  ['smallWin', { coins: 200, freeGames: 0 }],
  ['bigWin', { coins: 2100, freeGames: 0 }],
  ['freeGames', { coins: 0, freeGames: 8 }],
])('the setting spinResult "%s" decides every paid spin', async (spinResult, paid) => {
  const { spin } = await opened();
  await server.inject({ method: 'PUT', url: '/console/api/settings', payload: { spinResult } });
  // The bet is 100, so the wins are 2 and 21 times the bet. The first spin of a round is the paid
  // one, and two rounds show that the setting is not used up by one.
  for (const round of [1, 2]) expect((await spin(round)).round.spins[0]).toMatchObject(paid);
});

test('a lost answer can be asked for again: the same round, paid for and paid out once', async () => {
  const { spin, inApp, call } = await opened();
  // Drops only the reply: the server plays and books the round, but the page hears nothing.
  await server.inject({ method: 'POST', url: '/console/api/faults', payload: { path: '/games/spin', drop: 'reply' } });
  await spin(1).catch(() => undefined);
  // The balance after the lost answer must equal the one in the repeated answer, so the repetition
  // neither charges nor pays again.
  const { coins } = await inApp();
  const again = await spin(1);
  expect(again).toMatchObject({ coins, round: { bet: 100 } });
  expect(again.coins).toBe(100_000 - 100 + again.round.coins);
  // A repeated round ignores its new bet and returns the answer that was given for 100.
  expect(await spin(1, 500)).toEqual(again);

  await spin(2);
  // Only the latest round can be repeated. Once round 2 is played, round 1 is a conflict, and so
  // is round 4, which would skip round 3.
  expect((await spin(1)).status).toBe(409);
  expect((await spin(4)).status).toBe(409);
  expect((await call('open')).rounds).toBe(2);
});

test('nothing moves without coins, above the bets of the level, or with a key that is not the own', async () => {
  const { spin, edit, inApp, link } = await opened();
  // One coin less than the default bet.
  await edit({ coins: 99 });
  expect(await spin(1)).toMatchObject({ status: 402, error: expect.any(String) });
  // A bet of 1000 is too high for the level, and the others are not on the list. The status is 400
  // although 1000 is also more than the guest has, so the bet is judged before the balance.
  for (const bet of [1000, 15, -100, Number.NaN]) expect((await spin(1, bet)).status).toBe(400);
  // The part before the dot names the player. The first key keeps it and changes only the rest, so
  // a known player is not enough.
  const [player] = link.hash.slice(1).split('.');
  for (const key of [`${player}.made-up`, 'nobody.x', ''])
    expect(
      (await server.inject({ method: 'POST', url: '/games/spin', payload: { key, round: 1, bet: 10 } })).statusCode,
    ).toBe(401);
  expect(await inApp()).toEqual({ coins: 99, xp: 0 });
  // Refused spins use up no round number: round 1 can still be played, with a bet that 99 coins
  // cover.
  expect((await spin(1, 50)).status).toBe(200);
});

test('what a game won after it was left is told when the next one opens, once', async () => {
  const { spin, open, call } = await opened();
  let [round, won] = [0, 0];
  // Plays until the first win. All earlier rounds paid nothing, so this one amount is everything
  // that was won.
  while (!won) won = (await spin((round += 1))).round.coins;
  const next = await open();
  expect((await next.call('open')).missed).toBe(won);
  await next.call('purse', { shown: 0 });
  expect((await next.call('open')).missed).toBe(0);
  // The game that was left must not tell the win again either.
  expect((await call('open')).missed).toBe(0);
});

test('a level and a purchase are seen by the open game', async () => {
  const { call, edit } = await opened();
  await edit({ level: 2, coins: 7 });
  // The game that is already open gets the new balance, and the bet of 1000 that level 2 adds,
  // without a new link.
  expect(await call('purse')).toMatchObject({ coins: 7, bets: [10, 20, 50, 100, 200, 500, 1000] });
});

test('only games that are open to the player can be opened', async () => {
  const { ask, edit } = await opened();
  // A refused game has no link in the first place of the reply.
  const isOpen = async (id: string) => Boolean((await ask(`/v2/initgame/${id}`)).body[0][0]);
  expect(await isOpen('2')).toBe(false);
  expect(await isOpen('301')).toBe(false);
  expect(await isOpen('999')).toBe(false);
  // A sneak peek maps a game's id to its end in milliseconds. It opens game 3 while the guest has
  // neither the higher level nor VIP time.
  const sneakPeeks = { 3: Date.now() + 60_000 };
  await server.inject({ method: 'PUT', url: '/console/api/settings', payload: { sneakPeeks } });
  expect(await isOpen('3')).toBe(true);
  // Level 2 opens game 2, and the running VIP time opens game 301, both refused above.
  await edit({ level: 2, vipUntil: Date.now() + 60_000 });
  expect(await isOpen('2')).toBe(true);
  expect(await isOpen('301')).toBe(true);
});
