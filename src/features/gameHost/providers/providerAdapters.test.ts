/*
 * Puts the adapters of several providers through the same situations, such as a round, missing
 * coins, errors, sound settings and messages without content, and then checks peculiarities of
 * single ones. `ROUNDS` tells the same round in each provider's own messages and is reused by
 * several tests. `open` makes a new adapter and `say` feeds it, while the store keeps its state
 * between two calls of `open` in one test. Each test begins with 500 coins and no XP.
 */
import { waitFor } from '@testing-library/react';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Endpoints } from '#/shared/endpoints';
import { FE_PROVIDER_SYNC_COINS } from '#/shared/featureFlags';
import { Routes } from '#/shared/routes';
import { setCoin } from '#/state/balances';
import { setFeatureFlags } from '#/state/featureFlags';
import { setGameInfo } from '#/state/games';
import { setSoundSettings } from '#/state/playerInfo';
import { setXp, setXpBetMultiplier, setXpPerSpin, setXpRequired } from '#/state/progression';
import type { GameInterface } from './GameInterface';
import { providerAdapters } from './providerAdapters';

let client: TestClient;
let playerId: string;
let game: GameInterface;
let sent: unknown[];
let spins: (string | number | null)[][];
const state = () => client.store.getState();
const say = (...messages: unknown[]) => {
  // Text goes in as it is, which lets a test send what is not JSON.
  for (const message of messages)
    game.messageHandle({ nativeEvent: { data: typeof message === 'string' ? message : JSON.stringify(message) } });
};
const open = (provider: string) => {
  sent = [];
  game = new (providerAdapters.get(provider)!)({ increments: [10, 50], index: 1 }, jest.fn());
  game.dispatcher = (message) => sent.push(JSON.parse(message));
};
const modal = () => queryParamProxy.findParam('m');

beforeEach(async () => {
  client = await openTestClient();
  ({ playerId } = await client.signIn());
  // A bet of 10 earns 100 + 1 × 10 = 110 XP, far below the 10,000 for a level-up.
  for (const action of [
    setGameInfo({ gameId: '1', gameType: 'slots', gameProvider: 'any' }),
    setCoin(500),
    setXp(0),
    setXpPerSpin(100),
    setXpBetMultiplier(1),
    setXpRequired(10_000),
  ])
    client.store.dispatch(action);
  queryParamProxy.setQueryParams({ m: undefined });
  spins = [];
  let last: number | null = null;
  client.store.subscribe(() => {
    const { createdTimestamp, spinPhase, amount } = state().lastSpinEvents;
    if (createdTimestamp !== last) spins.push([spinPhase, amount]);
    last = createdTimestamp;
  });
});
afterEach(() => client.close());

const wager = { event: 'round_wager', wager: '10', balance: 500 };
/**
 * Amounts are in hundredths of a coin: `1000` stands for 10 coins.
 */
const netEnt = (item: string, value: string) => ({ eventName: 'gameProp', item, value });
const agsi = (action: string, data?: object) => ({ action, data });

/** A bet of 10 and a win of 100, in each provider's messages. */
const ROUNDS: [provider: string, messages: object[], coins: number][] = [
  ['abzorba', [{ event: 'round_result', bet: 10, won: '100' }], 590],
  [
    'ainsworth',
    [
      { name: 'gameStart', data: { totalBet: 10 } },
      { name: 'gameEnd', data: { totalWon: '100' } },
    ],
    590,
  ],
  ...['spingames', 'konami_rgs'].map((provider): [string, object[], number] => [
    provider,
    [{ event: 'round_init' }, wager, { event: 'round_result', win: '100' }, { event: 'round_complete', balance: 590 }],
    590,
  ]),
  [
    'everi_rgs',
    [
      { id: 'WAGER', data: { bet: 10 } },
      { id: 'RESULT', data: { bet: '10', win: 100, balance: 590 } },
    ],
    500,
  ],
  ['netent', [netEnt('betInCents', '1000'), netEnt('winInCents', '10000'), netEnt('balanceInCents', '59000')], 500],
  [
    'agsi',
    [
      agsi('stakeUpdate', { stake: 10 }),
      agsi('gameRoundStarted'),
      agsi('winningsUpdate', { winnings: 100 }),
      agsi('gameRoundEnded'),
      agsi('balancesUpdate', { balances: { cash: 590 } }),
    ],
    500,
  ],
];

