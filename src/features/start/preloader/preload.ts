import { Asset } from 'expo-asset';
import { Image } from 'expo-image';

const LABEL = '[a-z\\d](?:[a-z\\d-]*[a-z\\d])?';
const ADDRESS = new RegExp(
  [
    '^(?:https?://)?',
    `(?:(?:${LABEL}\\.)+[a-z]{2,}|(?:\\d{1,3}\\.){3}\\d{1,3})`,
    '(?::\\d+)?(?:/[-a-z\\d%_.~+]*)*(?:\\?[;&a-z\\d%_.~+=-]*)?(?:#[-a-z\\d_]*)?$',
  ].join(''),
  'i',
);

/** The cache goes on by itself; nobody waits for the last picture. */
const PAUSE_MS = 100;

let last: Promise<unknown> = Promise.resolve();

/** One picture after another: hundreds at once would hold up what the lobby is waiting for. */
const fetchInTurn = (address: string) => {
  last = last.then(() => Image.prefetch(address)).catch(() => {});
};

type Source = number | string;
export type LoadedAsset = { name: Source; status: 'loaded' | 'error' };

/** A built-in picture is a number on phones, in the browser a record. */
const addressOf = (source: Source) => {
  if (typeof source !== 'string') return Asset.fromModule(source).uri;
  return ADDRESS.test(source) ? source : undefined;
};

/** Has the picture cache fetch a built-in picture or an address. Nothing is fetched for a text that is no address. */
export const preload = async (source: Source): Promise<LoadedAsset | undefined> => {
  try {
    const address = addressOf(source);
    if (address === undefined) return undefined;
    fetchInTurn(address);
    await new Promise((resolve) => {
      setTimeout(resolve, PAUSE_MS);
    });
    return { name: source, status: 'loaded' };
  } catch {
    return { name: source, status: 'error' };
  }
};
