/*
 * Drives the lobby's list of games as a returning guest of level 12. The tests compare what the
 * page shows with what the server recorded: the games asked for and the favourites kept. The last
 * ones send a tutorial command and scroll against the list while it travels to the game. Before
 * each test the news are emptied and the level is set, so both are in place when the page first
 * loads.
 */
import type { Page } from '@playwright/test';
import { Endpoints } from '#/shared/endpoints';
import { expect, test } from './guest';
import { toggleFavourite } from './steps';

type Player = { favourites: string[] };

const LOCKED = 'Sunmane, FROM LEVEL 13';

/**
 * Exact, because a locked tile carries its level in its name and must not be found by the name of
 * the game alone.
 */
const tile = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test.beforeEach(async ({ guest }) => {
  await guest.operate('settings', { news: [] }, 'PUT');
  // Level 12 leaves the game from level 13 just out of reach.
  await guest.operate(`players/${guest.playerId}`, { level: 12 }, 'PATCH');
});

test('the games open where the next ones wait; a locked one says its level, an open one starts', async ({
  page,
  guest,
}) => {
  // Lists the games that were asked for, in order, from the server's own record of requests.
  const opened = async () =>
    (await guest.asked()).map(({ path }) => path).filter((path) => path.startsWith(Endpoints.INIT_GAME));
  await page.goto('/');
  await expect(tile(page, 'Rose Regalia')).toBeInViewport();
  await expect(tile(page, LOCKED)).toBeInViewport();
  await expect(tile(page, 'Pearl Hollow')).not.toBeInViewport();

  await tile(page, LOCKED).click();
  await expect(tile(page, LOCKED)).toContainText('LEVEL 13');
  expect(await opened()).toEqual([]);

  await page.mouse.wheel(0, -2000);
  await tile(page, 'Pearl Hollow').click();
  // The whole list is compared, so a late request from the click on the locked tile would fail
  // here too.
  await expect.poll(opened).toEqual([`${Endpoints.INIT_GAME}1`]);
});

test('a long press makes a game a favourite, which stays one, and opens nothing', async ({ page, guest }) => {
  const favourites = async () =>
    ((await guest.operate(`players/${guest.playerId}`, undefined, 'GET')) as Player).favourites;
  await page.goto('/');
  await toggleFavourite(page, 'Rose Regalia');
  await expect.poll(favourites).toEqual(['12']);
  await page.reload();
  // The same press now has to remove the favourite. Had the reload lost it, this would add it
  // again and the list would not become empty.
  await toggleFavourite(page, 'Rose Regalia');
  await expect.poll(favourites).toEqual([]);
  await expect(tile(page, 'Rose Regalia')).toBeVisible();
});

// The last value is the wheel step that pulls the list away from the game: 60 for one end, -60 for
// the other.
for (const [game, gameId, scroll] of [
  ['Pearl Hollow', 1, 60],
  ['Toucan Cove', 20, -60],
] as const)
  test(`the list goes to ${game} for a tutorial, although the player scrolls away`, async ({ page, guest }) => {
    await page.goto('/');
    await tile(page, 'Rose Regalia').hover();
    await expect(tile(page, game)).not.toBeInViewport();
    const command = { actionType: 'DISPLAY_GAME_TUTORIAL', gameTutorial: { gameId } };
    // The command has to wait on the server before the push, since the push is what makes the app
    // ask.
    await guest.operate('commands', { playerId: guest.playerId, command });
    await guest.push();

    const lit = page.getByRole('button', { name: 'TAP TO START PLAYING!' });
    // Keeps scrolling until the tutorial lights the button. If that never happens, the test's time
    // limit ends the loop.
    while (!(await lit.isVisible())) await page.mouse.wheel(scroll, 0);
    await expect(lit).toBeInViewport({ ratio: 1 });
    await expect(page.getByRole('tooltip')).toBeInViewport({ ratio: 1 });
  });
