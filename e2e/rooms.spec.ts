/*
 * Journeys through the lobby's rooms: the way back through them, the favourites, and the VIP room
 * that depends on a pass. A room is recognised by the games it shows, so most checks ask whether
 * one game's tile is visible or hidden. The player's level, favourites and pass live on the server
 * and are set there, before the page loads or between two visits. Timed behaviour runs on the
 * page's installed clock.
 */
import type { Page } from '@playwright/test';
import { Endpoints } from '#/shared/endpoints';
import { expect, test } from './guest';
import { nextReply } from './steps';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const tile = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Enters a room through the side menu. */
const enter = async (page: Page, room: string) => {
  await page.getByRole('button', { name: 'Menu', exact: true }).click();
  await page.getByRole('link', { name: room }).click();
  // The menu has to be gone before the next step, or it could still lie over the room's tiles.
  await expect(page.getByRole('button', { name: 'Close the menu' })).toBeHidden();
};

test.beforeEach(async ({ guest }) => {
  await guest.operate('settings', { news: [] }, 'PUT');
  // Two favourites, so that the room still has a tile to show after one has been taken out.
  await guest.operate(`players/${guest.playerId}`, { level: 12, favourites: ['5', '102'] }, 'PATCH');
});

test('the way back leads through the rooms in the order of the visits', async ({ page }) => {
  await page.goto('/');
  await expect(tile(page, 'Rose Regalia')).toBeVisible();
  await enter(page, 'TABLE GAMES');
  await expect(tile(page, 'Blackjack')).toBeVisible();
  await enter(page, 'FAVORITES');
  await expect(tile(page, 'Cherry Parlour')).toBeVisible();
  await expect(tile(page, 'Blackjack')).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(tile(page, 'Blackjack')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(tile(page, 'Rose Regalia')).toBeVisible();
});

test('a long press in their room takes a favourite out, at once and for good', async ({ page }) => {
  await page.clock.install();
  await page.goto('/');
  await enter(page, 'FAVORITES');
  await expect(tile(page, 'Roulette')).toBeVisible();
  await tile(page, 'Cherry Parlour').hover();
  // The wait is set up before the press, because the refetch may be answered while the mouse
  // button is still down.
  const favourites = nextReply(page, Endpoints.GET_FAV_GAMES);
  await page.mouse.down();
  // Checked before the mouse is released: the long press itself removes the game, not the letting
  // go.
  await expect(tile(page, 'Cherry Parlour')).toBeHidden();
  await page.mouse.up();
  await expect(tile(page, 'Roulette')).toBeVisible();
  // The list is refetched, which must not bring the game back.
  await favourites;
  await page.clock.runFor(1000);
  await expect(tile(page, 'Cherry Parlour')).toBeHidden();
  // After a reload the list comes afresh, so this shows that the removal was stored and not just
  // drawn.
  await page.reload();
  await enter(page, 'FAVORITES');
  await expect(tile(page, 'Roulette')).toBeVisible();
  await expect(tile(page, 'Cherry Parlour')).toBeHidden();
});

test('the VIP room stays open with a pass that was extended, and closes when it runs out', async ({ page, guest }) => {
  // Sets the end of the pass counted from the test's own clock, which stays behind the page's once
  // that has been run forward. `grant(0)` ends the pass now.
  const grant = (ms: number) =>
    guest.operate(`players/${guest.playerId}`, { vipUntil: Date.now() + ms }, 'PATCH') as Promise<unknown>;
  const isOpen = () => expect(tile(page, 'Sunmane Gold')).toBeVisible();
  await grant(HOUR);
  await page.clock.install();
  await page.goto('/');
  await enter(page, 'VIP ROOM');
  await isOpen();
  await expect(page.getByText('TIME REMAINING')).toBeVisible();

  await enter(page, 'TABLE GAMES');
  // The middle visit lets the page learn of a pass that ends in a minute, the last one of an
  // hour's pass. A timer left over from the short pass would close the room during the `runFor`
  // below.
  await grant(MINUTE);
  await enter(page, 'VIP ROOM');
  await isOpen();
  await enter(page, 'TABLE GAMES');
  await grant(HOUR);
  await enter(page, 'VIP ROOM');
  await page.clock.runFor(MINUTE);
  await isOpen();

  await grant(0);
  // The page is a minute ahead already, so another hour takes it past the end of the pass it last
  // heard of.
  await page.clock.fastForward(HOUR);
  await expect(page.getByText('HIGH LIMIT GAMES')).toBeVisible();
  await expect(tile(page, 'Sunmane Gold')).toBeHidden();
  // From now on the menu offers a pass instead.
  await enter(page, 'TABLE GAMES');
  await enter(page, 'VIP ROOM');
  await expect(page.getByText('High Limit ACCESS NEEDED')).toBeVisible();
});
