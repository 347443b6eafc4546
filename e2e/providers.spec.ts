/*
 * Plays one game of each provider and compares the coins and XP in the app's bar with the server's
 * figures. The games of a room share one test and one player, so each step starts from the balance
 * that the last one left. A final visit without a spin shows that entering and leaving change
 * nothing by themselves.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './guest';
import { gameIn, spin } from './steps';

/** One game of each provider, by room. */
const ROOMS = {
  'TABLE GAMES': { abzorba: 'Blackjack', ainsworth: 'Roulette', everi_rgs: 'Baccarat', konami_rgs: 'Video Poker' },
  'SLOT GAMES': { spingames: 'Scarab Noon', netent: 'Howl Hour', agsi: 'Dragon Lanterns' },
};
/** The starting XP and the XP span of the level at which all these games are unlocked. */
const [LEVEL_BEGINS, LEVEL_SPAN] = [6000, 4000];

const bar = (page: Page, name: string) => page.getByRole('main').getByLabel(name, { exact: true });

for (const [room, games] of Object.entries(ROOMS))
  test(`${room}: games of other makers keep coins and XP in step with the server`, async ({ page, guest }) => {
    test.slow();
    const path = `players/${guest.playerId}`;
    const player = async () => (await guest.operate(path, undefined, 'GET')) as { coins: number; xp: number };
    await guest.operate('settings', { news: [] }, 'PUT');
    await guest.operate(path, { level: 4, xp: LEVEL_BEGINS }, 'PATCH');
    const enter = async (name: string) => {
      // By key: the handle slides in after a game, on a busy machine away from under the mouse.
      await expect(bar(page, 'Menu')).toBeEnabled();
      await bar(page, 'Menu').press('Enter');
      await page.getByRole('link', { name: room }).click();
      await page.getByRole('button', { name, exact: true }).click();
      await expect(gameIn(page).locator('body.is-ready')).toBeVisible();
    };
    const leave = async () => {
      await bar(page, 'Home').click();
      // The label is built from the server's balance at this moment, so the bar must have caught
      // up with the spin.
      await expect(bar(page, `Coins: ${(await player()).coins.toLocaleString('en')}`)).toBeVisible();
    };

    await page.goto('/');
    for (const [provider, name] of Object.entries(games))
      await test.step(provider, async () => {
        const before = await player();
        await enter(name);
        // Opening a game must cost and earn nothing; otherwise the rise in XP below could not be
        // put down to the spin.
        expect(await player()).toMatchObject({ coins: before.coins, xp: before.xp });
        await spin(page);
        const { xp } = await player();
        expect(xp).toBeGreaterThan(before.xp);
        // The bar shows the progress within level 4, not the total. An XP of 6,200 would give
        // (6,200 - 6,000) / 4,000, shown as 5%.
        await expect(bar(page, 'Level 4')).toContainText(`${Math.round(((xp - LEVEL_BEGINS) / LEVEL_SPAN) * 100)}%`);
        await leave();
      });
    const after = await player();
    await enter(Object.values(games)[0]!);
    await leave();
    // The first game is opened once more but not played, so both figures must equal those read
    // before.
    expect(await player()).toMatchObject({ coins: after.coins, xp: after.xp });
  });
