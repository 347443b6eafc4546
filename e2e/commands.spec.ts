/*
 * Follows the tutorials for the game and the missions from the first bubble to the answer that the
 * server gets. The server fixture prepares the guest before the page is opened, and then lets a
 * test read and change the player's record and count the answers. Tests act in the page, wait for
 * the record to show the outcome, and count the answers last, so that one sent too early or twice
 * is noticed.
 */
import type { Page } from '@playwright/test';
import { TestIds } from '#/shared/testIds';
import { testMission } from '../backend/missions/testMission';
import { expect, test as base } from './guest';
import { button, gameIn, press } from './steps';

/**
 * In this file the name hides TypeScript's built-in Record<K, V>.
 */
type Record = { coins: number; missionsStatus: string; answeredCommands: string[] };
type Server = {
  /** The player's record on the server. */
  record: () => Promise<Record>;
  /**
   * Sends the given fields alone, as a PATCH of the player's record.
   */
  change: (fields: object) => Promise<unknown>;
  /** How often the app has answered a trigger. */
  answers: () => Promise<number>;
};

/** A guest who has had the welcome bonus and today's wheel, which would come before any tutorial. */
const test = base.extend<{ server: Server }>({
  server: async ({ guest }, use) => {
    const player = `players/${guest.playerId}`;
    const record = async () => (await guest.operate(player, undefined, 'GET')) as Record & { wheel: object };
    const change = (fields: object) => guest.operate(player, fields, 'PATCH');
    await guest.operate('settings', { news: [] }, 'PUT');
    // The wheel is sent back as it was read, with claimedAt alone replaced, so that its other
    // fields keep their values.
    await change({ hasWelcomeBonus: true, wheel: { ...(await record()).wheel, claimedAt: Date.now() } });
    // Counts requests by their path, whatever the reply was.
    const answers = async () => (await guest.asked()).filter(({ path }) => path.includes('triggers/notify')).length;
    await use({ record, change, answers });
  },
});
test.use({ ownCommands: true });
test.slow();

const spinButton = (page: Page) => gameIn(page).locator('.spin');
const missionsStep = (page: Page, step: number) => page.getByTestId(`missions-tutorial-step-${step}`);

test('a new player is led from the lit tile through the first spin, and the server is told once', async ({
  page,
  server,
}) => {
  await page.goto('/');
  // The bubble, which looks like a button. Screen readers have the lit tile.
  await page.getByRole('tooltip').filter({ hasText: 'TAP TO START PLAYING!' }).click();
  await expect(page.getByText('PLAY YOUR FIRST SPIN!')).toBeInViewport({ timeout: 90_000 });
  // Opening the game is not yet the end: the answer is due after the first spin.
  expect(await server.answers()).toBe(0);
  await spinButton(page).click();
  await expect(page.getByText('BETTER REWARDS')).toBeInViewport({ timeout: 90_000 });
  // toMatchObject compares a list as a whole, so a second answered command would fail here as
  // well.
  await expect.poll(server.record).toMatchObject({ answeredCommands: ['gameTutorial'] });

  await press(button(page, 'Home'));
  await press(button(page, 'Settings'));
  await expect(button(page, 'Skip')).toBeHidden();
  // Counted after the way through Home and Settings, which leaves a repeated answer time to
  // arrive.
  expect(await server.answers()).toBe(1);
});

test('the game tutorial comes again until it is skipped', async ({ page, server }) => {
  const skip = page.getByTestId('ftue-skip-button');
  await page.goto('/');
  await expect(skip).toBeVisible();
  // A reload without skipping sends no answer, so the tutorial must come again. The double click
  // then has to result in one answer, not two.
  await page.reload();
  await skip.dblclick();
  await expect.poll(server.record).toMatchObject({ answeredCommands: ['gameTutorial'] });
  await press(button(page, 'Settings'));
  await expect(skip).toBeHidden();
  expect(await server.answers()).toBe(1);
});

