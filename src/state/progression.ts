import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { wholeNumber } from '#/shared/wholeNumber';
import { writeCount } from './write';

const set = <Field extends string>(field: Field) => writeCount<Field, number>(field);

/** Creates a case reducer that stores a whole number, whether the server sends a number or a text. */
const setWhole =
  <Field extends string>(field: Field) =>
  (state: { [Key in Field]: number }, { payload }: PayloadAction<number | string>) => {
    state[field] = wholeNumber(payload, state[field]);
  };

const XP_FIELDS = { xp: 0, xpToNext: 0, xpBetMultiplier: 1, xpPerSpin: 20, xpRequired: 9_999_999 };

/** XP and how it grows. The game host counts `xpPerSpin` + `xpBetMultiplier` x bet for a spin. */
const XpSlice = createSlice({
  name: 'XP',
  initialState: XP_FIELDS,
  reducers: {
    setXp: set('xp'),
    setXpToNext: set('xpToNext'),
    setXpBetMultiplier: set('xpBetMultiplier'),
    setXpPerSpin: set('xpPerSpin'),
    setXpRequired: set('xpRequired'),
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
    /** As texts, "12" would be less than "3". */
    setLevel: setWhole('level'),
    setMaxLevel: set('max'),
    setMaxBet: setWhole('maxBet'),
    setNextLevelMaxBet: set('nextLevelMaxBet'),
    setPreviousLevelBonusCoins: set('previousLevelBonusCoins'),
    setCurrentLevelBonusCoins: set('currentLevelBonusCoins'),
    setNextLevelBonusCoins: set('nextLevelBonusCoins'),
    setNextBoostLevel: set('nextBoostLevel'),
    setNextBoostPercent: set('nextBoostPercent'),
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
