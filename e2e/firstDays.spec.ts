/*
 * Takes one player from the first login to the second day, and then a second player on the same
 * device. The steps of the single test form a chain: balances, sign-in state and settings pass
 * from one to the next, so none can run alone or move. expectBalances checks the totals on the
 * server and on the screen, while greetings() tells which popups have come since it was last
 * asked, and whether they overlapped.
 */
import type { Page } from '@playwright/test';
import { TestIds } from '#/shared/testIds';
import type { Player } from '../backend/player';
import { xpOf } from '../backend/progression';
import { expect, test } from './player';
import { ADA, button, enterBirthDate, gameIn, logIn, press, signOut, skipWheel, spin, toggleFavourite } from './steps';
import { watchGreetings } from './watchGreetings';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const CARD = '1234567890';
const MISSION_REMINDER = 'VICTORY IS CLOSE';
const NEWS = ['news: welcome', 'news: game'];
const BONUSES = ['welcome bonus', 'wheel onboarding', 'wheel'];

const pressEach = async (page: Page, ...names: (string | RegExp)[]) => {
  // Where several buttons share a name, the last one in the page is pressed.
  for (const name of names) await press(button(page, name).last());
};

const playAsNewGuest = async (page: Page) => {
  for (const id of [TestIds.LOGIN_GUEST_BUTTON, TestIds.TERMS_MODAL_CHECKBOX, TestIds.TERMS_MODAL_BUTTON])
    await press(page.getByTestId(id));
};

const collectWheel = async (page: Page, streakDay: number) => {
  // The streak day is checked before the press, while the wheel is still open.
  await skipWheel(page);
  await expect(page.getByTestId(`streak-day-${streakDay}`)).toHaveAttribute('aria-selected', 'true');
  await press(page.getByTestId(TestIds.DAILY_WHEEL_COLLECT_BUTTON));
};

const collectFirstBonuses = async (page: Page) => {
  await press(page.getByTestId(TestIds.WELCOME_BONUS_BUTTON));
  await press(page.getByTestId(TestIds.DAILY_WHEEL_ONBOARDING_WRAPPER));
  await collectWheel(page, 1);
};

const closeNews = async (page: Page) => {
  // Finds each dialog by a button that it holds and presses the Close inside it, so another
  // dialog's Close can't be hit. The order is fixed: the news first, then the featured game.
  for (const name of ['News', 'Play the featured game'])
    await press(button(page.getByRole('dialog').filter({ has: button(page, name) }), 'Close'));
  await expect(page.getByRole('dialog')).toBeHidden();
};

/**
 * Turns both storages into one text, which can be searched for any trace with includes.
 */
const storedOnDevice = (page: Page) => page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));

/** The tokens in the simulated keychain. */
const storedTokens = async (page: Page) => {
  // Needs a signed-in player: without the entry, JSON.parse gives null and the destructuring
  // throws.
  const stored = await page.evaluate(() => localStorage.getItem('secret:credentialObject'));
  const { userToken, userRestartToken } = JSON.parse(stored!) as { userToken: string; userRestartToken: string };
  return [userToken, userRestartToken];
};

// The other journeys show that the app understands the usual replies.
test.use({ ownCommands: true, looseReplies: true, actionTimeout: 30_000 });

