// The inside of slot games: `png(slotGame(SLOT_THEMES.pearlHollow), 2)`.
// For moving parts, draw them one by one on the same screen: `{ ...SCREEN, draw: () => reelFrame(theme) }`.
export { betButton, spinButton } from './domeButton';
export { SCREEN, cornerOf, middleOf } from './grid';
export { jackpot } from './jackpots';
export { landscape } from './landscape';
export { panel } from './panel';
export { PAYLINES, payline, paylineSketch, paylineTab } from './paylines';
export { reelFrame, reels } from './reels';
export { SAMPLE_STATE, slotGame, type SlotState } from './slotGame';
export type { SlotTheme, SymbolRole, SymbolSet } from './theme';
export { SLOT_THEMES } from './themes/index';
export { winningCell } from './winningCell';
