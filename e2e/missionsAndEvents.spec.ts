/*
 * Journeys through the lobby's missions and events, from the buttons that open them to the
 * requests that the page sends in return. Missions, commands, promotions and flags are planted in
 * the back-end before the page loads, and the outcome is checked both on screen and in the
 * back-end's own record. That second look matters for rewards and tutorial answers, where a
 * repeated request might leave no trace on screen.
 */
import { testMission } from '../backend/missions/testMission';
import { expect, test } from './guest';
import { button, press, spin } from './steps';

test.beforeEach(({ guest }) => guest.operate('settings', { news: [] }, 'PUT'));

test('a mission leads into its game, rises with each spin, pays once and counts for the grand prize', async ({
  page,
  guest,
}) => {
  // Triples the time limit, as the journey plays real spins.
  test.slow();
  const path = `players/${guest.playerId}`;
  const coins = async () => ((await guest.operate(path, undefined, 'GET')) as { coins: number }).coins;
  // The grand mission needs one completed mission, so collecting mission 2 is what makes it
  // payable. Mission 3 is ready but stays locked while mission 2 is under way.
  const missions = [
    testMission(1, 'RUNNING', { counterType: 'COMPLETE_MISSION_X_TIMES', goal: 1 }, { missionType: 'GRAND' }),
    testMission(2, 'READY', { counterType: 'SPIN_X_TIMES_Y_GAMES', goal: 2, params: { gameIds: [1] } }),
    testMission(3, 'READY'),
  ];
  await guest.operate(path, { missions }, 'PATCH');
  await page.goto('/');
  await press(button(page, 'Missions, !'));
  await press(button(page, 'Goal 2, ready'));
  await expect(button(page, 'Mission: 0%')).toBeVisible();

  // With a goal of 2, the first spin makes 1/2, or 50%, and the second reaches the goal, which
  // turns the percentage into COLLECT.
  for (const label of ['Mission: 50%', 'Mission: COLLECT']) {
    await spin(page);
    await expect(button(page, label)).toBeVisible();
  }
  await press(button(page, 'Mission: COLLECT'));
  await press(button(page, 'Goal 3, locked'));
  await expect(page.getByText('one mission at a time')).toBeInViewport();

  // Read before either reward is collected, so the 1,000 below is what missions 2 and 1 pay
  // together. The double click tries to collect the first one twice; a second payment would break
  // the exact sum.
  const before = await coins();
  await button(page, 'Goal 2, reward').dblclick();
  await expect(button(page, 'Goal 3, ready')).toBeVisible();
  await press(button(page, 'Goal 1, reward'));
  await expect(page.getByLabel(`Coins: ${(before + 1000).toLocaleString('en-US')}`)).toBeVisible();
  expect(await coins()).toBe(before + 1000);
});

// Closing the tutorial on slide 4 counts as completing it, closing it on slide 1 as skipping it.
for (const [how, slide, answer] of [
  ['completed', 4, 'done'],
  ['skipped', 1, 'skipped'],
] as const)
  test(`the events tutorial is ${how}, and Home stays Home afterwards`, async ({ page, guest }) => {
    // Each action posts to a path of its own, so the recorded path alone tells which one the page
    // chose.
    const post = (name: string) => ({ actionType: 'HTTP_REQUEST', url: `/tutorial/${name}` });
    const command = {
      actionType: 'DISPLAY_EVENTS_TUTORIAL',
      payload: { screen: 'HomeScreen' },
      eventsTutorial: { onCompleteAction: post('done'), onSkipAction: post('skipped') },
    };
    await guest.operate('commands', { playerId: guest.playerId, command });
    await page.goto('/');
    // The lobby's banners have dots of the same name.
    const dot = page.getByTestId('events-info').getByRole('button', { name: `Slide ${slide}` });
    await press(dot);
    await expect(dot).toHaveAttribute('aria-current', 'true');
    await press(button(page, 'Close'));
    const answers = async () =>
      (await guest.asked()).map(({ path }) => path).filter((path) => path.startsWith('/tutorial'));
    // The whole list is compared, so a second answer, or both kinds at once, fails.
    await expect.poll(answers).toEqual([`/tutorial/${answer}`]);

    // The tutorial was ordered for `HomeScreen`. Going there and back to the events must show the
    // cards without bringing it up again.
    await press(button(page, 'Home'));
    await press(button(page, 'Events'));
    await press(page.getByTestId('event-card-2'));
    await expect(page.getByText('Entries: 0/10')).toBeInViewport();
    await expect(page.getByTestId('events-info')).toBeHidden();
    // This panel opens beyond the screen's edge.
    await press(page.getByTestId('event-card-3'));
    // A ratio of 1 asks for the whole panel to be on screen; by default any visible part would do.
    await expect(page.getByTestId('event-detail-3')).toBeInViewport({ ratio: 1 });
  });

test('a promotion opens one event, whose link leads to the rules', async ({ page, guest }) => {
  const first = [{ image: 'banner-pearl-hollow-whole.png', action: 'eventCard', eventId: 5 }];
  await guest.operate('settings', { promotions: { first, second: [], third: [] } }, 'PUT');
  await page.goto('/');
  await press(page.locator('[role=button]:has(img[src*=banner-pearl-hollow])').last());
  await expect(page.getByTestId('event-detail-5')).toBeInViewport({ ratio: 1 });
  // The wait begins before the press, because the new tab could open before a later wait started
  // listening.
  const opened = page.context().waitForEvent('page');
  await press(page.getByRole('link', { name: 'HERE' }));
  await expect((await opened).getByRole('heading')).toHaveText('Event rules');
});

test('with both flags off there is no button and no request', async ({ page, guest }) => {
  await guest.operate(
    'flags',
    { flags: { fe_missions: { enabled: false }, fe_sweepstakes: { enabled: false } } },
    'PUT',
  );
  await page.goto('/');
  // Wait for the lobby's content first: on a page that is still empty, the two checks for absence
  // would pass without proving anything.
  await expect(page.getByLabel('Pearl Hollow').first()).toBeVisible();
  await expect(button(page, /^(Missions|Events)/)).toHaveCount(0);
  expect((await guest.asked()).filter(({ path }) => /^\/(missions|events)\//.test(path))).toEqual([]);
});
