import { getText } from '#/services/texts/getText';
import type { NotificationRecord } from './useNotification';

/** The notice for a feature that is currently unavailable. */
export const notAvailable = (): NotificationRecord => ({
  title: getText('OOPS'),
  message: getText('FEATURE_CURRENTLY_NOT_AVAILABLE'),
});
