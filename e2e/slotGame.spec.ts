/*
 * Tests a slot game on its own, with a small page in the place of the app. `openGame` signs in a
 * new guest, puts the game into an iframe and records in `told` every message it posts to its
 * parent. The tests then press the game's buttons or change the player through the console, and
 * compare the recorded messages with the coins the back-end holds. Messages arrive some time after
 * their cause, so most checks poll.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './player';

type Told = { told: string[] };

/** Opens a game's page in an iframe, as the app does, for a new guest. `tell` sends it a message as the app. */
const openGame = async (page: Page, gameId: string) => {
  const login = (await (await page.request.post('/v2/guestlogin/')).json()) as { playerId: string; sessionId: string };
  const headers = { authentication: login.sessionId };
  const reply = (await (await page.request.get(`/v2/initgame/${gameId}`, { headers })).json()) as [[link: string]];
  // The page is served under the app's own origin without existing there. Its script comes before
  // the iframe, so the listener is ready when the game sends its first message.
  await page.route('**/app-with-game', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<script>told = []; onmessage = ({ data }) => told.push(data)</script>
        <iframe src="${reply[0][0]}" style="position: fixed; inset: 0; width: 100%; height: 100%; border: 0"></iframe>`,
    }),
  );
  await page.goto('/app-with-game');

  const player = `/console/api/players/${login.playerId}`;
  const game = {
    frame: page.frameLocator('iframe'),
    told: () => page.evaluate(() => (globalThis as unknown as Told).told),
    tell: (message: string) =>
      page.evaluate((data) => document.querySelector('iframe')!.contentWindow!.postMessage(data, '*'), message),
    coins: async () => ((await (await page.request.get(player)).json()) as { coins: number }).coins,
    setCoins: (coins: number) => page.request.patch(player, { data: { coins } }),
    fail: (data: object) => page.request.post('/console/api/faults', { data }),
    /** All balances that the game has sent to the app, oldest first. */
    balances: async () =>
      (await game.told()).flatMap((message) => (/^BALANCE:(\d+)$/.exec(message)?.[1] ?? []) as string).map(Number),
    stakes: async () => (await game.told()).filter((message) => message.startsWith('INCREASESTAKE')),
  };
  // Messages and presses are of use only once the game has said that it is ready.
  await expect.poll(game.told).toContain('GAME_MODE:READY');
  return game;
};

test('a spin is played once, however often it is pressed, and the balances agree after it', async ({ page }) => {
  const game = await openGame(page, '1');
  await game.tell('BET:500');
  await expect.poll(game.told).toContain('BET:500');
  // The reply is lost, so the game retries the request.
  await game.fail({ path: '/games/spin', drop: 'reply' });
  // The second click and the repeated request are two separate ways to pay twice. One stake
  // message below rules out both.
  await game.frame.getByRole('button', { name: 'Spin' }).dblclick();
  // The win comes after the stake, so once it is here the stakes can be counted without polling.
  await expect.poll(async () => (await game.told()).some((message) => message.startsWith('INCREASEWIN'))).toBe(true);
  expect(await game.stakes()).toEqual(['INCREASESTAKE:500']);
  // 100,000 at the start, then 100,000 − 500 = 99,500 as soon as the stake is taken. The third
  // balance includes the win and must equal what the back-end holds.
  expect((await game.balances()).slice(0, 2)).toEqual([100_000, 99_500]);
  await expect.poll(async () => (await game.balances()).length).toBe(3);
  expect((await game.balances()).at(-1)).toBe(await game.coins());
});

test('without coins the app is told, and coins that are bought are seen', async ({ page }) => {
  const game = await openGame(page, '1');
  await game.setCoins(50);
  await expect.poll(game.balances).toEqual([100_000, 50]);
  await game.frame.getByRole('button', { name: 'Spin' }).click();
  // The bet of 100 is more than the 50 coins left. The game reports both numbers and goes idle,
  // without a stake message.
  await expect
    .poll(async () => (await game.told()).slice(-3))
    .toEqual(['BET:100', 'BALANCE:50', 'ILLUMINATOR_MODE:IdleMode']);
  expect(await game.stakes()).toEqual([]);
  // Nothing is pressed after this: the game has to notice the new coins by itself.
  await game.setCoins(7000);
  await expect.poll(async () => (await game.balances()).at(-1)).toBe(7000);
  await game.frame.getByRole('button', { name: 'Back to the lobby' }).click();
  await expect.poll(async () => (await game.told()).at(-1)).toBe('GAME_MODE:CLOSED');
});
