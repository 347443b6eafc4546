import { createContext, use } from 'react';
import { unwired } from '#/shared/unwired';

export type NotificationRecord = {
  title?: string;
  message?: string;
  /** The confirm button's label; without one there is no such button. */
  button?: string | null;
  buttonAction?: (() => void) | null;
  hideCloseButton?: boolean;
  hideHelpButton?: boolean;
  hasCancelButton?: boolean;
  cancelAction?: () => void;
};

type Notifications = {
  notification: NotificationRecord | null;
  /** Shows a notice, replacing the current one: there is no queue. */
  addNotification: (notification: NotificationRecord) => void;
  /** Closes the current notice, whoever opened it. */
  clearNotification: () => void;
};

export const NotificationContext = createContext<Notifications>({
  notification: null,
  addNotification: unwired('addNotification'),
  clearNotification: unwired('clearNotification'),
});

/** Access to the app's single notice dialog, from any screen. */
export const useNotification = () => use(NotificationContext);
