/*
 * Feeds a `QuorVane` adapter the text messages of a game page and checks the store, the requests
 * to the test server, the messages sent back to the page and the analytic events. Each test begins
 * with a signed-in player, 100,000 coins, no XP and a new adapter. The server's figures are set
 * with `client.operate` and the store's by dispatching, so the two can disagree until the adapter
 * asks for the profile or the level. Messages are handled synchronously, and what depends on a
 * reply is awaited.
 */
import { waitFor } from '@testing-library/react';
import { gamesApi } from '#/features/games/public';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { textsApi } from '#/services/texts/textsApi';
import { AppEventBus } from '#/shared/appEventBus';
import { Endpoints } from '#/shared/endpoints';
import { setActionCommand } from '#/state/actionCommands';
import { setCoin } from '#/state/balances';
import { setGameInfo, setSlotGames } from '#/state/games';
import { setOnboardingFtueStep } from '#/state/onboarding';
import { setSoundSettings } from '#/state/playerInfo';
import { setXp, setXpBetMultiplier, setXpPerSpin, setXpRequired } from '#/state/progression';
import { QuorVane } from './QuorVane';

let client: TestClient;
let playerId: string;
let game: QuorVane;
let sent: string[];
let spins: (string | number | null)[][];
const exit = jest.fn();
const state = () => client.store.getState();
/**
 * Delivers the messages in one go, so no reply of the server can be handled between two of them.
 */
const say = (...messages: string[]) => {
  for (const data of messages) game.messageHandle({ nativeEvent: { data } });
};
const asked = async (path: string) => (await client.requests()).filter((request) => request.path === path).length;

beforeEach(async () => {
  client = await openTestClient(gamesApi, textsApi);
  ({ playerId } = await client.signIn());
  // With these settings a bet of 100 earns 100 + 0.1 × 100 = 110 XP, and 1,000 XP are needed for
  // the next level.
  for (const action of [
    setGameInfo({ gameId: '1', gameType: 'slots', gameProvider: 'quorvane' }),
    setCoin(100_000),
    setXp(0),
    setXpPerSpin(100),
    setXpBetMultiplier(0.1),
    setXpRequired(1000),
  ])
    client.store.dispatch(action);
  queryParamProxy.setQueryParams({ m: undefined });
  game = new QuorVane({ defaultBet: 200 }, exit);
  sent = [];
  game.dispatcher = (message) => sent.push(message);
  spins = [];
  // Records events as the missions do: on every store update with a new event, however fast they come.
  let last: number | null = null;
  client.store.subscribe(() => {
    const { createdTimestamp, spinPhase, amount } = state().lastSpinEvents;
    if (createdTimestamp !== last) spins.push([spinPhase, amount]);
    last = createdTimestamp;
  });
});
afterEach(() => client.close());

test('a round brings XP at once, and the true coins when the player has seen its end', async () => {
  // The server already holds the end of the round: 100,000 − 100 + 500 coins and 110 XP.
  await client.operate('PATCH', `players/${playerId}`, { coins: 100_400, xp: 110 });
  say('BALANCE:100000', 'INCREASESTAKE:100', 'BALANCE:99900', 'GAME_MODE:SPINNING');
  expect(state().xpInfo.xp).toBe(110);
  // 99,900 differs from the store's 100,000, but the stake has opened the round, so no profile is
  // requested yet.
  expect(await asked(Endpoints.GET_PLAYER_PROFILE)).toBe(0);
  // The win closes the round, so the balance after it may be compared with the store and leads to
  // the request.
  say('INCREASEWIN:500', 'BALANCE:100400');
  await waitFor(() => expect(Number(state().coin.value)).toBe(100_400));
  say('BALANCE:100400');
  expect(await asked(Endpoints.GET_PLAYER_PROFILE)).toBe(1);
  expect(spins).toEqual([
    ['WAGE', 100],
    ['WIN', 500],
  ]);
  expect(state().lastSpinEvents).toMatchObject({ gameId: '1', balanceBefore: 100_400, balanceAfter: 100_400 });
});

