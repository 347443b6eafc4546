/*
 * Takes one browser through two rounds of guest, member and guest again, on each of two device
 * types. The guest's balance is set to a striking number beforehand, so its presence on the page
 * tells who is playing. The first round goes by way of the log-in screen and a reload, the second
 * by the account upgrade flow.
 */
import type { Page } from '@playwright/test';
import { Endpoints } from '#/shared/endpoints';
import { TestIds } from '#/shared/testIds';
import { expect, test } from './guest';
import { ADA, logIn, press, signOut } from './steps';

const COINS = /^Coins: 555,555/;

const enter = async (page: Page, isGuest: boolean) => {
  // Comes first, because a count of 0 would also hold on a page that is still loading.
  await expect(page.getByRole('main')).toBeVisible();
  await expect(page.getByLabel(COINS)).toHaveCount(isGuest ? 1 : 0);
};

for (const device of ['android-phone', 'ios-phone'])
  test(`a guest keeps the coins on an ${device} while a member plays, twice`, async ({ page, guest, request }) => {
    test.slow();
    await guest.operate('settings', { news: [] }, 'PUT');
    await guest.operate(`players/${guest.playerId}`, { coins: 555_555 }, 'PATCH');
    await request.post(Endpoints.CREATE_USER, { data: ADA });
    await page.goto(`/?device=${device}`);
    await enter(page, true);

    await signOut(page);
    await press(page.getByTestId(TestIds.LOGIN_BUTTON));
    await logIn(page);
    await enter(page, false);
    await signOut(page);
    await page.reload();
    await press(page.getByTestId(TestIds.LOGIN_GUEST_BUTTON));
    await enter(page, true);

    await page.goto(`/?device=${device}&m=UpgradeAccountFlow`);
    await page.getByText('CLICK HERE').click();
    await logIn(page);
    await enter(page, false);
    await signOut(page);
    await press(page.getByTestId(TestIds.LOGIN_GUEST_BUTTON));
    await enter(page, true);
    // The guest and the member: no log-in along the way may have created a third player.
    expect(await guest.operate('players', undefined, 'GET')).toHaveLength(2);
  });
