import { getText } from '#/services/texts/getText';
import { TEXT_KEY } from '#/services/texts/textKeys';
import type { NotificationRecord } from './useNotification';

/** The standard error notice. */
export const errorNotice = (message: string = getText(TEXT_KEY.DEFAULT_ERROR_MESSAGE)): NotificationRecord => ({
  title: getText(TEXT_KEY.OOPS),
  message,
  button: getText(TEXT_KEY.OK),
});
