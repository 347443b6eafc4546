/** @jest-environment node */
import type { FastifyInstance } from 'fastify';
import { InitAppResponseKeys } from '#/services/http/responseKeys';
import type { ActionCommand } from '#/shared/actionCommandTypes';
import { Endpoints } from '#/shared/endpoints';
import { makeServer } from '../server';
import { testGuest } from '../testGuest';

const DAY = 86_400_000;

let server: FastifyInstance;
let guest: Awaited<ReturnType<typeof testGuest>>;

/**
 * Goes through the console's route, so the running backend takes over the change. The clock offset
 * is such a setting too, which lets a test travel in time without fake timers.
 */
const set = (payload: object) => server.inject({ method: 'PUT', url: '/console/api/settings', payload });
/** Noon, so that no test meets midnight. */
const goToDay = (day: number) => set({ clockOffsetMs: (day + 1.5) * DAY - (Date.now() % DAY) });
/**
 * Joins the reply's own record with the player's balances from the fourth part of the envelope, so
 * that a test can compare what was promised with what was paid.
 */
const ask = async (path: string, fields?: Record<string, string>) => {
  const { body } = await guest.ask(path, fields);
  return { ...body[0], coins: Number(body[3][0]), loyalty: Number(body[3][2]) } as Record<string, unknown> &
    Record<'coins' | 'loyalty', number>;
};
/**
 * Amounts for display have thousands separators: "26,250" becomes 26250, where `Number` alone
 * would give NaN.
 */
const amountOf = (text: unknown) => Number(String(text).replaceAll(',', ''));

beforeEach(async () => {
  server = await makeServer();
  guest = await testGuest(server);
  // Test days are centred on noon UTC: day 0 runs from -0.5 to 0.5, so a fraction of .5 is
  // midnight.
  await goToDay(0);
});
afterEach(() => server.close());

test("the day's prize is drawn once, paid as shown, and only once", async () => {
  const shown = await ask(Endpoints.GET_DAILY_WHEEL_INFO);
  for (let again = 0; again < 5; again += 1) expect(await ask(Endpoints.GET_DAILY_WHEEL_INFO)).toEqual(shown);
  // Once the wheel was shown, the operator picks the next slot; the claim must still pay the drawn
  // one. The remainder keeps the index within the 16 slots, so 15 becomes 0.
  await set({ dailyWheel: { prizeIndex: (Number(shown.prize_index) + 1) % 16 } });
  const paid = {
    coins: shown.coins + amountOf(shown.display_total_coins_after_tier_bonus),
    loyalty: shown.loyalty + amountOf(shown.display_total_loyalty),
  };
  expect(await ask(Endpoints.CLAIM_DAILY_BONUS)).toMatchObject({ ...paid, prize_index: shown.prize_index });
  // The same balances again show that the refused claim added nothing.
  expect(await ask(Endpoints.CLAIM_DAILY_BONUS)).toMatchObject({ ...paid, success: false });
});

test('the streak grows day by day, stays at day 10 for a hero, and starts anew after two missed days', async () => {
  const days = [];
  // Day 10 makes a streak of 11, which is capped to reward day 10 and marks a hero. Day 12 comes
  // two days after the last claim and is forgiven, while day 15 comes three days after it and
  // starts again at 1.
  for (const day of [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 12, 15]) {
    await goToDay(day);
    const { current_reward_day: today, wheel_hero: isHero } = await ask(Endpoints.CLAIM_DAILY_BONUS);
    days.push(`${Number(today)}${isHero ? '!' : ''}`);
  }
  expect(days.join(' ')).toBe('1 2 3 4 5 6 7 8 9 10 10! 10! 1');
});

// The server's day begins at 16:00 in Los Angeles and at 11:00 in Sydney.
test.each([
  { city: 'Los Angeles', hoursBehind: 8, hours: [20, 20], wheels: 10 },
  { city: 'Los Angeles', hoursBehind: 8, hours: [12, 17], wheels: 6 },
  { city: 'Sydney', hoursBehind: -11, hours: [8, 8], wheels: 10 },
  { city: 'Sydney', hoursBehind: -11, hours: [8, 12], wheels: 6 },
])('ten days of play in $city, at $hours o’clock in turn, are one streak', async ({ hoursBehind, hours, wheels }) => {
  const streak = [];
  for (let day = 0; day < 10; day += 1) {
    // Subtracting 0.5 moves from noon to midnight UTC, to which the local hour is added as UTC.
    // For Los Angeles at 12 and 17 o'clock that is 20:00 on the same day and 01:00 on the next, so
    // the claims fall on UTC days 0, 2, 2, 4, 4, 6, 6, 8, 8 and 10: six different days, each
    // within the two that a streak allows.
    await goToDay(day - 0.5 + (hours[day % 2]! + hoursBehind) / 24);
    const { success, current_reward_day: today } = await ask(Endpoints.CLAIM_DAILY_BONUS);
    // A second visit within one UTC day is refused and must not count as a wheel.
    if (success) streak.push(today);
  }
  expect(streak).toEqual(Array.from({ length: wheels }, (_day, at) => at + 1));
});

