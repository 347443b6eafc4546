/*
 * Tests how a game-rooms reply becomes lists in the store, how often the rooms are asked for, and
 * how a game is opened and looked up. Each test signs in through a fresh client, may plant a reply
 * with answer, calls the feature's functions and then compares the state, the requests and the
 * error codes. The request numbers in gamesApi belong to the module and are not reset between
 * tests; they only grow, so a later test's reply still counts as newer.
 */
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { Endpoints } from '#/shared/endpoints';
import { setToken } from '#/state/session';
import { fetchGameRooms } from './fetchGameRooms';
import { getUnlockLevel } from './gameListUtils';
import { GameRoomService } from './gameRoomService';
import { gamesApi } from './gamesApi';

const room = (roomName: string, more: object = {}) => ({ roomName, games: {}, ...more });
/**
 * Has the three lists that toGameRooms insists on, so that a test can spread it and replace only
 * the list it is about.
 */
const someRooms = { slots: { 0: room('Slots') }, table: { 0: room('Tables') }, configurable_vip: { 0: room('VIP') } };

let client: TestClient;
const state = () => client.store.getState();
const codes = () => client.errors().map((error) => error?.code);
const asked = async (path: string) => (await client.requests()).filter((request) => request.path.startsWith(path));
const answer = (result: object) =>
  client.operate('POST', 'faults', { path: Endpoints.GET_GAME_ROOMS, body: { 0: result } });

beforeEach(async () => {
  client = await openTestClient(gamesApi);
  await client.signIn();
});
afterEach(() => {
  jest.useRealTimers();
  return client.close();
});

describe('a reply with the game rooms', () => {
  test('fills the lists; sports stands apart', async () => {
    await fetchGameRooms(true);
    const { slotGames, tableGames, sportsGames, featuredGames, newGames, consumables } = state();
    expect(slotGames.gameList.map(({ roomName }) => roomName)).toEqual(['Slots']);
    expect(slotGames.gameList[0]?.games[0]).toEqual({
      GAME_ID: '1',
      GAME_NAME: 'Pearl Hollow',
      PROVIDER: 'quorvane',
      UNLOCK_LEVEL: '1',
      UNLOCKED: 'true',
      CORNER_TEXT: null,
      IS_EMBEDDED: 'no',
      EMBED_URL: null,
      IS_HIDDEN: null,
      SNEAK_PEEK_END_DATE: null,
      HAS_PROGRESSIVE_JACKPOTS: null,
    });
    expect(sportsGames.gameList).toMatchObject([{ roomName: 'Sports', source: 'slots' }]);
    expect([tableGames, featuredGames, newGames].map(({ gameList }) => gameList.length)).toEqual([1, 4, 4]);
    expect(consumables).toMatchObject({ showVipAccessModal: true, isVipRoomUnlocked: false });
    expect(codes()).toEqual([]);
  });

  // The Sports room in slots is taken first, then the one in configurable_vip replaces it, which
  // leaves the VIP list empty. The name is matched exactly, so the lower-case room stays among the
  // slots. Integer keys are enumerated in ascending order, which puts a before b.
  test('of several sports rooms the last counts, and none is listed twice', async () => {
    const sports = room('Sports', { games: { 1: { 0: 'b' }, 0: { 0: 'a' } } });
    await answer({ ...someRooms, slots: { 0: sports, 1: room('sports') }, configurable_vip: { 3: sports } });
    await fetchGameRooms(true);
    expect(state().sportsGames.gameList).toMatchObject([
      { source: 'configurable_vip', games: [{ GAME_ID: 'a' }, { GAME_ID: 'b' }] },
    ]);
    expect(state().slotGames.gameList).toMatchObject([{ roomName: 'sports' }]);
    expect(state().vipGames.gameList).toEqual([]);
  });

  test("may have numbers as the games' ids", async () => {
    await answer({ ...someRooms, slots: { 0: room('Slots', { games: { 0: { 0: 12, 1: 'Dozen' } } }) } });
    await fetchGameRooms(true);
    expect(getUnlockLevel('12', 'slots')?.GAME_NAME).toBe('Dozen');
  });

  // An empty configurable_vip is still an object and passes the check for missing lists. It yields
  // no first room, so both access flags go back to false after the first reply had set them. The
  // text 1500 is parsed to a number, and an absent threshold becomes 0.
  test('may have no VIP room, and rooms without a threshold', async () => {
    await answer({
      ...someRooms,
      configurable_vip: { 0: room('VIP', { can_enter_room: true, unlimited_access: true }) },
    });
    await fetchGameRooms(true);
    expect(state().consumables).toMatchObject({ isVipRoomUnlocked: true, unlimitedVipAccess: true });
    await answer({
      ...someRooms,
      slots: { 0: room('Slots', { gameRoomBalanceThreshold: { amount: '1500' } }) },
      configurable_vip: {},
    });
    await fetchGameRooms(true);
    expect(state().consumables).toMatchObject({
      showVipAccessModal: true,
      isVipRoomUnlocked: false,
      unlimitedVipAccess: false,
    });
    expect(state().slotGames.gameList[0]?.gameRoomBalanceThreshold).toEqual({ amount: 1500 });
    expect(state().tableGames.gameList[0]?.gameRoomBalanceThreshold).toEqual({ amount: 0 });
    expect(codes()).toEqual([]);
  });

  test.each([
    ['a refusal', { success: false, error: 'No.' }],
    ['a reply without tables', { slots: {}, configurable_vip: {} }],
  ])('%s is reported and changes no list', async (_what, result) => {
    // Fills the lists first; otherwise the comparison below would hold between two initial states.
    await fetchGameRooms(true);
    const { slotGames, vipGames } = state();
    await answer(result);
    await fetchGameRooms(true);
    expect(state()).toMatchObject({ slotGames, vipGames });
    expect(codes()).toEqual([32, 42, 32]);
  });

  test('leaves the records of games that have not changed', async () => {
    await fetchGameRooms(true);
    const [first] = state().slotGames.gameList;
    await fetchGameRooms(true);
    // Compares identity: a reply is converted to new objects, and updateGameRooms has to put back
    // the stored ones where nothing differs.
    expect(state().slotGames.gameList[0]).toBe(first);
  });
});