test.each(ROUNDS)('a round of %s counts once, and its coins become those of the server', async (...row) => {
  const [provider, messages, coins] = row;
  // The server's figures after the round: 500 − 10 + 100 coins and 110 XP.
  await client.operate('PATCH', `players/${playerId}`, { coins: 590, xp: 110 });
  open(provider);
  say(...messages);
  // Checked before any reply can be handled. Adapters that count coins themselves are at 590
  // already: spingames goes from 500 to 490 with the wager and to 590 at the end of the round. The
  // others still show 500.
  expect([state().coin.value, state().xpInfo.xp]).toEqual([coins, 110]);
  expect(spins).toEqual([
    ['WAGE', 10],
    ['WIN', 100],
  ]);
  // The win is ten times the bet, which brings up the rating question, but not with these two
  // providers.
  expect(queryParamProxy.findParam('m') === Routes.RateUs).toBe(!['everi_rgs', 'agsi'].includes(provider));
  await waitFor(() => expect(Number(state().coin.value)).toBe(590));
});

test.each(ROUNDS)('balances that %s tells are shown where the build says so', async (provider, messages) => {
  await client.operate('PATCH', `players/${playerId}`, { coins: 590, xp: 110 });
  client.store.dispatch(setFeatureFlags({ [FE_PROVIDER_SYNC_COINS]: { enabled: true } }));
  open(provider);
  say(...messages);
  // Only the settled balance counts here, since an adapter may take over the balance and also
  // credit the win before the profile is fetched.
  await waitFor(() => expect(Number(state().coin.value)).toBe(590));
});

test.each([
  ['abzorba', { event: 'out_of_coins' }, { event: 'error', text: 'x' }, '{"event":"error","text":"x"}'],
  ['ainsworth', { name: 'outOfCoins' }, { name: 'error', data: { text: 'x' } }, '{"text":"x"}'],
  ['spingames', { event: 'out_of_credits' }, { event: 'error', text: 'x' }, '{"event":"error","text":"x"}'],
  ['konami_rgs', { event: 'out_of_credits' }, { event: 'error', text: 'x' }, '{"event":"error","text":"x"}'],
  ['everi_rgs', { id: 'INSUFFICIENT_FUND' }, { id: 'UNDEFINED_ERROR' }, '{"id":"UNDEFINED_ERROR"}'],
  ['netent', { eventName: 'gameError', params: 15 }, { eventName: 'gameError', params: 7 }, undefined],
  ['netent', { event: 'gameError', 100: 'no funds' }, 'Not started', undefined],
  ['agsi', { action: 'insufficientFunds' }, { action: 'error' }, undefined],
])('%s: missing coins open the offer, errors are reported', (provider, noCoins, problem, description) => {
  open(provider);
  // Comes first, to show that it does not open the offer. For netent, 7 is not among the codes for
  // missing coins, and plain text is dropped before it is parsed.
  say(problem);
  expect(modal()).toBeUndefined();
  const reports = client.events.filter(({ type }) => type === 'ERROR_CREATED').map(({ payload }) => payload);
  // An empty list matches only an empty list, so without a description no report may exist.
  expect(reports).toMatchObject(description ? [{ description, code: 1 }] : []);
  say(noCoins);
  expect(modal()).toBe('OutOfCoinScreen');
});

/**
 * `currentBet` is the entry of `increments` that `open` selects with index 1.
 */
const LEVELS = { name: 'betLevels', data: { coins: [10, 50], currentBet: 50 } };
test.each([
  ['abzorba', { event: 'load_completed' }, { name: 'unmuteAll' }, []],
  [
    'ainsworth',
    { name: 'gameReady', data: { isReady: true } },
    { name: 'volumeUpdate', data: { volume: true } },
    [LEVELS],
  ],
  ['spingames', { event: 'loaded' }, { event: 'volume', volume: true }, []],
  ['konami_rgs', { event: 'loaded' }, { event: 'volume', volume: true }, []],
  ['everi_rgs', { id: 'GAME_LOADED' }, { event: 'volume', volume: true }, []],
  ['netent', { eventName: 'gameReady' }, { eventType: 'SET', event: 'audio', value: true }, []],
])('%s hears what the player wants to hear, also after its page was loaded anew', (provider, ready, sound, more) => {
  client.store.dispatch(setSoundSettings({ soundEffects: true, music: false }));
  open(provider);
  say(ready);
  // The sound goes out twice: the ready message first makes the adapter follow the settings, and
  // starting the game then sends the sound regardless.
  expect(sent).toEqual([sound, ...more, sound]);
  sent = [];
  say({ nothing: 'new' });
  expect(sent).toEqual([]);
  game.pageReplaced();
  // The remembered setting is off again after the page was replaced, so even a message without
  // meaning is enough to send it anew.
  say({ nothing: 'new' });
  expect(sent).toEqual([sound]);
});

