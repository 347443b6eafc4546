import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Something the server wants shown or done, and the screen that it waits for. */
export type ActionCommand = {
  actionType: string;
  uuid: string;
  payload?: { screen?: string; [member: string]: unknown };
  [member: string]: unknown;
};

type ActionCommands = { actions: ActionCommand[]; actionsLoading: boolean };

const initialState: ActionCommands = { actions: [], actionsLoading: false };

const actionCommands = createSlice({
  name: 'ACTION_COMMANDS',
  initialState,
  reducers: {
    setActionCommand: (state, { payload }: PayloadAction<{ actions: ActionCommand[] }>) =>
      void state.actions.push(...payload.actions),
    setActionCommandLoading: (state, { payload }: PayloadAction<boolean>) => void (state.actionsLoading = payload),
    clearActionCommands: (state) => void (state.actions = []),
  },
});
export const { setActionCommand, setActionCommandLoading, clearActionCommands } = actionCommands.actions;
export const actionCommandsReducer = actionCommands.reducer;
