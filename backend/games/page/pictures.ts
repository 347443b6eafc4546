import { PAYLINES } from '../rules/paytable';
import { SYMBOL_NAMES, type SymbolName } from '../rules/symbols';
import { PICTURES } from './machine';

export const symbolAddress = (theme: string, art: string, name: SymbolName) =>
  `${PICTURES}/${name === 'wild' ? `games/${art}/wild` : `${theme}/symbols/${name}`}.png`;

/** Decoded for good, so that no frame has to wait for it. */
const load = async (address: string) => createImageBitmap(await (await fetch(address)).blob());
const loadCommon = (name: string) => load(`${PICTURES}/common/${name}.png`);

/** All pictures that are drawn on canvases. `onOne` is called as each symbol arrives. */
export const loadPictures = async (theme: string, art: string, onOne: () => void) => {
  const symbol = async (name: SymbolName) => {
    const [sharp, blurred] = await Promise.all([
      load(symbolAddress(theme, art, name)),
      load(`${PICTURES}/${theme}/symbols/${name}-blurred.png`),
    ]);
    onOne();
    return [name, { sharp, blurred }] as const;
  };
  const line = async (_rows: unknown, index: number) => {
    const name = `lines/${index + 1}`;
    const [course, tab, litTab] = await Promise.all(['', '-tab', '-tab-active'].map((part) => loadCommon(name + part)));
    return { course: course!, tab: tab!, litTab: litTab! };
  };
  const [symbols, lines, cell, coin] = await Promise.all([
    Promise.all(SYMBOL_NAMES.map(symbol)),
    Promise.all(PAYLINES.map(line)),
    loadCommon('winning-cell'),
    loadCommon('coin'),
  ]);
  type Symbols = Record<SymbolName, { sharp: ImageBitmap; blurred: ImageBitmap }>;
  return { symbols: Object.fromEntries(symbols) as Symbols, lines, cell, coin };
};

export type Pictures = Awaited<ReturnType<typeof loadPictures>>;

const BUTTONS = ['spin-pressed', 'less-pressed', 'less-disabled', 'more-pressed', 'more-disabled'];
const WORDS = ['big-win', 'mega-win', 'super-win', 'free-games', 'total-win'];
const kept: HTMLImageElement[] = [];

/** Fetches what the page shows only later, so that it is there at once when it is needed. */
export const fetchAhead = () => {
  const names = [...BUTTONS.map((name) => `buttons/${name}`), ...WORDS.map((name) => `words/${name}`), 'digits'];
  for (const name of names) {
    const picture = new Image();
    picture.src = `${PICTURES}/common/${name}.png`;
    kept.push(picture);
  }
};