test('a balance that changes while the true one is asked for is asked for again', async () => {
  await client.operate('POST', 'faults', { path: Endpoints.GET_PLAYER_PROFILE, delayMs: 50 });
  await client.operate('PATCH', `players/${playerId}`, { coins: 1 });
  say('BALANCE:1');
  await client.operate('PATCH', `players/${playerId}`, { coins: 2 });
  // Both mismatches fall into the running request, which is delayed for this purpose, and share a
  // single repeat. That makes two requests in all.
  say('BALANCE:2', 'BALANCE:2');
  await waitFor(() => expect(Number(state().coin.value)).toBe(2));
  expect(await asked(Endpoints.GET_PLAYER_PROFILE)).toBe(2);
});

test('a level is asked for once, however many spins end before the answer', async () => {
  await client.operate('PATCH', `players/${playerId}`, { xp: 1230 });
  client.store.dispatch(setXp(900));
  // At 110 XP each, the spins lead from 900 to 1,010, 1,120 and 1,230, so each of them passes the
  // 1,000 needed while the first check still runs.
  say('INCREASESTAKE:100', 'INCREASESTAKE:100', 'INCREASESTAKE:100');
  await waitFor(() => expect(state().levelInfo.level).toBe(2));
  await waitFor(() => expect(state().xpInfo.xpRequired).toBe(2000));
  expect(await asked(Endpoints.LEVEL_UP)).toBe(1);
  say('INCREASESTAKE:100');
  expect(await asked(Endpoints.LEVEL_UP)).toBe(1);
});

test('a level that could not be asked for is asked for after the next spin', async () => {
  await client.operate('POST', 'faults', { path: Endpoints.LEVEL_UP, status: 500 });
  await client.operate('PATCH', `players/${playerId}`, { xp: 1120 });
  client.store.dispatch(setXp(900));
  say('INCREASESTAKE:100');
  await waitFor(async () => expect(await asked(Endpoints.LEVEL_UP)).toBe(1));
  await waitFor(async () => {
    // Sent on every attempt, because a spin that comes before the failed check has ended shares
    // that check and makes no new request.
    say('INCREASESTAKE:100');
    expect(await asked(Endpoints.LEVEL_UP)).toBe(2);
  });
  await waitFor(() => expect(state().levelInfo.level).toBe(2));
});

test('wins of free games count together, at their end', () => {
  say('INCREASESTAKE:100', 'INCREASEWIN:0');
  // `FREE_BETS:0` changes nothing, and `FREE_BETS:1` marks the last game, so 100 and 50 are held
  // until 20 completes the 170. The earlier win of 0 is not reported.
  say('FREE_BETS:5', 'INCREASEWIN:100', 'FREE_BETS:0', 'INCREASEWIN:50', 'FREE_BETS:1', 'INCREASEWIN:20');
  expect(spins).toEqual([
    ['WAGE', 100],
    ['WIN', 170],
  ]);
});

// The bet is 100 in each case, so a balance of 100 still covers it and 99 does not.
test.each([
  ['no balance is known', ['BET:100', 'ILLUMINATOR_MODE:IdleMode'], undefined],
  ['the balance is enough', ['BET:100', 'BALANCE:100', 'ILLUMINATOR_MODE:IdleMode'], undefined],
  ['it is too low', ['BET:100', 'BALANCE:99', 'ILLUMINATOR_MODE:IdleMode'], 'OutOfCoinScreen'],
])('an idle game offers coins when they are needed: %s', (_when, messages, modal) => {
  say(...messages);
  expect(queryParamProxy.findParam('m')).toBe(modal);
});

