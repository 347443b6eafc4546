import type { Game } from '../icons/gameIcon';
import type { Layers } from '../icons/parts/figure';
import type { ToneName } from '../tones';
import type { Landscape } from './landscape';
import type { SlotSymbol } from './symbol';

/** Six symbols that belong to the theme, and four letters. */
export interface SymbolSet {
  wild: SlotSymbol;
  bonus: SlotSymbol;
  first: SlotSymbol;
  second: SlotSymbol;
  third: SlotSymbol;
  fourth: SlotSymbol;
  ace: SlotSymbol;
  king: SlotSymbol;
  queen: SlotSymbol;
  jack: SlotSymbol;
}
export type SymbolRole = keyof SymbolSet;

/** All that makes one slot game look different from another. */
export interface SlotTheme {
  /** Lends its name and its lettering to the heading. */
  game: Game;
  symbols: SymbolSet;
  landscape: Landscape;
  /** What stands in the landscape, to the left and right of the reels. */
  props: () => Layers;
  /** Stands at both sides of the heading, about 40 px high around 0, 0. */
  emblem: () => string;
  /** A figure beside the reels, 100 px around 0, 0. */
  guest: () => string;
  colours: {
    /** The darkest colour: outlines and shadows. */
    ink: string;
    /** A reel from its edge to its middle. */
    reel: readonly [edge: string, between: string, middle: string];
    /** The filling between the golden edges of the frame, from top to bottom. */
    frame: readonly [string, string, string];
    panel: readonly [string, string, string];
  };
  /** Small pieces on the frame: beads along its edges, one piece on each lower corner. */
  bead: (large: boolean) => string;
  corner: () => string;
  spin?: ToneName;
}
