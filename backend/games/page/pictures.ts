import { SYMBOL_NAMES, type SymbolName } from '../rules/symbols';
import { PICTURES } from './machine';

export const symbolAddress = (theme: string, art: string, name: SymbolName) =>
  `${PICTURES}/${name === 'wild' ? `games/${art}/wild` : `${theme}/symbols/${name}`}.png`;

/**
 * An `ImageBitmap` stays decoded, so that no frame has to wait for it. Loaded as an image, because the files of a
 * downloaded game can't be fetched on Android.
 */
const load = async (address: string) => {
  const image = new Image();
  image.src = address;
  await image.decode();
  return createImageBitmap(image);
};

export type Symbols = Record<SymbolName, { sharp: ImageBitmap; blurred: ImageBitmap }>;

/** Loads each symbol, sharp and motion-blurred. `onOne` is called after each one. */
export const loadSymbols = async (theme: string, art: string, onOne: () => void) => {
  const loadOne = async (name: SymbolName) => {
    const [sharp, blurred] = await Promise.all([
      load(symbolAddress(theme, art, name)),
      load(`${PICTURES}/${theme}/symbols/${name}-blurred.png`),
    ]);
    onOne();
    return [name, { sharp, blurred }] as const;
  };
  return Object.fromEntries(await Promise.all(SYMBOL_NAMES.map(loadOne))) as Symbols;
};

/** A picture that all games share. It can be drawn at once, and appears when it has loaded. */
export const picture = (name: string) => {
  const image = new Image();
  image.src = `${PICTURES}/common/${name}.png`;
  return image;
};

const LATER = [
  ...['spin-pressed', 'less-pressed', 'less-disabled', 'more-pressed', 'more-disabled'].map(
    (name) => `buttons/${name}`,
  ),
  ...['big-win', 'mega-win', 'super-win', 'free-games', 'total-win'].map((name) => `words/${name}`),
  'digits',
];
const kept: HTMLImageElement[] = [];

/** Preloads the pictures that the page shows only later. */
export const fetchAhead = () => void kept.push(...LATER.map(picture));