test('the game hears what the player wants to hear, also after its page was loaded anew', () => {
  client.store.dispatch(setSoundSettings({ soundEffects: true, music: false }));
  say('LOADING_PROGRESS:99', 'LOADING_PROGRESS:100', 'LOADING_PROGRESS:100', 'GAME_MODE:READY', 'GAME_MODE:READY');
  // The first message turns the sound on, the first progress of 100 mutes both settings, and the
  // next message restores the sound. The bet goes out with the first READY only. The settings sent
  // a second after it come too late for this check.
  expect(sent).toEqual(['SOUND:TRUE', 'SOUND:FALSE', 'MUSIC:FALSE', 'SOUND:TRUE', 'BET:200']);
  sent = [];
  game.pageReplaced();
  say('LOADING_PROGRESS:9', 'GAME_MODE:READY');
  // A new page gets the sound setting again but not the bet, since the adapter stays ready.
  expect(sent).toEqual(['SOUND:TRUE']);
});

test('the game is reported once it is listed, and so are its errors', () => {
  say('GAME_MODE:READY');
  expect(client.events).toEqual([]);
  client.store.dispatch(setSlotGames([{ games: [{ GAME_ID: '1', UNLOCK_LEVEL: '3' } as never] }]));
  game.sendAnalyticEvent();
  game.sendAnalyticEvent();
  say('ERROR_DESCRIPTION:Reels stuck', 'GAME_MODE:CLOSED');
  expect(client.events).toMatchObject([
    { type: 'GAME_LOADED', payload: { game_type: 'slots', is_featured: 'false', unlock_level: '3' } },
    { type: 'ERROR_CREATED', payload: { game_id: '1', description: '"Reels stuck"', code: 1 } },
  ]);
  expect(exit).toHaveBeenCalledTimes(1);
});

test('a rating is asked for after a big win, once a day', () => {
  const questions = () => client.events.filter(({ type }) => type === 'RATE_APP_POPUP_SHOWED');
  // 999 is just short of ten times the bet of 100, and 1,000 reaches it.
  say('INCREASESTAKE:100', 'INCREASEWIN:999');
  expect(questions()).toHaveLength(0);
  say('INCREASEWIN:1000', 'INCREASEWIN:1000');
  expect(questions()).toHaveLength(1);
});

describe("a new player's tutorial", () => {
  const requests: unknown[] = [];
  const follow = (request: unknown) => requests.push(request);
  beforeEach(() => {
    requests.length = 0;
    AppEventBus.on('ACTION_COMMANDS', follow);
    client.store.dispatch(setOnboardingFtueStep(2));
  });
  afterEach(() => AppEventBus.off('ACTION_COMMANDS', follow));
  const playTutorial = () => {
    say('{"event":{"name":"splashScreenClose"}}');
    expect(state().currentOnboarding).toMatchObject({ ftueStep: 3, position: { isCircle: true } });
    // Both the uncollected win and READY finish the tutorial, yet its end must be announced just
    // once.
    say('GAME_MODE:SPINNING', 'UNCOLLECTED_WIN:0', 'GAME_MODE:READY');
    expect(state().currentOnboarding.ftueStep).toBeNull();
  };

  test('ends with its own command, whatever waits before it', () => {
    const end = { triggerExecution: { executionId: 7 }, payload: { done: true } };
    const tutorial = { payload: { featureGroup: 'FTUE' }, gameTutorial: { onCompleteAction: end } };
    const actions = [
      { actionType: 'OPEN_MODAL', uuid: '1' },
      { actionType: 'DISPLAY_GAME_TUTORIAL', uuid: '2', ...tutorial },
    ];
    client.store.dispatch(setActionCommand({ actions }));
    playTutorial();
    // The modal command comes first in the queue, but no request concerns it: only the tutorial's
    // command is notified and cleared.
    expect(requests).toEqual([
      { actionType: 'NOTIFY_TRIGGER_PROCESSED_REQUEST', data: { ...end, isFtueFlow: true } },
      {
        actionType: 'CLEAR_ACTION_COMMAND',
        data: { command: expect.objectContaining({ gameTutorial: expect.anything() }) },
      },
    ]);
  });

  test('ends without a command too', () => {
    client.store.dispatch(setActionCommand({ actions: [{ actionType: 'OPEN_MODAL', uuid: '1' }] }));
    playTutorial();
    expect(requests).toEqual([]);
  });
});
