/*
 * Checks that scrollable views hide their bars and still move by wheel, by drag and by key, while
 * the plain web page keeps the browser's bars. `VIEWS` says how to reach each view and which
 * control inside it to use; `look` finds the view from that control and measures it. The same
 * steps serve lists and rows, because distances along both axes are added up.
 */
import type { Locator, Page } from '@playwright/test';
import { chromium } from '../scripts/steps/chromium.mjs';
import { expect, test } from './guest';
import { button, press, whenStill } from './steps';

// The other journeys hide all scroll bars. Browsers on Linux and Windows draw them inside the view.
test.use({ launchOptions: { executablePath: chromium(), ignoreDefaultArgs: ['--hide-scrollbars'] } });
test.beforeEach(({ guest }) => guest.operate('settings', { news: [] }, 'PUT'));

/** How wide the scroll bars are of the view around a control, and how far it has been scrolled. */
const look = (control: Locator) =>
  control.evaluate((node: HTMLElement) => {
    // Content larger than the box in either direction makes a candidate.
    const isView = ({ scrollWidth, clientWidth, scrollHeight, clientHeight }: HTMLElement) =>
      scrollWidth > clientWidth || scrollHeight > clientHeight;
    let view = node.parentElement!;
    // Climbs to the nearest ancestor that overflows and does not let its content spill out. If
    // there is none, the climb ends in null and throws.
    while (!isView(view) || getComputedStyle(view).overflow === 'visible') view = view.parentElement!;
    // The outer size minus the inner one leaves the bars' thickness; a border would be counted as
    // well.
    const bars = view.offsetWidth - view.clientWidth + view.offsetHeight - view.clientHeight;
    return { bars, way: Math.round(view.scrollLeft + view.scrollTop) };
  });

const openCoins = (page: Page) => button(page, 'BUY').nth(1);

const VIEWS: Record<string, { popup?: string; open: (page: Page) => Promise<Locator> | Locator }> = {
  'the shop': { popup: 'ShopScreen', open: openCoins },
  'a list of choices': {
    popup: 'UpgradeAccountFlow',
    async open(page) {
      await press(button(page, /^Country/));
      return page.getByRole('radio').nth(2);
    },
  },
  'a row of cards': {
    async open(page) {
      await press(button(page, /^Missions/));
      return button(page, /^Spin 10 times/);
    },
  },
};

for (const [name, { popup, open }] of Object.entries(VIEWS))
  test(`${name} shows no scroll bar, and follows wheel, mouse and keys`, async ({ page }) => {
    await page.goto(popup ? `/?m=${popup}` : '/');
    const control = await open(page);
    // The position read below is used for the drag, so the view must have stopped moving in.
    await whenStill(control);
    await control.hover();
    const { x, y } = (await control.boundingBox())!;
    const scrolled = () => expect.poll(async () => (await look(control)).way);
    expect(await look(control)).toEqual({ bars: 0, way: 0 });

    await page.mouse.wheel(0, 25);
    await scrolled().toBe(25);
    await page.mouse.move(x + 30, y + 10);
    await page.mouse.down();
    // Dragging 15 pixels right and down pulls the content along with the pointer, so the 25
    // scrolled by the wheel shrink to 10, whichever way the view scrolls.
    await page.mouse.move(x + 45, y + 25, { steps: 4 });
    await page.mouse.up();
    await scrolled().toBe(10);
    await control.focus();
    await page.keyboard.press(popup ? 'PageDown' : 'ArrowRight');
    await scrolled().toBeGreaterThan(10);
    // The drag has pressed nothing.
    await expect(control).toBeVisible();
  });

test('as a plain page the browser draws its own', async ({ page }) => {
  await page.goto('/?device=web&m=ShopScreen');
  // Proves that `look` does see bars where they are drawn, so the zeros above mean something.
  await expect.poll(async () => (await look(openCoins(page))).bars).toBeGreaterThan(0);
});
