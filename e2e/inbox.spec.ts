/*
 * Fills a player's inbox on the server and works through it in the page. Mail is collected, read,
 * deleted, redeemed, bought and played, and the count in the names of the Mail button and the tab
 * has to follow. One test gives the list 300 mails; the last takes an invitation from the friends
 * tab to a friend who joins. The inbox and settings are written before the page loads, so that the
 * app starts with them.
 */
import type { Page } from '@playwright/test';
import { TestIds } from '#/shared/testIds';
import { expect, test } from './guest';
import { button, logIn, press, whenStill } from './steps';

const row = (page: Page, name: string) => page.getByRole('listitem', { name });

test('mail of every kind does what it says, and the badge follows', async ({ page, guest }) => {
  // One mail for each kind of content: coins, plain text, points, a timed pass and a link to a
  // game.
  const inbox = [
    { message_id: 1, title: 'Coins', coin_amount: 5000 },
    { message_id: 2, title: 'News', body: 'Much is new.' },
    { message_id: 3, title: 'Points', loyalty_amount: 40 },
    { message_id: 4, title: 'Pass', action: 'vippass:3600' },
    { message_id: 5, title: 'Game', action: 'gameid:1' },
  ];
  await guest.operate('settings', { news: [] }, 'PUT');
  await guest.operate(`players/${guest.playerId}`, { inbox }, 'PATCH');
  await page.goto('/');
  await press(button(page, 'Mail, 5'));

  // The second click must not collect again. The coins at the end of the test prove it: 100,000 +
  // 5,000 = 105,000.
  await button(row(page, 'Coins'), 'COLLECT').dblclick();
  await expect(page.getByRole('alertdialog')).toContainText('5,000 coins have been added');
  await press(button(page, 'OK'));
  await press(button(row(page, 'News'), 'Read'));
  await expect(page.getByText('Much is new.')).toBeInViewport();
  await press(button(page, 'Back'));
  await press(button(row(page, 'News'), 'Delete'));
  await expect(row(page, 'News')).toBeHidden();
  await press(button(row(page, 'Points'), 'COLLECT'));
  await press(button(page, 'OK'));
  // Coins, News and Points are gone by now, which leaves Pass and Game.
  await expect(page.getByRole('tab', { name: 'MESSAGES, 2' })).toBeVisible();

  await press(button(row(page, 'Pass'), 'REDEEM'));
  // The Game mail has a PLAY button too. Its row must be gone before the next line, or PLAY could
  // mean either button.
  await expect(row(page, 'Game')).toBeHidden();
  await press(button(page, 'PLAY'));
  await expect(page.getByLabel('Sunmane Gold')).toBeVisible();
  await press(button(page, 'Mail, 1'));
  await press(button(row(page, 'Game'), 'PLAY'));
  await expect(page).toHaveURL(/gid=1/);
  expect(await guest.operate(`players/${guest.playerId}`, undefined, 'GET')).toMatchObject({
    coins: 105_000,
    loyalty: 40,
  });
});

test('the last of many mails is one key away, and not all are drawn', async ({ page, guest }) => {
  const inbox = Array.from({ length: 300 }, (_, at) => ({
    message_id: at + 1,
    title: `Gift ${at + 1}`,
    coin_amount: 7,
  }));
  await guest.operate('settings', { news: [] }, 'PUT');
  await guest.operate(`players/${guest.playerId}`, { inbox }, 'PATCH');
  await page.goto('/?m=SocialScreen');
  const first = button(page, 'COLLECT').first();
  await whenStill(first);
  // The End key goes to whatever has the focus, so the focus is first put into the list.
  await first.focus();
  await page.keyboard.press('End');
  await press(button(row(page, 'Gift 300'), 'COLLECT'));
  await expect(page.getByRole('alertdialog')).toContainText('7 coins have been added');
  // Far fewer rows than the 300 mails may exist in the page, even after the jump to the end.
  expect(await page.getByRole('listitem').count()).toBeLessThan(100);
});

test('an offer is bought in the store and leaves the mail; a sneak peek opens a locked game', async ({
  page,
  guest,
}) => {
  // The offer brings 700,000 coins, which with the 100,000 of a new player makes the 800,000
  // expected below. The number in the other action is the game that the address has to name.
  const inbox = [
    { message_id: 1, title: 'Offer', action: 'offer:', coins: 700_000 },
    { message_id: 2, title: 'Peek', action: 'sneakPeek:13' },
  ];
  await guest.operate('settings', { news: [] }, 'PUT');
  await guest.operate(`players/${guest.playerId}`, { inbox }, 'PATCH');
  await page.goto('/');
  // The sneak peek is announced, and the announcement leads to the mail.
  await press(button(page, 'Sneak peek'));
  await press(button(row(page, 'Offer'), 'BUY'));
  await page.getByText('Pay', { exact: true }).click();
  await press(button(page, 'DONE'));
  await expect(page.getByLabel('Coins: 800,000')).toBeVisible();

  await press(button(page, 'Mail, 1'));
  // The bought offer has left the mail and the sneak peek remains.
  await expect(page.getByRole('listitem')).toHaveCount(1);
  await press(button(page, 'SNEAK PEEK'));
  await expect(page).toHaveURL(/gid=13/);
  // A time of fourteen minutes and some seconds has to be in view once the game is open.
  await expect(page.getByText(/14:\d\d/).first()).toBeInViewport();
});

test('a guest signs in on the friends tab, shares the link, and a friend joins by it', async ({
  page,
  guest,
  browser,
}) => {
  test.slow();
  // A limit of one lets a single friend use up the invitations.
  await guest.operate('settings', { news: [], friendsInvite: { maxRedeems: 1 } }, 'PUT');
  await page.goto('/?m=SocialScreen');
  const friendsTab = page.getByRole('tab', { name: 'INVITE FRIENDS' });
  await press(friendsTab);
  await press(button(page, 'E-mail'));
  await logIn(page);
  await expect(page.getByTestId(TestIds.EMAIL_INPUT)).toBeHidden();
  // Loads the app anew after the login, with the friends screen open again.
  await page.goto('/?m=SocialScreen');
  await press(friendsTab);
  await press(button(page, 'INVITE NOW'));
  await press(button(page, 'Copy'));

  // Finds the shared text among the recorded events. It is undefined until the share has been
  // recorded, hence the polling below.
  const shared = async () => {
    const calls = (await guest.operate('events', undefined, 'GET')) as {
      target: string;
      payload: { message: string };
    }[];
    return calls.find(({ target }) => target === 'share')?.payload.message;
  };
  await expect.poll(shared).toContain('inviteLinkId');
  // A page with storage of its own, so the friend arrives as a new visitor who must answer the
  // tracking question and log in.
  const friend = await browser.newPage();
  await friend.goto((await shared())!);
  await friend.getByText('Allow', { exact: true }).click();
  // The order matters: the terms appear after the guest login, and the box is ticked before they
  // are confirmed.
  for (const id of ['login-guest-button', 'terms-modal-checkbox', 'terms-modal-button'])
    await friend.getByTestId(id).click();
  await expect(friend.getByRole('main')).toBeVisible();
  await friend.close();

  // The reload lets the page learn that the friend has joined, which reaches the limit.
  await page.reload();
  await press(friendsTab);
  await expect(page.getByText('You have reached your max number of (1) invites per month')).toBeInViewport();
});
