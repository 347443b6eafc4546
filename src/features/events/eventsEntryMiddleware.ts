import { notAvailable } from '../../components/notices/notAvailable';
import type { useNotification } from '../../components/notices/useNotification';
import type { Navigator } from '../../services/navigation/navigationService';

type Entry = { navigation: Navigator; notificationContext: ReturnType<typeof useNotification>; eventId?: string };

/** Leads to an event from outside the events. They are not open yet, and it says so. */
export const eventsEntryMiddleware = async ({ notificationContext }: Entry) =>
  notificationContext.addNotification(notAvailable());
