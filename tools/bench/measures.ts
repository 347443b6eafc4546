import { gzipSync } from 'node:zlib';
import type { Browser, Page } from '@playwright/test';
import { type OpenPage, visit, type Visit } from './phone';
import { openPopup, POPUP_BUTTONS } from './players';

/** CPU throttling factor: players' phones have about a quarter of the speed of a developer's machine. */
const SLOWNESS = 4;

const SMOOTH_FRAME_MS = 25;

const median = (numbers: number[]) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)]!;

/**
 * The first touch starts audio, which stalls a headless browser for a second. Tap early to keep that out of the
 * figures.
 */
const wakeSound = ({ page }: OpenPage) => page.touchscreen.tap(2, 2);

/**
 * Median milliseconds from each page's request to its mark. The pages alternate, so that machine load affects all
 * alike.
 */
export const startTimes = async <Name extends string>(browser: Browser, visits: Record<Name, Visit>, times: number) => {
  const names = Object.keys(visits) as Name[];
  const found = Object.fromEntries(names.map((name) => [name, [] as number[]])) as Record<Name, number[]>;
  for (let time = 0; time < times; time += 1)
    for (const name of names) found[name].push(await visit(browser, visits[name], SLOWNESS, async ({ ms }) => ms));
  return Object.fromEntries(names.map((name) => [name, median(found[name])])) as Record<Name, number>;
};

/** A player needs about this long to find a button in the lobby. */
const LOOK_AROUND_MS = 1000;

/** Milliseconds until each popup begins to show: the median of `times` fresh starts. */
export const popupTimes = async (browser: Browser, lobby: Visit, times: number) => {
  const found: Record<string, number> = {};
  for (const [popup, button] of Object.entries(POPUP_BUTTONS)) {
    const press = async (open: OpenPage) => {
      await wakeSound(open);
      await open.page.waitForTimeout(LOOK_AROUND_MS);
      return openPopup(open.page, button);
    };
    const all = [];
    for (let time = 0; time < times; time += 1) all.push(await visit(browser, lobby, SLOWNESS, press));
    found[popup] = median(all);
  }
  return found;
};

/** Compressed size in bytes of all scripts that the page has fetched by its mark. */
export const codeSize = (browser: Browser, start: Visit) =>
  visit(browser, start, 1, async ({ page }) => {
    const scripts = await page.evaluate(() =>
      performance
        .getEntriesByType('resource')
        .map(({ name }) => name)
        .filter((name) => new URL(name).pathname.endsWith('.js')),
    );
    const files = await Promise.all(scripts.map(async (address) => (await fetch(address)).arrayBuffer()));
    return files.reduce((sum, file) => sum + gzipSync(file).length, 0);
  });

/** The page's horizontal list. Searching for it takes the page longer than a frame, so it is done only once. */
const findList = (page: Page) =>
  page.evaluateHandle(() =>
    Array.from(document.querySelectorAll('div')).find(
      (part) => getComputedStyle(part).overflowX === 'auto' && part.scrollWidth > part.clientWidth,
    ),
  );

type Movement = (open: OpenPage) => Promise<void>;

/** Records each frame's timestamp until `isOver` is set. */
const watchFrames = async () => {
  const times: number[] = [];
  while (!('isOver' in globalThis)) times.push(await new Promise<number>(requestAnimationFrame));
  return times;
};

/** Scrolls to the end of the list and back, three times. */
export const scroll = async ({ page, devtools }: OpenPage) => {
  const list = await findList(page);
  const end = await list.evaluate((part) => (part ? part.scrollWidth - part.clientWidth : 0));
  for (const goal of [end, 0, end, 0, end, 0]) {
    // A mouse gesture, because a synthetic touch gesture does not scroll the list.
    await devtools.send('Input.synthesizeScrollGesture', {
      x: 500,
      y: 200,
      xDistance: goal ? -end : end,
      yDistance: 0,
      speed: 1800,
      gestureSourceType: 'mouse',
    });
    const now = await list.evaluate((part) => part?.scrollLeft ?? 0);
    if (!end || Math.abs(now - goal) > 2) throw new Error(`The list stands at ${now} of ${end}, not at ${goal}.`);
  }
};

const smoothnessOf = async (open: OpenPage, move: Movement) => {
  await wakeSound(open);
  await open.page.waitForTimeout(4000);
  const stopWatching = () => open.page.evaluate(() => void Object.assign(globalThis, { isOver: true }));
  const [times] = await Promise.all([open.page.evaluate(watchFrames), move(open).then(stopWatching)]);
  const frames = times.slice(1).map((time, at) => time - times[at]!);
  return frames.filter((ms) => ms <= SMOOTH_FRAME_MS).length / frames.length;
};

/** The share of frames that are on time during a movement. */
export const smoothFrames = (browser: Browser, start: Visit, move: Movement) =>
  visit(browser, start, SLOWNESS, (open) => smoothnessOf(open, move));

type HeapSnapshot = { snapshot: { meta: { node_fields: string[]; node_types: [string[]] } }; nodes: number[] };

/** The lobby goes on rendering for a while after a return to it. */
const SETTLE_MS = 3000;

/**
 * Bytes of the page's objects, arrays, strings and closures. Compiled code is left out: the browser adds to it for as
 * long as functions get hotter, in the empty app too.
 */
const memoryNow = async ({ page, devtools }: OpenPage) => {
  await page.waitForTimeout(SETTLE_MS);
  await devtools.send('HeapProfiler.collectGarbage');
  const chunks: string[] = [];
  const keep = ({ chunk }: { chunk: string }) => void chunks.push(chunk);
  devtools.on('HeapProfiler.addHeapSnapshotChunk', keep);
  await devtools.send('HeapProfiler.takeHeapSnapshot');
  devtools.off('HeapProfiler.addHeapSnapshotChunk', keep);

  const { snapshot, nodes } = JSON.parse(chunks.join('')) as HeapSnapshot;
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const [typeAt, sizeAt] = [fields.indexOf('type'), fields.indexOf('self_size')];
  let bytes = 0;
  for (let node = 0; node < nodes.length; node += fields.length)
    if (!['code', 'native'].includes(types[0][nodes[node + typeAt]!]!)) bytes += nodes[node + sizeAt]!;
  return bytes;
};

/** The smaller of two looks: the browser may still hold parts of the last screen. */
const usedMemory = async (open: OpenPage) => Math.min(await memoryNow(open), await memoryNow(open));

/** Warm-up rounds: they fill caches, which is not a leak. */
const FIRST_ROUNDS = 5;

/** Bytes in use after the warm-up rounds, and after all rounds. */
export const memoryOfRounds = (
  browser: Browser,
  start: Visit,
  rounds: number,
  playRound: (page: Page) => Promise<void>,
) =>
  visit(browser, start, 1, async (open) => {
    let early = 0;
    for (let round = 1; round <= rounds; round += 1) {
      await playRound(open.page);
      if (round === Math.min(FIRST_ROUNDS, rounds)) early = await usedMemory(open);
    }
    return { early, late: await usedMemory(open) };
  });