test.describe('the missions tutorial', () => {
  // Naming server here runs the fixture for each test of the group, also for those that don't ask
  // for it. Mission 2 needs a single spin, so one spin completes it in the first test.
  test.beforeEach(({ server }) =>
    server.change({
      xp: 1,
      missionsStatus: 'TUTORIAL',
      missions: [
        testMission(1, 'RUNNING', { counterType: 'COMPLETE_MISSION_X_TIMES', goal: 2 }, { missionType: 'GRAND' }),
        testMission(2, 'READY', { counterType: 'SPIN_X_TIMES_Y_GAMES', goal: 1, params: { gameIds: [1] } }),
        testMission(3, 'READY'),
      ],
    }),
  );
  const enterMissions = async (page: Page) => {
    await page.goto('/');
    await expect(missionsStep(page, 0)).toBeVisible({ timeout: 90_000 });
    // The pattern leaves the end open because the button's label can go on after the word, as in
    // "Missions, !".
    await press(button(page, /^Missions/));
  };
  // What the record holds at the end, whether the tutorial was played through or skipped.
  const FINISHED = { missionsStatus: 'RUNNING', answeredCommands: ['missionsTutorial'] };

  test('leads from the dimmed lobby to the claimed mission', async ({ page, server }) => {
    await enterMissions(page);
    // Each press waits for its own step to appear, so the order of the list is the order of the
    // bubbles.
    for (const step of [2, 4, 5, 6, 7]) await press(missionsStep(page, step));
    await press(button(page, 'Goal 2, ready'));
    await press(missionsStep(page, 8));
    expect(await server.answers()).toBe(0);

    await spinButton(page).click();
    await expect(missionsStep(page, 9)).toBeVisible({ timeout: 90_000 });
    await expect(button(page, 'Skip')).toBeHidden();
    // The server knows of the end while step 9 is still on the screen; pressing it away must not
    // send another answer, which the last line checks.
    await expect.poll(server.record).toMatchObject(FINISHED);
    await press(missionsStep(page, 9));
    await expect(spinButton(page)).not.toHaveClass(/is-turning/, { timeout: 90_000 });
    await press(button(page, 'Mission: COLLECT'));
    // Read just before the claim, since the spin has changed the balance. The claim adds 500:
    // 100,900 coins would be expected as "Coins: 101,400".
    const { coins } = await server.record();
    await press(button(page, 'Goal 2, reward'));
    await expect(page.getByLabel(`Coins: ${(coins + 500).toLocaleString('en-US')}`)).toBeVisible();
    expect(await server.answers()).toBe(1);
  });

  // as const keeps each row a tuple of two numbers and a name. Without it every value would be
  // typed as string or number, which setViewportSize doesn't accept.
  for (const [width, height, device] of [
    [667, 375, 'android-phone'],
    [1280, 800, 'android-tablet'],
  ] as const)
    test(`lights one whole goal on ${width} x ${height}`, async ({ page }) => {
      await page.setViewportSize({ width, height });
      // Runs before the page's own scripts, so the app finds the device's name when it starts.
      await page.addInitScript((name) => sessionStorage.setItem('device', name), device);
      await enterMissions(page);
      await expect(missionsStep(page, 2)).toBeVisible();
      // Takes the third to fifth children, which border the lit goal. all() doesn't wait for
      // elements, hence the check above that the step is visible.
      const [, , below, right, left] = await missionsStep(page, 2).locator('> *').all();
      const card = (await page.getByTestId('mission-card-3').boundingBox())!;
      // A card 200 pixels wide allows a difference of under 10 pixels.
      const isNear = (edge: number, wanted: number) => expect(Math.abs(edge - wanted)).toBeLessThan(0.05 * card.width);
      // The left part's width stands for its right edge, counted from the screen's edge. For a
      // card at x = 100 with a width of 200, the light runs from 108 to 292, and down to 2% of the
      // height below the card.
      isNear((await left!.boundingBox())!.width, card.x + 0.04 * card.width);
      isNear((await right!.boundingBox())!.x, card.x + 0.96 * card.width);
      isNear((await below!.boundingBox())!.y, card.y + 1.02 * card.height);
    });

  test('waits for missions that come late, and is skipped half way', async ({ page, server }) => {
    // The clock has to be replaced before the app loads and sets its timers, or runFor could not
    // move them.
    await page.clock.install();
    // Holds back the first request for the player's missions until the lobby is there. With times:
    // 1, later requests pass untouched.
    await page.route(
      /\/missions\/player\/[^?]+$/,
      async (route) => {
        await page.getByLabel('Pearl Hollow').first().waitFor();
        // Longer than the command waits for a player without missions.
        await page.clock.runFor(7000);
        await route.continue();
      },
      { times: 1 },
    );
    await enterMissions(page);
    await press(missionsStep(page, 2));
    await press(button(page, 'Skip'));
    await expect.poll(server.record).toMatchObject(FINISHED);
    await press(button(page, 'Home'));
    await press(button(page, 'Settings'));
    await expect(missionsStep(page, 0)).toBeHidden();
    expect(await server.answers()).toBe(1);
  });

  test('ends with its session, and starts from the beginning for the next player', async ({ page, guest, server }) => {
    await enterMissions(page);
    for (const step of [2, 4]) await press(missionsStep(page, step));
    // The session ends between steps 4 and 5, and its restart is refused, so the app has to ask
    // for a new login.
    await guest.operate(`sessions/${guest.playerId}/expire`, { restart: 'refuse' });
    await guest.push();
    await press(button(page, 'SESSION EXPIRED'));
    await expect(missionsStep(page, 5)).toBeHidden();

    // The server's own commands are switched off so that the next player gets just the command
    // sent below.
    await guest.operate('settings', { ownCommands: false }, 'PUT');
    await press(page.getByTestId(TestIds.LOGIN_GUEST_BUTTON));
    await press(page.getByTestId('terms-modal-checkbox'));
    await press(page.getByTestId('terms-modal-button'));
    await expect(page.getByLabel('Pearl Hollow').first()).toBeVisible();
    const players = (await guest.operate('players', undefined, 'GET')) as { id: string }[];
    // The first player is still in the list, so the new one is found by its different id.
    const playerId = players.find(({ id }) => id !== guest.playerId)?.id;
    const command = { actionType: 'DISPLAY_MISSIONS_TUTORIAL', missionsTutorial: {} };
    await guest.operate('commands', { playerId, command });
    await guest.push();
    await expect(missionsStep(page, 0)).toBeVisible();
    // Neither the tutorial that was cut off nor the one that has just begun counts as answered.
    expect(await server.answers()).toBe(0);
  });
});
