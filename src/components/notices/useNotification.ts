import { createContext, use } from 'react';
import { unwired } from '../../shared/unwired';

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
  /** Takes the place of a notice that shows: there is no queue. */
  addNotification: (notification: NotificationRecord) => void;
  /** Closes the notice that shows, whoever put it up. */
  clearNotification: () => void;
};

export const NotificationContext = createContext<Notifications>({
  notification: null,
  addNotification: unwired('addNotification'),
  clearNotification: unwired('clearNotification'),
});

/** The app's one message box, for any screen. */
export const useNotification = () => use(NotificationContext);
