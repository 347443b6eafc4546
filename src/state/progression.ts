import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { wholeNumber } from '#/shared/wholeNumber';
import type { Amount } from './balances';
import { writeCount } from './write';

/** Creates a case reducer that stores a whole number. The server may send texts, and as texts "12" < "3". */
const setWhole =
  <Field extends string>(field: Field) =>
  (state: { [Key in Field]: number }, { payload }: PayloadAction<Amount>) => {
    state[field] = wholeNumber(payload, state[field]);
  };

const XP_FIELDS = { xp: 0, xpToNext: 0, xpBetMultiplier: 1, xpPerSpin: 20, xpRequired: 9_999_999 };

/**
 * XP and how it grows, as the server sends them: a fraction of XP counts for the next level. The game host counts
 * `xpPerSpin` + `xpBetMultiplier` x bet for a spin.
 */
const XpSlice = createSlice({
  name: 'XP',
  initialState: XP_FIELDS as Record<keyof typeof XP_FIELDS, Amount>,
  reducers: {
    setXp: writeCount('xp'),
    setXpToNext: writeCount('xpToNext'),
    setXpBetMultiplier: writeCount('xpBetMultiplier'),
    setXpPerSpin: writeCount('xpPerSpin'),
    setXpRequired: writeCount('xpRequired'),
    addXp: (state, { payload }: PayloadAction<number>) =>
      void (state.xp = wholeNumber(state.xp, 0) + wholeNumber(payload, 0)),
  },
});
export const { setXp, setXpToNext, setXpBetMultiplier, setXpPerSpin, setXpRequired, addXp } = XpSlice.actions;
export const xpReducer = XpSlice.reducer;

const LEVEL_FIELDS = {
  level: 0,
  /** One less than the highest level that the server names. */
  max: 0,
  maxBet: 0,
  nextLevelMaxBet: 0,
  previousLevelBonusCoins: 0,
  currentLevelBonusCoins: 0,
  nextLevelBonusCoins: 0,
  nextBoostLevel: 0,
  nextBoostPercent: 0 as Amount,
};

const LevelSlice = createSlice({
  name: 'LEVEL',
  initialState: LEVEL_FIELDS,
  reducers: {
    setLevel: setWhole('level'),
    setMaxLevel: setWhole('max'),
    setMaxBet: setWhole('maxBet'),
    setNextLevelMaxBet: setWhole('nextLevelMaxBet'),
    setPreviousLevelBonusCoins: setWhole('previousLevelBonusCoins'),
    setCurrentLevelBonusCoins: setWhole('currentLevelBonusCoins'),
    setNextLevelBonusCoins: setWhole('nextLevelBonusCoins'),
    setNextBoostLevel: setWhole('nextBoostLevel'),
    setNextBoostPercent: writeCount('nextBoostPercent'),
  },
});
export const {
  setLevel,
  setMaxLevel,
  setMaxBet,
  setNextLevelMaxBet,
  setPreviousLevelBonusCoins,
  setCurrentLevelBonusCoins,
  setNextLevelBonusCoins,
  setNextBoostLevel,
  setNextBoostPercent,
} = LevelSlice.actions;
export const levelReducer = LevelSlice.reducer;
