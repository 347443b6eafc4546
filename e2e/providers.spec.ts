import type { Page } from '@playwright/test';
import { expect, test } from './guest';

/** One game of each maker, and the room it is in. */
const GAMES = [
  ['abzorba', 'TABLE GAMES', 'Blackjack'],
  ['ainsworth', 'TABLE GAMES', 'Roulette'],
  ['everi_rgs', 'TABLE GAMES', 'Baccarat'],
  ['konami_rgs', 'TABLE GAMES', 'Video Poker'],
  ['spingames', 'SLOT GAMES', 'Scarab Noon'],
  ['netent', 'SLOT GAMES', 'Howl Hour'],
  ['agsi', 'SLOT GAMES', 'Dragon Lanterns'],
] as const;

const bar = (page: Page, name: string) => page.getByRole('main').getByLabel(name, { exact: true });
const gameIn = (page: Page) => page.frameLocator('iframe').frameLocator('#game');

/** Presses SPIN and waits until the round has been shown. */
const spin = async (page: Page) => {
  const button = gameIn(page).locator('.spin');
  await button.click();
  await expect(button).toHaveClass(/is-turning/);
  // One round in a hundred brings free games.
  await expect(button).not.toHaveClass(/is-turning/, { timeout: 90_000 });
};

for (const [provider, room, name] of GAMES)
  test(`a game of ${provider} keeps coins and XP in step with the server`, async ({ page, guest }) => {
    test.slow();
    const path = `players/${guest.playerId}`;
    const player = async () => (await guest.operate(path, undefined, 'GET')) as { coins: number; xp: number };
    await guest.operate('settings', { news: [] }, 'PUT');
    await guest.operate(path, { level: 4, xp: 0 }, 'PATCH');
    const enter = async () => {
      await page.getByRole('button', { name, exact: true }).click();
      await expect(gameIn(page).locator('body.is-ready')).toBeVisible();
    };
    const leave = async () => {
      await bar(page, 'Home').click();
      await expect(bar(page, `Coins: ${(await player()).coins.toLocaleString('en')}`)).toBeVisible();
    };
    const goToRoom = async () => {
      await bar(page, 'Menu').click();
      await page.getByRole('link', { name: room }).click();
    };

    await page.goto('/');
    await goToRoom();
    await enter();
    await spin(page);
    await spin(page);
    const after = await player();
    expect(after.xp).toBeGreaterThan(0);
    await leave();

    await goToRoom();
    await enter();
    await leave();
    expect(await player()).toMatchObject({ coins: after.coins, xp: after.xp });
  });
