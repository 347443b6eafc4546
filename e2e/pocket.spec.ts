/*
 * One journey through a long absence: a bonus, a VIP pass, an offer and the wait for videos are
 * all running when the player leaves and over on return. The clocks of server and page are set
 * together, first to the morning and then eight hours on. The app therefore has to compare times
 * when it comes back.
 */
import { expect, test } from './guest';
import { leaveAndReturn } from './leaveAndReturn';
import { press } from './steps';

const HOUR = 3_600_000;
const MORNING = new Date(2030, 0, 10, 9).getTime();

/** Phones stop the clock of `setTimeout` while they sleep, so no timer of the app ends by itself here. */
test('after hours in a pocket the chest is ready, and the pass, the offer and the wait for videos have ended', async ({
  page,
  guest,
}) => {
  // The server takes an offset from the real time, the page an absolute time. `setSystemTime`
  // changes what `Date` reports without firing timers, which is what a sleeping phone does.
  const setClock = async (time: number) => {
    await guest.operate('settings', { clockOffsetMs: time - Date.now() }, 'PUT');
    await page.clock.setSystemTime(time);
  };
  const bar = (name: string | RegExp) => page.getByRole('main').getByRole('button', { name });
  const offer = { id: 'deal', name: 'Morning deal', price: '1.99', coins: 90_000, loyalty: 5 };
  // Everything ends at 12:00, three hours after the start at 9:00; the return at 17:00 is well
  // past it.
  const end = MORNING + 3 * HOUR;
  await page.clock.install({ time: MORNING });
  await setClock(MORNING);
  await guest.operate(
    'settings',
    { news: [], limitedTimeOffer: { ...offer, iosSku: 'deal_ios', androidSku: 'deal_android', endsAt: end } },
    'PUT',
  );
  await guest.operate(
    `players/${guest.playerId}`,
    { timedBonusAt: end, vipUntil: end, videos: { watched: 5, resetAt: end } },
    'PATCH',
  );

  await page.goto('/');
  await press(page.getByTestId('modal-close-button'));
  await press(bar('VIP room'));
  await expect(page.getByText('TIME REMAINING')).toBeVisible();
  await expect(bar('Next bonus')).toBeVisible();
  await expect(bar(/^DEAL/)).toBeVisible();
  await press(bar(/^Watch and earn/));
  await expect(page.getByText('COME BACK IN')).toBeVisible();

  await setClock(MORNING + 8 * HOUR);
  await leaveAndReturn(page);
  await expect(page.getByText('COME BACK IN')).toBeHidden();
  await expect(bar('Collect your bonus')).toBeVisible();
  await expect(bar(/^DEAL/)).toBeHidden();
  await expect(page.getByText('TIME REMAINING')).toBeHidden();
  await press(bar('Collect your bonus'));
  await expect(page.getByLabel('Coins: 110,000')).toBeVisible();
});
