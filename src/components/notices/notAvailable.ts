import { getText } from '#/services/texts/getText';
import { TEXT_KEY } from '#/services/texts/textKeys';
import type { NotificationRecord } from './useNotification';

/** The notice for a feature that is currently unavailable. */
export const notAvailable = (): NotificationRecord => ({
  title: getText(TEXT_KEY.OOPS),
  message: getText(TEXT_KEY.FEATURE_CURRENTLY_NOT_AVAILABLE),
});