test('the rooms are asked for every two minutes, but not while nobody is signed in', async () => {
  // These stay real because pass waits on setImmediate, which on a faked clock would not fire by
  // itself.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask', 'performance'] });
  const token = state().token.token;
  const pass = async (ms: number) => {
    await jest.advanceTimersByTimeAsync(ms);
    // Gives a request that the advanced clock has started some turns of the event loop to
    // complete.
    for (let turn = 0; turn < 20; turn += 1) await new Promise(setImmediate);
    return (await asked(Endpoints.GET_GAME_ROOMS)).length;
  };
  await fetchGameRooms(true, true);
  expect(await pass(60_000)).toBe(1);
  // This fetch comes at 60 s and puts off the next poll to 180 s: there are still two requests at
  // 179 s and three at 180 s. Counted from the first fetch, a poll would have come at 120 s.
  await fetchGameRooms(true);
  expect(await pass(119_000)).toBe(2);
  expect(await pass(1000)).toBe(3);
  client.store.dispatch(setToken(''));
  expect(await pass(240_000)).toBe(3);
  client.store.dispatch(setToken(token));
  await fetchGameRooms(true, true);
  expect(await pass(120_000)).toBe(5);
});

describe('opening a game', () => {
  beforeEach(() => fetchGameRooms(true));

  // Game 201 is in the sports room, yet it is reported as slots, the list in which that room was
  // sent.
  test.each([
    ['1', { game_type: 'slots', is_featured: 'true', unlock_level: '1' }],
    ['201', { game_type: 'slots', is_featured: 'false', unlock_level: '1' }],
  ])('notes and reports game %s', async (gameId, payload) => {
    const record = await GameRoomService.initGame(gameId);
    expect(record).toMatchObject({ URL: expect.any(String), PROVIDER: 'quorvane', SESSION_ID: null });
    expect(state().gameInfo).toMatchObject({ gameType: 'slots', gameProvider: 'quorvane' });
    expect(client.events.find(({ type }) => type === 'GAME_INIT')?.payload).toMatchObject(payload);
  });

  // Put into the path unescaped, 1/2 would add a segment and 1?a=b a query. The pattern allows
  // exactly one segment after initgame.
  test.each(['../levelup/', '..', '1?a=b', '1/2'])('the id "%s" leads to no other call', async (gameId) => {
    expect(await GameRoomService.initGame(gameId)).toBe(false);
    const [last] = (await client.requests()).slice(-1);
    expect(last?.path).toMatch(/^\/v2\/initgame\/[^/]+$/);
    expect(codes()).toEqual([74]);
  });

  // The caller passes yes each time; the flag is sent only if iosPlatform is true and no failed
  // download is noted, for which any non-empty text counts.
  test.each([
    [{ iosPlatform: true }, 'yes'],
    [{ iosPlatform: false }, undefined],
    [{ iosPlatform: true, gameDownloadFailed: '1' }, undefined],
  ])('a downloaded game is opened as such: %j', async (device, isEmbedded) => {
    const { getInitGame } = gamesApi.endpoints;
    await client.store.dispatch(getInitGame.initiate({ gameId: '1', isEmbedded: 'yes', ...device }));
    const [request] = await asked(Endpoints.INIT_GAME);
    expect(request).toMatchObject({ query: isEmbedded ? { isEmbedded } : {} });
  });
});

test('a game is looked up by its type, and then in the sports room', async () => {
  await fetchGameRooms(true);
  const found = (id: string, type: string) => getUnlockLevel(id, type)?.GAME_NAME;
  expect([
    found('2', 'slots'),
    found('101', 'table'),
    found('301', 'configurable_vip'),
    found('2', 'featured'),
  ]).toEqual(['Scarab Noon', 'Blackjack', 'Dragon Lanterns Gold', 'Scarab Noon']);
  // The sports room has been taken out of the slots, so only the second lookup can find this game.
  expect(found('201', 'slots')).toBe('Penalty Kick');
  expect([found('101', 'slots'), found('2', '')]).toEqual([undefined, undefined]);
});
