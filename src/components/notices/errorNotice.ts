import { getText } from '#/services/texts/getText';
import type { NotificationRecord } from './useNotification';

/** The standard error notice. */
export const errorNotice = (message: string = getText('DEFAULT_ERROR_MESSAGE')): NotificationRecord => ({
  title: getText('OOPS'),
  message,
  button: getText('OK'),
});
