import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import {
  ACTION_COMMANDS_FEATURE_GROUP,
  type ACTION_COMMANDS_MODAL_TYPE,
  ACTION_COMMANDS_TYPE,
} from '#/shared/ActionCommandsConstants';
import type { ActionCommand } from '#/shared/actionCommandTypes';

export type { ActionCommand };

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
    setLastActionExecuted: (state, { payload }: PayloadAction<ActionCommand | null>) =>
      void (state.lastActionExecuted = payload),
    /** Removes the given command, not the last one started: another may have started since. */
    clearActionCommand: (state, { payload }: PayloadAction<ActionCommand>) => {
      const at = state.actions.findIndex(({ uuid }) => uuid === payload.uuid);
      if (at >= 0) state.actions.splice(at, 1);
    },
    clearActionCommands: (state) => void (state.actions = []),
  },
});
export const {
  setActionCommand,
  setActionCommandLoading,
  setLastActionExecuted,
  clearActionCommand,
  clearActionCommands,
} = actionCommands.actions;
export const actionCommandsReducer = actionCommands.reducer;

export const isQueued = (state: { actionCommands: ActionCommands }, command: ActionCommand) =>
  state.actionCommands.actions.some(({ uuid }) => uuid === command.uuid);

const TUTORIAL_TYPES = {
  gameTutorial: ACTION_COMMANDS_TYPE.DISPLAY_GAME_TUTORIAL,
  missionsTutorial: ACTION_COMMANDS_TYPE.DISPLAY_MISSIONS_TUTORIAL,
  eventsTutorial: ACTION_COMMANDS_TYPE.DISPLAY_EVENTS_TUTORIAL,
};
type Tutorial = keyof typeof TUTORIAL_TYPES;

/** A kind of element that a command can show: a modal type or a tutorial. */
export type CommandKind = keyof typeof ACTION_COMMANDS_MODAL_TYPE | Tutorial;

/** Goes by `actionType`: a command may also carry the other elements, empty or null. */
const isOfKind = ({ actionType, modal }: ActionCommand, kind: CommandKind) =>
  actionType === ACTION_COMMANDS_TYPE.DISPLAY_MODAL
    ? modal?.modalType === kind
    : actionType === TUTORIAL_TYPES[kind as Tutorial];

/**
 * Finds the queued command for an element: the one that the runner started, else the first of its kind on any screen.
 * Without one, the element sends no answer and clears nothing.
 */
export const findCommand = (state: { actionCommands: ActionCommands }, ...kinds: CommandKind[]) => {
  const { actions, lastActionExecuted } = state.actionCommands;
  const candidates = actions.filter((command) => kinds.some((kind) => isOfKind(command, kind)));
  return candidates.find(({ uuid }) => uuid === lastActionExecuted?.uuid) ?? candidates[0];
};

/** Whether the command is part of the first-time user experience (FTUE). Sent with analytics events. */
export const isFtueFlow = (command?: ActionCommand) =>
  command?.payload?.featureGroup === ACTION_COMMANDS_FEATURE_GROUP.FTUE;
