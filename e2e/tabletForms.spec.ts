/*
 * Opens one form after another at two tablet sizes and checks that the last button of each lies
 * wholly inside the window. Popups that the address can open come first, then those reached
 * through the settings. The order matters there, as the later forms are visited after the guest
 * has logged in and been marked as verified.
 */
import { expect, test } from './guest';
import { button, logIn, press, whenStill } from './steps';

for (const [width, height] of [
  [1024, 600],
  [1280, 720],
] as const)
  test(`a tablet of ${width} x ${height} shows the last button of each form whole`, async ({ page, guest }) => {
    test.slow();
    await guest.operate('settings', { news: [] }, 'PUT');
    await page.setViewportSize({ width, height });
    const open = (popup: string) => page.goto(`/?device=android-tablet&m=${popup}`);
    const see = async (name: string) => {
      const last = button(page, name).last();
      // A popup that is still sliding could show the button whole for a moment and then come to
      // rest elsewhere.
      await whenStill(last);
      await expect(last).toBeInViewport({ ratio: 1 });
    };

    for (const [popup, name] of [
      ['LinkAccountForm', 'LINK'],
      ['RegisterRewardCard', 'REGISTER'],
      ['UpgradeAccountFlow', 'VERIFY'],
    ] as const) {
      await open(popup);
      await see(name);
    }
    await page.getByLabel('Address', { exact: true }).fill('abc');
    await press(page.getByText('Enter Address Manually'));
    await expect(page.getByLabel('Postcode')).toBeVisible();
    await see('VERIFY');

    await open('SettingsScreen');
    await press(button(page, 'Account'));
    await press(button(page, 'E-mail'));
    await see('LOG IN');
    await logIn(page);
    // Logging in returns right after the press, and loading the next page too early could cut the
    // request off.
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await guest.operate(`players/${guest.playerId}`, { status: 'Digitally Verified' }, 'PATCH');
    await open('SettingsScreen');
    await press(button(page, 'Account'));
    await press(page.getByRole('group', { name: 'Change Password' }).getByRole('button'));
    await see('UPDATE');
    await press(button(page, 'Back'));
    await press(button(page, 'Back'));
    await press(button(page, 'Contact Support'));
    await see('SEND');
  });
