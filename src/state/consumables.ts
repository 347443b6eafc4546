import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { LimitedTimeOffer, Offer } from '#/shared/product';
import { clearToken } from './session';

/** The active passes, by type. */
export type ActiveConsumables = Record<string, Record<string, unknown>>;

/** What the server grants or offers outside the shop: active passes, offers and bonuses. */
type Consumables = {
  active: ActiveConsumables;
  /** When `active` was received. Its `seconds_until_expiry` count from this time. */
  activeAt: number;
  free: Record<string, unknown>;
  /** Entering the VIP room without access opens the popup that offers it. */
  showVipAccessModal: boolean;
  isVipRoomUnlocked: boolean;
  unlimitedVipAccess: boolean;
  /** Each is empty while there is no offer. */
  outOfCoins: Partial<Offer>;
  ltoOffer: Partial<LimitedTimeOffer> | null;
  welcomeBonus: string | number | null;
  isWelcomeBonusConsumed: boolean;
  timedBonus: Record<string, unknown>;
};

const initialState: Consumables = {
  active: {},
  activeAt: 0,
  free: {},
  showVipAccessModal: true,
  isVipRoomUnlocked: false,
  unlimitedVipAccess: false,
  outOfCoins: {},
  ltoOffer: {},
  welcomeBonus: '',
  isWelcomeBonusConsumed: false,
  timedBonus: {},
};

const consumables = createSlice({
  name: 'CONSUMABLES',
  initialState,
  reducers: {
    setActiveConsumables: {
      prepare: (payload: Consumables['active']) => ({ payload, meta: { at: Date.now() } }),
      reducer: (state, { payload, meta }: PayloadAction<Consumables['active'], string, { at: number }>) => {
        state.active = payload;
        state.activeAt = meta.at;
      },
    },
    showVipAccessModal: (state, { payload }: PayloadAction<boolean>) => void (state.showVipAccessModal = payload),
    setVipRoomUnlocked: (state, { payload }: PayloadAction<boolean>) => void (state.isVipRoomUnlocked = payload),
    setUnlimitedVipAccess: (state, { payload }: PayloadAction<boolean>) => void (state.unlimitedVipAccess = payload),
    setOutOfCoinOfferResponse: (state, { payload }: PayloadAction<Offer>) => void (state.outOfCoins = payload),
    clearLTOOffer: (state) => void (state.ltoOffer = {}),
    setLTOOffer: (state, { payload }: PayloadAction<LimitedTimeOffer | null>) => void (state.ltoOffer = payload),
    setWelcomeBonus: (state, { payload }: PayloadAction<Consumables['welcomeBonus']>) =>
      void (state.welcomeBonus = payload),
    setIsWelcomeBonusConsumed: (state, { payload }: PayloadAction<boolean>) =>
      void (state.isWelcomeBonusConsumed = payload),
    setTimedBonus: (state, { payload }: PayloadAction<Consumables['timedBonus']>) => void (state.timedBonus = payload),
  },
  // Start data without an offer leave the stored one, so the next player would see and could buy this player's.
  extraReducers: (on) => on.addCase(clearToken, () => initialState),
});
export const {
  setActiveConsumables,
  showVipAccessModal,
  setVipRoomUnlocked,
  setUnlimitedVipAccess,
  setOutOfCoinOfferResponse,
  clearLTOOffer,
  setLTOOffer,
  setWelcomeBonus,
  setIsWelcomeBonusConsumed,
  setTimedBonus,
} = consumables.actions;
export const consumablesReducer = consumables.reducer;

/** When the player's VIP pass ends, in milliseconds since 1970. Without a pass there is no end. */
export const vipPassEnd = ({ active: { vip_room_access: pass }, activeAt }: Consumables) => {
  const seconds = Number(pass?.seconds_until_expiry);
  // A server may still list a pass that has ended.
  return seconds > 0 ? activeAt + seconds * 1000 : undefined;
};