test.each([...providerAdapters.keys()])('%s takes messages without content as nothing', (provider) => {
  open(provider);
  // The names of all rounds go to each adapter, its own and foreign ones, with the data missing,
  // null or empty.
  const names = ROUNDS.flatMap(([, messages]) => messages as Record<string, unknown>[]);
  for (const { event, name, id, action } of names)
    say({ event, name, id, action }, { event, name, id, action, data: null }, { event, name, id, action, data: {} });
  say('[]', '{}', 'BALANCE', 'event:round_result');
  expect([state().coin.value, modal()]).toEqual([500, undefined]);
});

test('ainsworth: a bet that the balance does not cover takes nothing, also where balances are shown', () => {
  client.store.dispatch(setFeatureFlags({ [FE_PROVIDER_SYNC_COINS]: { enabled: true } }));
  open('ainsworth');
  // The event reports 500 − 501 = −1, but the store must keep its 500 coins.
  say({ name: 'gameStart', data: { totalBet: 501 } });
  expect(state().coin.value).toBe(500);
  expect(state().lastSpinEvents).toMatchObject({
    spinPhase: 'WAGE',
    amount: 501,
    balanceBefore: 500,
    balanceAfter: -1,
  });
});

test('ainsworth: a reply of the server that brings the win during the round does not bring it twice', async () => {
  await client.operate('PATCH', `players/${playerId}`, { coins: 590 });
  open('ainsworth');
  say({ name: 'gameStart', data: { totalBet: 10 } });
  // Acts as a reply that already contains the win; adding 100 again would give 690.
  client.store.dispatch(setCoin(590));
  say({ name: 'gameEnd', data: { totalWon: 100 } });
  await waitFor(() => expect(Number(state().coin.value)).toBe(590));
});

test.each(['spingames', 'konami_rgs'])('%s: a win is paid once, and never in another round or game', (provider) => {
  const complete = { event: 'round_complete' };
  open(provider);
  say({ event: 'round_init' }, { event: 'round_result', win: 500 }, complete, complete);
  // A win of 0 leaves the last win of 500 remembered, so only the cleared `isWinOpen` keeps this
  // round from paying it again.
  say({ event: 'round_init' }, { event: 'round_result', win: 0 }, complete);
  expect(state().coin.value).toBe(1000);
  say({ event: 'round_init' }, { event: 'round_result', win: 500 });
  // The win was left open, but the new adapter starts without one, so the completion pays nothing.
  open(provider);
  say(complete);
  expect(state().coin.value).toBe(1000);
});

test('spingames tells some bets with the win; konami does not', () => {
  for (const provider of ['spingames', 'konami_rgs']) {
    open(provider);
    say({ event: 'round_result', win: 20, bet: 10 });
  }
  expect(spins).toEqual([
    ['WIN', 20],
    ['WAGE', 10],
    ['WIN', 20],
  ]);
  // Only the bet of 10 has been taken. The wins are not credited, because no round was completed.
  expect(state().coin.value).toBe(490);
});

test('netent is asked about each round, and a balance below the bet opens the offer', async () => {
  open('netent');
  say({ eventName: 'gameRoundEnded', params: null });
  expect(sent).toEqual(['betInCents', 'winInCents', 'balanceInCents'].map((event) => ({ eventType: 'GET', event })));
  say(netEnt('betInCents', '100'), netEnt('winInCents', '0'));
  expect([spins, modal()]).toEqual([[['WAGE', 1]], undefined]);
  // Passed directly, because `say` would turn the array into text. The pair with the empty name is
  // dropped, and 50 hundredths are half a coin, less than the bet of 1.
  game.messageHandle({
    nativeEvent: { data: ['eventName', 'gameProp', '', 1, 'item', 'balanceInCents', 'value', '50'] },
  });
  expect(modal()).toBe('OutOfCoinScreen');
});

test('agsi: what is played in a feature counts for nothing but the stake, and a feature ends with its game', async () => {
  open('agsi');
  const [stake, ...round] = ROUNDS.find(([provider]) => provider === 'agsi')![1];
  say(agsi('enableFeatureMode'), stake, ...round);
  // The feature keeps the stake of 10 in the store but reports no spin and adds no XP.
  expect([spins, state().xpInfo.xp, state().agsi.betValue]).toEqual([[], 0, 10]);
  expect((await client.requests()).filter(({ path }) => path === Endpoints.GET_PLAYER_PROFILE)).toEqual([]);
  open('agsi');
  // The stake is not repeated, and both the wager and the win count now that the adapter is new.
  say(...round);
  expect(spins).toHaveLength(2);
});
