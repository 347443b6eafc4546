/*
 * Holds three sets of data that are loaded in the background: legal texts, progressive jackpots
 * and the settings of the casinos. Each slice pairs its data with a fetching flag and the last
 * error, and all share the reducers for those two. A request action changes no state; the outcome
 * arrives later as a success or an error action, and either one ends the fetching state. Only the
 * properties react to `clearToken`, and they give up just the fields that belong to the player.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import builtInTexts from '@edition/propertyTexts';
import type { CardFieldName } from '#/shared/cardFields';
import type { PropertyTexts } from '#/shared/propertyTexts';
import { clearToken } from './session';

/** A list that a background worker loads. A failed load keeps the last good data. */
type Collection<Data> = { isFetchingData: boolean; data: Data; errorMsg: unknown };

/**
 * `errorMsg` starts as an empty text and then keeps the latest failure. A success doesn't touch
 * it, so it says what went wrong last, not whether the present data are good.
 */
const collectionOf = <Data>(data: Data): Collection<Data> => ({ isFetchingData: false, data, errorMsg: '' });

/**
 * `void` makes the arrow return undefined. A reducer that changes its draft must not return
 * another value as well, and the bare assignment would return the boolean.
 */
const isFetching = <Data>(state: Collection<Data>, { payload }: PayloadAction<boolean>) =>
  void (state.isFetchingData = payload);

/**
 * Also ends the fetching state, so a failed load needs no separate `IsFetching(false)`.
 */
const failed = <Data>(state: Collection<Data>, { payload }: PayloadAction<unknown>) => {
  state.isFetchingData = false;
  state.errorMsg = payload;
};

type TermsAndConditions = { privacyPolicy?: string; termsAndConditions?: string };

/**
 * Until the first success the data are an empty array and not a record, so a reader can't count on
 * either text being there.
 */
export const TermsAndConditionsSlice = createSlice({
  name: 'TERMS_AND_CONDITIONS',
  initialState: collectionOf<TermsAndConditions | never[]>([]),
  reducers: {
    // Returning undefined keeps the state as it is. The action is only a signal for whatever loads
    // the data.
    termsAndConditionsRequestData: () => undefined,
    termsAndConditionsIsFetching: isFetching,
    termsAndConditionsRequestError: failed,
    termsAndConditionsRequestDataSuccess: (state, { payload }: PayloadAction<TermsAndConditions>) => {
      state.isFetchingData = false;
      state.data = payload;
    },
  },
});

export type ProgressiveJackpot = { gameId: number; displayValue: string };

export const ProgressiveJackpotsSlice = createSlice({
  name: 'PROGRESSIVE_JACKPOTS',
  initialState: collectionOf<ProgressiveJackpot[]>([]),
  reducers: {
    progressiveJackpotsRequestData: () => undefined,
    progressiveJackpotsIsFetching: isFetching,
    progressiveJackpotsRequestError: failed,
    progressiveJackpotsRequestDataSuccess: (
      state,
      { payload }: PayloadAction<{ result: { progressiveJackpots: ProgressiveJackpot[] } }>,
    ) => {
      // The list lies two levels down in the reply. It is replaced as a whole, so a jackpot that
      // the reply leaves out disappears.
      state.data = payload.result.progressiveJackpots;
      state.isFetchingData = false;
    },
  },
});

export type SignupFormSetting = { name: CardFieldName; required: boolean; placeHolder: string };

/** A casino of the operator. */
export type PropertyRecord = {
  /**
   * `filterCustomProperties` compares it as a string, so 7 matches both 7 and '7'.
   */
  propertyId: number;
  propertyName: string;
  loyaltyCardName: string;
  showProperty: boolean;
  enableOrderCard: boolean;
  showLinkLoyaltyCardSetting: boolean;
  termsAndConditionsURL?: string;
  privacyPolicyURL?: string;
  requiresOtp: boolean;
  requiresConsents: boolean;
  signupFormSettings?: SignupFormSetting[];
  loyaltyTermsAndConditions?: string;
  loyaltyPrivacyPolicy?: string;
};

/** Filter for the pickers of a player who belongs to one casino: keeps only that property, if it is shown. */
export const filterCustomProperties =
  (id: number | string) =>
  ({ showProperty, propertyId }: PropertyRecord) =>
    showProperty && String(propertyId) === String(id);

/** Settings of the player's casino: its cards, pickers, forms and texts. */
export type PropertyData = {
  propertySelector: PropertyRecord[];
  /**
   * Null until a reply names the player's casino, and again after `clearToken`.
   */
  userProperty: number | null;
  enterRequirements: { icon: string }[];
  showLinkLoyaltyCardSetting?: boolean;
  enableOrderCard?: boolean;
  linkCards: string | null;
  dailyWheelCard: string | null;
  cardLinkPopupImage: string | null;
  playerPropertyLoyaltyCardType?: string | null;
  /** The player has to accept new terms before anything else. */
  isTermsUpdated?: boolean | null;
  defaultSignupFormSettings?: SignupFormSetting[];
  textsFile: PropertyTexts;
};

/**
 * The built-in texts serve until a reply brings a `textsFile`, so there are texts before the first
 * load.
 */
const initialProperty: PropertyData = {
  propertySelector: [],
  userProperty: null,
  enterRequirements: [],
  showLinkLoyaltyCardSetting: true,
  enableOrderCard: false,
  linkCards: null,
  dailyWheelCard: null,
  cardLinkPopupImage: null,
  playerPropertyLoyaltyCardType: null,
  isTermsUpdated: null,
  defaultSignupFormSettings: [],
  textsFile: builtInTexts,
};

export const PropertiesSlice = createSlice({
  name: 'PROPERTIES',
  initialState: collectionOf(initialProperty),
  reducers: {
    propertiesRequestData: () => undefined,
    propertiesIsFetching: isFetching,
    propertiesRequestError: failed,
    propertiesRequestDataSuccess: (state, { payload }: PayloadAction<Partial<PropertyData>>) => {
      state.isFetchingData = false;
      // Merges the top level only. A reply with just `linkCards` leaves `propertySelector` alone,
      // but one with a `textsFile` replaces the old texts as a whole. A field that is present as
      // undefined overwrites too.
      Object.assign(state.data, payload);
    },
    // These stay null until a reply contains them again, since the merge above doesn't restore a
    // missing field.
    propertiesClearAssets: ({ data }) => {
      data.linkCards = null;
      data.dailyWheelCard = null;
      data.cardLinkPopupImage = null;
    },
    setUpdatedTermsState: ({ data }, { payload }: PayloadAction<boolean>) => void (data.isTermsUpdated = payload),
  },
  // The rest is the operator's, or comes with every reply.
  extraReducers: (on) =>
    on.addCase(clearToken, ({ data }) => {
      data.userProperty = null;
      data.isTermsUpdated = null;
    }),
});
