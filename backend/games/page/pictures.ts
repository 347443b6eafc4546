import { PAYLINES } from '../rules/paytable';
import { SYMBOL_NAMES, type SymbolName } from '../rules/symbols';
import { PICTURES } from './machine';

const load = async (name: string) => {
  const picture = new Image();
  picture.src = `${PICTURES}/${name}.png`;
  await picture.decode();
  return picture;
};

/** All pictures that are drawn on canvases. `onOne` is called as each symbol arrives. */
export const loadPictures = async (theme: string, art: string, onOne: () => void) => {
  const symbol = async (name: SymbolName) => {
    const own = name === 'wild' ? `games/${art}/wild` : `${theme}/symbols/${name}`;
    const [sharp, blurred] = await Promise.all([load(own), load(`${theme}/symbols/${name}-blurred`)]);
    onOne();
    return [name, { sharp, blurred }] as const;
  };
  const line = async (_rows: unknown, index: number) => {
    const name = `common/lines/${index + 1}`;
    const [course, tab] = await Promise.all([load(name), load(`${name}-tab-active`)]);
    return { course, tab };
  };
  const [symbols, lines, cell, coin] = await Promise.all([
    Promise.all(SYMBOL_NAMES.map(symbol)),
    Promise.all(PAYLINES.map(line)),
    load('common/winning-cell'),
    load('common/coin'),
  ]);
  type Symbols = Record<SymbolName, { sharp: HTMLImageElement; blurred: HTMLImageElement }>;
  return { symbols: Object.fromEntries(symbols) as Symbols, lines, cell, coin };
};

export type Pictures = Awaited<ReturnType<typeof loadPictures>>;
