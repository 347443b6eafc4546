import { expect, test } from './guest';
import { button, press } from './steps';

/** Runs in the page. Counts the endless animations that run and move something, by the test id around them. */
const countLoops = () => {
  const moves = (animation: Animation) => {
    const { target } = animation.effect as KeyframeEffect;
    const { delay = 0, duration } = animation.effect!.getTiming();
    const now = animation.currentTime;
    const places = Array.from({ length: 50 }, (_step, index) => {
      animation.currentTime = delay + (Number(duration) * index) / 50;
      return getComputedStyle(target!).transform;
    });
    animation.currentTime = now;
    return new Set(places).size > 1;
  };
  const count: Record<string, number> = {};
  for (const animation of document.getAnimations()) {
    const isLoop = animation.effect?.getTiming().iterations === Infinity && animation.playState === 'running';
    if (!isLoop || !moves(animation)) continue;
    const around = (animation.effect as KeyframeEffect).target!.closest('[data-testid]');
    const name = around?.getAttribute('data-testid') ?? 'page';
    count[name] = (count[name] ?? 0) + 1;
  }
  return count;
};

test("the lobby's decorations never stand still, but go while a popup covers them", async ({ page, guest }) => {
  await guest.operate('settings', { news: [] }, 'PUT');
  await page.goto('/');
  const loops = () => page.evaluate(countLoops);
  // A shine on the top bar and on BUY; three stars on BUY and on the missions; the jackpots' texts.
  const decorations = { glint: 2, sparkles: 6, 'lobby-overlay-container': expect.any(Number) };
  await expect.poll(loops).toEqual(decorations);
  await press(button(page, 'Settings'));
  await expect.poll(loops).not.toMatchObject({ glint: expect.any(Number) });
  await press(button(page, 'Close'));
  await expect.poll(loops).toEqual(decorations);
});
