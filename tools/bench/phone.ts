import type { Browser, BrowserContextOptions, CDPSession, Page } from '@playwright/test';

export const PHONE: BrowserContextOptions = {
  viewport: { width: 844, height: 390 },
  deviceScaleFactor: 2,
  hasTouch: true,
};

export type Visit = {
  address: string;
  /** The mark that the page sets when it can be used. */
  moment: string;
  /** Storage left by earlier visits. */
  storageState?: BrowserContextOptions['storageState'];
};

export type OpenPage = {
  page: Page;
  devtools: CDPSession;
  /** From the request of the page to its moment. */ ms: number;
};

export const reach = async (page: Page, moment: string) => {
  const found = await page.waitForFunction((name) => performance.getEntriesByName(name)[0]?.startTime, moment, {
    polling: 100,
    timeout: 120_000,
  });
  return Number(await found.jsonValue());
};

/** Opens the page as a phone with an empty cache, with the CPU throttled by `slowness`. */
export const visit = async <Result>(
  browser: Browser,
  { address, moment, storageState }: Visit,
  slowness: number,
  look: (open: OpenPage) => Promise<Result>,
) => {
  const context = await browser.newContext({ ...PHONE, storageState });
  try {
    const page = await context.newPage();
    const devtools = await context.newCDPSession(page);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowness });
    await page.goto(address);
    return await look({ page, devtools, ms: await reach(page, moment) });
  } finally {
    await context.close();
  }
};
