import { createAction, createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from './actionTypes';
import { write } from './write';

export type Toast = {
  title?: string;
  /** Runs between asterisks are bold, runs that start with a colour in braces take that colour. */
  message: string;
  /** Milliseconds; 5000 when absent, 0 or less keeps it until the player closes it. */
  timeout?: number;
};

export type ToastRecord = Toast & { id: number };

export const addNotif = (notif: Toast) => ({ type: ActionTypes.ADD_NOTIFICATION, notif });
export const removeNotif = (id: number) => ({ type: ActionTypes.REMOVE_NOTIFICATION, id });
export const updateUnreadMessageCount = createAction<number>(ActionTypes.UPDATE_MAILBOX_UNREAED_MESSAGE);

let lastId = 0;

/** The toast on screen, at most one, and the inbox badge. */
export const notificationReducer = createReducer({ unreadMessagesCount: 0, toasts: [] as ToastRecord[] }, (on) => {
  on.addCase(updateUnreadMessageCount, write('unreadMessagesCount'))
    .addMatcher(
      (action): action is ReturnType<typeof addNotif> => action.type === ActionTypes.ADD_NOTIFICATION,
      (state, { notif }) => {
        // A toast may be left from the app's previous run, and its id must not be reused.
        lastId = Math.max(lastId, ...state.toasts.map(({ id }) => id || 0)) + 1;
        state.toasts = [{ ...notif, id: lastId }];
      },
    )
    .addMatcher(
      (action): action is ReturnType<typeof removeNotif> => action.type === ActionTypes.REMOVE_NOTIFICATION,
      (state, { id }) => {
        state.toasts = state.toasts.filter((toast) => toast.id !== id);
      },
    );
});
