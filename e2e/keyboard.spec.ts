/*
 * Walks from the first start into a game and back with keys alone. tabTo presses Tab until a
 * control with the wanted name has the focus, and at each stop readFocus, run inside the page,
 * tells whether the player could see that control. A hidden or covered stop therefore fails the
 * test, even on the way to another control.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './player';

/** The focused control's name, and whether a player can see it. Runs in the page. */
const readFocus = () => {
  const focused = document.activeElement as HTMLElement;
  const { x, y, width, height } = focused.getBoundingClientRect();
  // The topmost element at the middle of the control, or null when that point lies outside the
  // window.
  const onTop = document.elementFromPoint(x + width / 2, y + height / 2);
  // Counts as hidden when it or an ancestor is marked aria-hidden, is not rendered or has an
  // opacity of 0.
  const isHidden =
    focused.closest('[aria-hidden="true"]') !== null || !focused.checkVisibility({ opacityProperty: true });
  return {
    name: focused.ariaLabel ?? focused.textContent,
    // Between the last control and the first, the focus is in the browser's own UI.
    isSeen:
      focused === document.body ||
      (!isHidden && onTop !== null && (focused.contains(onTop) || onTop.contains(focused))),
  };
};

/**
 * Presses Tab at least once, so asking for the control that already has the focus leads a full
 * round. Gives up after 80 stops.
 */
const tabTo = async (page: Page, name: RegExp) => {
  for (let stops = 0; stops < 80; stops += 1) {
    await page.keyboard.press('Tab');
    // Polled, because a control may still be moving or fading in when it gets the focus.
    await expect.poll(() => page.evaluate(readFocus)).toMatchObject({ isSeen: true });
    const focus = await page.evaluate(readFocus);
    // With the focus on the body, the name is the text of the whole page, which could match nearly
    // any pattern. The length limit rules that out.
    if (focus.name.length < 100 && name.test(focus.name)) return;
  }
  throw new Error(`Tab never reaches ${name}.`);
};

test('a guest gets into a game and back by keyboard alone, and always sees the focus', async ({ page, request }) => {
  // Sets one news item, so that its popup has to be closed by keyboard as well.
  await request.put('/console/api/settings', { data: { news: [{ image: 'news-welcome.png', action: '' }] } });
  await page.goto('/');
  await page.getByRole('button', { name: 'Allow' }).press('Enter');
  await expect(page.getByTestId('login-guest-button')).toBeVisible();
  await tabTo(page, /play as guest/i);
  await page.keyboard.press('Enter');

  const terms = page.getByRole('checkbox');
  await tabTo(page, /agree/i);
  await page.keyboard.press('Space');
  await expect(terms).toBeChecked();
  // Tabs through the whole dialog: the start screen behind it must take no focus.
  await tabTo(page, /agree/i);
  await tabTo(page, /continue|submit|play/i);
  await page.keyboard.press('Enter');

  await expect(page.getByRole('button', { name: 'News' })).toBeVisible();
  await tabTo(page, /^Close$/);
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog')).toBeHidden();

  // Settings is a stop on the way, which shows that it can be reached too.
  await tabTo(page, /^Settings$/);
  await tabTo(page, /^Pearl Hollow$/);
  await page.keyboard.press('Enter');
  await expect(page.locator('iframe')).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await tabTo(page, /^Home$/);
  await page.keyboard.press('Enter');
  await expect(page.getByRole('button', { name: 'Pearl Hollow', exact: true })).toBeVisible();
});