test.each([1.501, 3])(
  'a wheel of day 1 that is collected on day %d pays what it showed, as of its day',
  async (late) => {
    await ask(Endpoints.CLAIM_DAILY_BONUS);
    // About 86 seconds before midnight UTC; the case 1.501 collects equally long after it.
    await goToDay(1.499);
    const shown = await ask(Endpoints.GET_DAILY_WHEEL_INFO);
    await goToDay(late);
    await set({ dailyWheel: { prizeIndex: (Number(shown.prize_index) + 1) % 16 } });
    const { body } = await guest.ask(Endpoints.CLAIM_DAILY_BONUS);
    expect(body[0]).toMatchObject({ success: true, prize_index: shown.prize_index, current_reward_day: 2 });
    expect(Number(body[3][0])).toBe(shown.coins + amountOf(shown.display_total_coins_after_tier_bonus));
    // The new day's wheel follows at once.
    expect(Object.values(body[8])).toMatchObject([{ modal: { modalType: 'DAILY_WHEEL' } }]);
    // The late claim counts for day 1. Even on day 3 that is only two days ago, so the streak goes
    // on to 3.
    expect(await ask(Endpoints.GET_DAILY_WHEEL_INFO)).toMatchObject({ current_reward_day: 3 });
  },
);

test('the start data bring the welcome bonus and the wheel until they are paid, also after an answer', async () => {
  const start = async () => {
    const { body } = await guest.ask(Endpoints.INIT_APP, {});
    // Drops the other commands that a start may bring, so that the test depends on these popups
    // alone.
    return (Object.values(body[8]) as ActionCommand[]).flatMap(({ modal }) =>
      /WELCOME|WHEEL/.test(modal?.modalType ?? '') ? [modal!] : [],
    );
  };
  const popups = async () => (await start()).map(({ modalType }) => modalType);
  expect(await popups()).toEqual(['WELCOME_BONUS', 'DAILY_WHEEL_ONBOARDING', 'DAILY_WHEEL']);
  // This start sends the open commands again with the same execution ids. Answering them settles
  // all three, but the bonus and the wheel are still due and repeat; only the onboarding is gone
  // for good.
  for (const { onDisplayAction } of await start())
    await guest.ask(`/${Endpoints.ACTION_COMMAND_TRIGGER}/${onDisplayAction?.triggerExecution?.executionId}`, {});
  expect(await popups()).toEqual(['WELCOME_BONUS', 'DAILY_WHEEL']);
  await ask(Endpoints.COLLECT_WELCOME_BONUS, {});
  await ask(Endpoints.CLAIM_DAILY_BONUS);
  expect(await popups()).toEqual([]);
  // A new day makes the wheel due again, but not its onboarding, because a claim is now on record.
  await goToDay(1);
  expect(await popups()).toEqual(['DAILY_WHEEL']);
});

test('the welcome bonus is paid once', async () => {
  // A new guest owns 100,000 coins, so the bonus is 50,000.
  expect(await ask(Endpoints.COLLECT_WELCOME_BONUS, {})).toMatchObject({ success: true, coins: 150_000 });
  expect(await ask(Endpoints.COLLECT_WELCOME_BONUS, {})).toMatchObject({ success: false, coins: 150_000 });
});

test('each started viewing is paid once, until the count is used up for a day', async () => {
  const { WATCH_AND_EARN_START: START, WATCH_AND_EARN_COMPLETE: COMPLETE } = Endpoints;
  const left = async () => (await ask(Endpoints.INIT_APP, {}))[InitAppResponseKeys.INVENTORY];
  await set({ videos: { coins: 100, perDay: 1 } });
  // No viewing was started yet, so there is nothing to pay.
  expect(await ask(COMPLETE)).toMatchObject({ success: false, coins: 100_000 });

  const { videoId, url } = await ask(START);
  expect((await server.inject(new URL(String(url)).pathname)).headers['content-type']).toBe('video/mp4');
  const paid = { success: true, videoId, videos_left_count: 0, coins: 100_100 };
  expect(await ask(COMPLETE)).toMatchObject(paid);
  // Completing the same viewing again repeats the successful reply, but the coins stay at 100,100.
  expect(await ask(COMPLETE)).toMatchObject(paid);
  expect([(await ask(START)).success, await left()]).toEqual([false, { video: 0 }]);

  // A look at what is left does not begin the day anew.
  await goToDay(0.9);
  // Midnight UTC has passed at 0.5, but the count is held for 24 hours from the paid viewing,
  // until about 1.0.
  expect(await left()).toEqual({ video: 0 });
  await goToDay(1.1);
  expect([await left(), (await ask(START)).success]).toEqual([{ video: 1 }, true]);
});
