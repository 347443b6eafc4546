import { Asset } from 'expo-asset';
import { imageCache } from '#/platform/imageCache';
import { startUp } from '#/shared/startUp';
import { whenIdle } from '#/shared/whenIdle';

const LABEL = '[a-z\\d](?:[a-z\\d-]*[a-z\\d])?';
const ADDRESS = new RegExp(
  [
    '^(?:https?://)?',
    `(?:(?:${LABEL}\\.)+[a-z]{2,}|(?:\\d{1,3}\\.){3}\\d{1,3})`,
    '(?::\\d+)?(?:/[-a-z\\d%_.~+]*)*(?:\\?[;&a-z\\d%_.~+=-]*)?(?:#[-a-z\\d_]*)?$',
  ].join(''),
  'i',
);

/** A picture counts as loaded after this time; its download goes on in the background. */
const PAUSE_MS = 100;

let runningPause: Promise<void> | undefined;

/** Pictures that are requested together share one timer. */
const pause = () =>
  (runningPause ??= new Promise((resolve) => {
    setTimeout(() => {
      runningPause = undefined;
      resolve();
    }, PAUSE_MS);
  }));

let last: Promise<unknown> = Promise.resolve();

const LONGEST_WAIT_MS = 1000;

/** One picture at a time, after the first screen and only while the app is idle: nobody waits for these. */
const fetchInTurn = (address: string) => {
  const fetchOne = async () => {
    await startUp.over();
    await whenIdle(LONGEST_WAIT_MS);
    await imageCache.prefetch([address]);
  };
  // Ignored: a picture that is not in the cache loads when it is shown.
  last = last.then(fetchOne).catch(() => {});
};

type Source = number | string;
export type LoadedAsset = { name: Source; status: 'loaded' | 'error' };

/** A bundled picture is a number on phones and an object in the browser. */
const addressOf = (source: Source) => {
  if (typeof source !== 'string') return Asset.fromModule(source).uri;
  return ADDRESS.test(source) ? source : undefined;
};

/** Prefetches a bundled picture or a URL into the image cache. A string that is not a URL is skipped. */
export const preload = async (source: Source): Promise<LoadedAsset | undefined> => {
  try {
    const address = addressOf(source);
    if (address === undefined) return undefined;
    fetchInTurn(address);
    await pause();
    return { name: source, status: 'loaded' };
  } catch {
    return { name: source, status: 'error' };
  }
};
