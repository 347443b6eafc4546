/*
 * Checks how games behave inside a phone's web view. The first test fetches the files of a game
 * from the server, rewrites the text ones for the device and opens the result from disk in a
 * browser of its own. The second puts a running game in a frame, installs stopWhenHidden in the
 * page around it and then pretends that the app was left.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { pathToFileURL } from 'node:url';
import { chromium } from '@playwright/test';
import { forDevice, isText, placeOf } from '#/platform/gameStorage/placeOnDevice';
import { stopWhenHidden } from '#/platform/webView/stopWhenHidden';
import { expect, test } from './player';

test('a downloaded game shows its symbols when it is opened as a file, as on a phone', async ({
  request,
  baseURL,
  launchOptions,
}, journey) => {
  const login = (await (await request.post('/v2/guestlogin/')).json()) as { playerId: string; sessionId: string };
  await request.patch(`/console/api/players/${login.playerId}`, { data: { level: 6 } });
  const headers = { authentication: login.sessionId };
  const reply = (await (await request.get('/v2/initgame/6', { headers })).json()) as [[link: string]];
  const names = (await (await request.get('/games/files/6')).json()) as string[];
  // The folder belongs to this test run alone, so files of other tests cannot mix with the game.
  const place = (name: string) => journey.outputPath('game', placeOf(name, names));
  for (const name of names) {
    const content = await (await request.get(name)).body();
    mkdirSync(path.dirname(place(name)), { recursive: true });
    // Only text is rewritten. Other content stays a buffer, because turning an image into a string
    // would damage its bytes.
    writeFileSync(place(name), isText(name, names) ? forDevice(String(content), name, names, baseURL!) : content);
  }

  // The phones' web views let a page of the device ask any server. Android's refuses to `fetch` files.
  const browser = await chromium.launch({ ...launchOptions, args: ['--disable-web-security'] });
  const page = await browser.newPage();
  // Runs before the page's own scripts, so the game finds the replaced fetch from its first call.
  // The Request resolves relative addresses: on a page opened from disk, "a.json" becomes a file:
  // address and is refused.
  await page.addInitScript(() => {
    const ask = globalThis.fetch;
    globalThis.fetch = async (address, options) => {
      if (new Request(address).url.startsWith('file:')) throw new TypeError('"file" is not supported.');
      return ask(address, options);
    };
  });
  // The hash brings its own "#", so the session data of the link end up behind "?&" as the
  // fragment.
  await page.goto(`${pathToFileURL(place(names[0]!)).href}?&${new URL(reply[0][0]).hash}`);
  await expect(page.locator('body.is-ready')).toBeVisible();
  await browser.close();
});

test('on Android a game stops when the app is left, even one that asks first', async ({ page, baseURL }) => {
  await page.setContent(`<iframe src="${baseURL}/games/play/1" style="width: 100%; height: 90vh"></iframe>`);
  // Dismissing a beforeunload question means staying, which is the answer that would keep the game
  // running.
  page.on('dialog', (question) => void question.dismiss());
  // Frame 0 is the page itself, so the game is frame 1.
  const game = page.frames()[1]!;
  await game.evaluate(() => addEventListener('beforeunload', (leaving) => leaving.preventDefault()));
  await game.locator('body').click(); // only a page that was touched may ask
  await page.evaluate(stopWhenHidden);
  // The game must survive the installation, so that its end below can only come from the hiding.
  expect(page.frames()).toContain(game);
  await page.evaluate(() => {
    // The override sits on this one document. Reading "visible" at the end therefore proves that
    // the document was replaced.
    Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await expect(page.locator('iframe')).toHaveCount(0);
  expect(await page.evaluate(() => document.visibilityState)).toBe('visible'); // a new page
});