test("a player's first two days, and then a second player on the same device", async ({ page, request }) => {
  test.setTimeout(400_000);
  // A refused setting throws here, rather than letting a later step fail for no visible reason.
  const configure = (data: object) => request.put('/console/api/settings', { data, failOnStatusCode: true });
  const players = async () => (await (await request.get('/console/api/players')).json()) as Player[];
  // The list starts with the newest player, so newest() and change() turn to the second player as
  // soon as there is one.
  const newest = async () => (await players())[0]!;
  const change = async (data: Partial<Player>) =>
    request.patch(`/console/api/players/${(await newest()).id}`, { data, failOnStatusCode: true });
  /** Expects these balances both on the back-end and in the top bar. */
  const expectBalances = async (coins: number, loyalty: number, level: number) => {
    await expect.poll(newest).toMatchObject({ coins, loyalty, level });
    const written = (amount: number) => amount.toLocaleString('en');
    for (const label of [`Coins: ${written(coins)}`, `Loyalty points: ${written(loyalty)}`, `Level ${level}`])
      await expect(page.getByRole('main').getByLabel(label, { exact: true })).toBeVisible();
  };

  // The back-end's day must not end during the journey.
  const clockOffsetMs = Date.now() % DAY > DAY - HOUR ? HOUR : 0;
  // The wheel pays 50,000 coins, and the out-of-coins offer brings enough points for a reward.
  await configure({ clockOffsetMs, dailyWheel: { prizeIndex: 5 }, outOfCoinsOffer: { loyalty: 600 } });
  // Starts before the first page load, so that the earliest popups are seen too.
  const greetings = await watchGreetings(page);
  await page.goto('/?device=ios-phone');
  await press(page.getByText('Allow', { exact: true }));

  await test.step('a new guest gets the bonuses, the tutorial and the news', async () => {
    await playAsNewGuest(page);
    await collectFirstBonuses(page);
    await pressEach(page, 'TAP TO START PLAYING!');
    await expect(page.getByText('PLAY YOUR FIRST SPIN!')).toBeInViewport();
    await spin(page);
    await pressEach(page, 'Home');
    await closeNews(page);
    // The second player, who skips the spin, ends this stage with 201,000, so the other 100 come
    // from the spin here.
    await expectBalances(201_100, 0, 1);
    const appeared = [...BONUSES, 'tutorial: game', 'tutorial: spin', 'tutorial: end', ...NEWS];
    expect(greetings()).toEqual({ appeared, overlaps: [] });
  });

  await test.step('starts a mission, runs out of coins, buys more and levels up', async () => {
    // One bet is left, and the next level is two spins away.
    await change({ coins: 100, xp: 800 });
    await configure({ spinResult: 'loss' });
    await pressEach(page, 'Missions, !', 'Spin 10 times in Pearl Hollow, ready');
    await spin(page);
    await press(button(page.getByTestId('out-of-coins'), '$4.99'));
    await pressEach(page, 'Pay', 'DONE');
    await expect(gameIn(page).locator('.balance')).toHaveText('500,000');
    await spin(page);
    // Two of ten spins are done. The one before the purchase counts as well.
    await expect(button(page, 'Mission: 20%')).toBeVisible();
    // The running mission leaves a reminder on the device, which must be gone once the player has
    // signed out.
    expect(await storedOnDevice(page)).toContain(MISSION_REMINDER);
    await expect.poll(newest).toMatchObject({ level: 2 });
    await pressEach(page, 'Home');
    await expect(button(page, 'YES!')).toBeInViewport();
    await pressEach(page, 'Close');
    // 500,000 bought, less 100 for the second spin, and 10,000 more by the time level 2 is
    // reached. The 600 points come from the offer.
    await expectBalances(509_900, 600, 2);
  });

  await test.step('collects mail', async () => {
    await pressEach(page, 'Mail, 3');
    // Two of the three letters hold a gift. Together they bring 25,000 coins and 50 points.
    for (const name of ['A welcome gift', 'Your first points']) {
      await press(button(page.getByRole('listitem', { name }), 'COLLECT'));
      await pressEach(page, 'OK');
    }
    await pressEach(page, 'Close');
    await expectBalances(534_900, 650, 2);
  });

  await test.step('becomes a member and links a card', async () => {
    await pressEach(page, 'Settings', 'Account', 'E-mail');
    await logIn(page);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await pressEach(page, 'Loyalty card', 'Link Account Now');
    await page.getByLabel(/Number$/).fill(CARD);
    await enterBirthDate(page);
    await pressEach(page, 'LINK');
    // Linking the card adds 50,000 coins.
    await expectBalances(584_900, 650, 2);
    expect(await newest()).toMatchObject({ email: ADA.email, card: { number: CARD } });
    await expect(button(page, 'Link a loyalty card')).toHaveCount(0);
    // A gold card opens the VIP room at once.
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await pressEach(page, 'VIP room');
    await expect(page.getByLabel('Sunmane Gold')).toBeVisible();
  });

  await test.step('redeems a reward and signs out', async () => {
    await pressEach(
      page,
      'Rewards',
      'Open the reward center',
      'Coins',
      /^100,000 coins/,
      'Redeem for 500 points',
      'DONE',
      'Close',
      'Home',
    );
    // The reward turns 500 points into 100,000 coins: 584,900 becomes 684,900, and 650 points
    // become 150.
    await expectBalances(684_900, 150, 2);
    await signOut(page);
    // Nothing but the question about notifications has come up since the first step, through all
    // the steps between.
    expect(greetings()).toEqual({ appeared: ['notifications'], overlaps: [] });
  });

  await test.step('comes back the next day to the wheel', async () => {
    // Adds a day to the first offset. Leaving that out could miss the next day if the journey
    // began shortly before midnight.
    await configure({ clockOffsetMs: clockOffsetMs + DAY });
    await page.goto('/?device=ios-phone');
    await press(page.getByTestId(TestIds.LOGIN_BUTTON));
    await logIn(page);
    // 52,000 and a fifth more is 62,400, which takes the balance from 684,900 to 747,300.
    await collectWheel(page, 2);
    await closeNews(page);
    // 50,000 from the wheel and 2,000 for the second day, both a fifth more with a linked card.
    await expectBalances(747_300, 150, 2);
    // The welcome bonus and the wheel's introduction must not come a second time.
    expect(greetings()).toEqual({ appeared: ['wheel', ...NEWS], overlaps: [] });
  });

  await test.step('has favourites at a level with two digits', async () => {
    const favourites = async () => (await newest()).favourites;
    // Else the events' tutorial comes now.
    await configure({ ownCommands: false });
    // Level and xp are set together so that they agree; the reload then makes the app fetch them.
    await change({ level: 12, xp: xpOf(12) });
    await page.reload();
    await expect(button(page, 'Level 12')).toBeVisible();
    await closeNews(page);
    await toggleFavourite(page, 'Rose Regalia');
    await expect.poll(favourites).toEqual(['12']);
    await toggleFavourite(page, 'Rose Regalia');
    await expect.poll(favourites).toEqual([]);
    expect(greetings()).toEqual({ appeared: NEWS, overlaps: [] });
    // Switched on again for the second player, whose game tutorial depends on it.
    await configure({ ownCommands: true });
  });

  await test.step('a second player finds nothing of the first', async () => {
    const { id, card } = await newest();
    // Collected while the first player is signed in, since the tokens can't be read from the
    // device afterwards.
    const traces = [id, card.number, card.tier, ...(await storedTokens(page))];
    const before = await storedOnDevice(page);
    // Makes sure that every trace is there beforehand. Otherwise its absence at the end would
    // prove nothing.
    expect(traces.filter((trace) => before.includes(trace))).toEqual(traces);

    // No reload: what the app holds in memory must be gone too.
    await signOut(page);
    await playAsNewGuest(page);
    await collectFirstBonuses(page);
    // Skipping the tutorial means no spin, so the balance is exactly the bonuses on top of the
    // starting coins.
    await press(page.getByTestId('ftue-skip-button'));
    await closeNews(page);
    await expectBalances(201_000, 0, 1);
    expect(greetings()).toEqual({ appeared: [...BONUSES, 'tutorial: game', ...NEWS], overlaps: [] });

    await expect(button(page, 'Missions, !')).toBeVisible();
    await expect(button(page, /^Mission: /)).toBeHidden();
    await pressEach(page, 'Mail, 3');
    // Both gifts can be collected again, though the first player has taken theirs.
    await expect(button(page.getByRole('listitem'), 'COLLECT')).toHaveCount(2);
    await pressEach(page, 'Close', 'Settings', 'Account');
    await expect(button(page, 'E-mail')).toBeVisible();
    await expect(page.getByText(ADA.email)).toBeHidden();
    await pressEach(page, 'Close', 'Loyalty card');
    await expect(button(page, 'Link Account Now')).toBeVisible();
    await pressEach(page, 'Close', 'Rewards', 'Open the reward center', 'Profile', 'My history');
    await expect(page.getByText('No offers redeemed yet')).toBeVisible();

    const after = await storedOnDevice(page);
    // Filtering, rather than testing for a single yes or no, makes a failure list the traces that
    // were left.
    expect([...traces, ADA.email, ADA.password, MISSION_REMINDER].filter((trace) => after.includes(trace))).toEqual([]);
    // The list must hold exactly these two, newest first. The first player's record stays as it
    // was, untouched by what the second one did.
    expect(await players()).toMatchObject([{ email: '' }, { id, coins: 747_300, loyalty: 150 }]);
  });
});
