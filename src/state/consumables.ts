import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type Offer = Record<string, unknown>;

/** What the server grants or offers outside the shop: running passes, offers, bonuses. */
type Consumables = {
  active: Record<string, Record<string, unknown>>;
  free: Record<string, unknown>;
  /** Entering the VIP room without access opens the popup that offers it. */
  showVipAccessModal: boolean;
  isVipRoomUnlocked: boolean;
  unlimitedVipAccess: boolean;
  outOfCoins: Offer;
  ltoOffer: Offer | null;
  welcomeBonus: string | number | null;
  isWelcomeBonusConsumed: boolean;
  timedBonus: Record<string, unknown>;
};

const initialState: Consumables = {
  active: {},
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
    setActiveConsumables: (state, { payload }: PayloadAction<Consumables['active']>) => void (state.active = payload),
    showVipAccessModal: (state, { payload }: PayloadAction<boolean>) => void (state.showVipAccessModal = payload),
    setVipRoomUnlocked: (state, { payload }: PayloadAction<boolean>) => void (state.isVipRoomUnlocked = payload),
    setUnlimitedVipAccess: (state, { payload }: PayloadAction<boolean>) => void (state.unlimitedVipAccess = payload),
    setOutOfCoinOfferResponse: (state, { payload }: PayloadAction<Offer>) => void (state.outOfCoins = payload),
    setLTOOffer: (state, { payload }: PayloadAction<Offer | null>) => void (state.ltoOffer = payload),
    setWelcomeBonus: (state, { payload }: PayloadAction<Consumables['welcomeBonus']>) =>
      void (state.welcomeBonus = payload),
    setTimedBonus: (state, { payload }: PayloadAction<Consumables['timedBonus']>) => void (state.timedBonus = payload),
  },
});
export const {
  setActiveConsumables,
  showVipAccessModal,
  setVipRoomUnlocked,
  setUnlimitedVipAccess,
  setOutOfCoinOfferResponse,
  setLTOOffer,
  setWelcomeBonus,
  setTimedBonus,
} = consumables.actions;
export const consumablesReducer = consumables.reducer;
