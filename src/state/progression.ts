import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { wholeNumber } from './write';

const XP_FIELDS = { xp: 0, xpToNext: 0, xpBetMultiplier: 1, xpPerSpin: 20, xpRequired: 9_999_999 };

/** XP and how it grows. The game host counts `xpPerSpin` + `xpBetMultiplier` x bet for a spin. */
const XpSlice = createSlice({
  name: 'XP',
  initialState: XP_FIELDS,
  reducers: {
    setXp: (state, { payload }: PayloadAction<number>) => void (state.xp = payload),
    setXpToNext: (state, { payload }: PayloadAction<number>) => void (state.xpToNext = payload),
    setXpBetMultiplier: (state, { payload }: PayloadAction<number>) => void (state.xpBetMultiplier = payload),
    setXpPerSpin: (state, { payload }: PayloadAction<number>) => void (state.xpPerSpin = payload),
    setXpRequired: (state, { payload }: PayloadAction<number>) => void (state.xpRequired = payload),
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
  nextBoostPercent: 0,
};

const LevelSlice = createSlice({
  name: 'LEVEL',
  initialState: LEVEL_FIELDS,
  reducers: {
    setLevel: (state, { payload }: PayloadAction<number>) => void (state.level = payload),
    setMaxLevel: (state, { payload }: PayloadAction<number>) => void (state.max = payload),
    setMaxBet: (state, { payload }: PayloadAction<number | string>) =>
      void (state.maxBet = wholeNumber(payload, state.maxBet)),
    setNextLevelMaxBet: (state, { payload }: PayloadAction<number>) => void (state.nextLevelMaxBet = payload),
    setPreviousLevelBonusCoins: (state, { payload }: PayloadAction<number>) =>
      void (state.previousLevelBonusCoins = payload),
    setCurrentLevelBonusCoins: (state, { payload }: PayloadAction<number>) =>
      void (state.currentLevelBonusCoins = payload),
    setNextLevelBonusCoins: (state, { payload }: PayloadAction<number>) => void (state.nextLevelBonusCoins = payload),
    setNextBoostLevel: (state, { payload }: PayloadAction<number>) => void (state.nextBoostLevel = payload),
    setNextBoostPercent: (state, { payload }: PayloadAction<number>) => void (state.nextBoostPercent = payload),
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
