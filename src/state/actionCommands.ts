import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { isEqual } from '../shared/objects';

/** Something the server wants shown or done, and the screen that it waits for. */
export type ActionCommand = {
  actionType: string;
  uuid: string;
  payload?: { screen?: string; [member: string]: unknown };
  [member: string]: unknown;
};

type ActionCommands = {
  actions: ActionCommand[];
  actionsLoading: boolean;
  /** The command that was started last. */
  lastActionExecuted?: ActionCommand | null;
};

const initialState: ActionCommands = { actions: [], actionsLoading: false };

const actionCommands = createSlice({
  name: 'ACTION_COMMANDS',
  initialState,
  reducers: {
    setActionCommand: (state, { payload }: PayloadAction<{ actions: ActionCommand[] }>) =>
      void state.actions.push(...payload.actions),
    setActionCommandLoading: (state, { payload }: PayloadAction<boolean>) => void (state.actionsLoading = payload),
    clearLastActionCommand: (state) => {
      state.actions = state.actions.filter((command) => !isEqual(command, state.lastActionExecuted));
    },
    clearActionCommands: (state) => void (state.actions = []),
  },
});
export const { setActionCommand, setActionCommandLoading, clearLastActionCommand, clearActionCommands } =
  actionCommands.actions;
export const actionCommandsReducer = actionCommands.reducer;
