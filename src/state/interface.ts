/*
 * Keeps the state of the screens rather than of the player: the open popup, hidden bars, the
 * sidebar, the loading layer, measured positions and form values. The reducers don't depend on
 * each other, and most actions replace a single field. Form entries differ in that their fields
 * lie directly on the action and not in a `payload`, so a matcher picks them up instead of a case.
 */
import { createAction, createReducer, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { ActionTypes } from './actionTypes';
import { write } from './write';

/**
 * Null, the value at the start, stands for no open popup.
 */
export const setModal = createAction<string | null | undefined>(ActionTypes.SET_MODAL);

/** Route name of the open popup. */
export const modalReducer = createReducer({ modal: null as string | null | undefined }, (on) => {
  on.addCase(setModal, write('modal'));
});

/** Which bars of the lobby frame are hidden. */
export const NavStateKeys = {
  NO_HIDE: 'no_hide',
  HIDE_TOP: 'hide_top',
  HIDE_BOTTOM: 'hide_bottom',
  HIDE_BOTH: 'hide_both',
} as const;
/**
 * Derived from the values above, so a new entry there is accepted here at once.
 */
type NavState = (typeof NavStateKeys)[keyof typeof NavStateKeys];

export const setNavState = createAction<NavState>(ActionTypes.SET_NAV_STATE);
export const hideTimerOnFinish = createAction<boolean>(ActionTypes.HIDE_TIMER_ON_FINISH);

/**
 * Without the cast the field would have the type 'no_hide' and could take none of the other three
 * values.
 */
export const navStateReducer = createReducer({ navState: NavStateKeys.NO_HIDE as NavState, hideTimer: false }, (on) => {
  on.addCase(setNavState, write('navState')).addCase(hideTimerOnFinish, write('hideTimer'));
});

export const setSidebarState = createAction<boolean>(ActionTypes.SET_SIDEBAR_STATE);

export const sidebarStateReducer = createReducer({ sidebarState: false }, (on) => {
  on.addCase(setSidebarState, write('sidebarState'));
});

/** A rectangle in window coordinates. */
export type Rectangle = { x: number; y: number; width: number; height: number };

/**
 * A rectangle is missing until its component has reported a position, so an animation can't count
 * on its target.
 */
type LayoutState = { loadingLayer: boolean; CurrencyDisplay?: Rectangle; BottomBarChest?: Rectangle };

const initialLayout: LayoutState = { loadingLayer: false };

const layout = createSlice({
  name: 'LAYOUT',
  initialState: initialLayout,
  reducers: {
    /** Records a component's position, as the target of fly-to animations. */
    setPosition: (
      state,
      { payload }: PayloadAction<Rectangle & { component: 'CurrencyDisplay' | 'BottomBarChest' }>,
    ) => {
      const { component, x, y, width, height } = payload;
      // Copies the four numbers by name, which keeps `component` out of the stored rectangle. A
      // new report replaces the old one.
      state[component] = { x, y, width, height };
    },
    setLoadingLayer: (state, { payload }: PayloadAction<boolean>) => {
      state.loadingLayer = payload;
    },
  },
});
export const { setPosition, setLoadingLayer } = layout.actions;
export const layoutReducer = layout.reducer;

export type FormInfoEntry = { value: unknown; validated: boolean };

/**
 * Written by hand because `createAction` would put the entry under `payload`, where the reducer
 * below doesn't look.
 */
export const setFormInfo = (entry: FormInfoEntry & { key: string }) => ({ type: ActionTypes.SET_FORM_INFO, ...entry });
export const clearFormInfo = createAction(ActionTypes.CLEAR_FORM_INFO);

/** Values of the open form by field id. */
export const formInfoReducer = createReducer({} as Record<string, FormInfoEntry>, (on) => {
  // The case has to come first, as the builder accepts no `addCase` after `addMatcher`. The type
  // guard is what gives the reducer typed access to `key`, `value` and `validated`.
  on.addCase(clearFormInfo, () => ({})).addMatcher(
    (action): action is ReturnType<typeof setFormInfo> => action.type === ActionTypes.SET_FORM_INFO,
    (state, { key, value, validated }) => {
      // Overwrites the entry of this field only; the rest of the form stays.
      state[key] = { value, validated };
    },
  );
});
