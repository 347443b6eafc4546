import { useEffect } from 'react';
import { updateUnreadMessageCount } from '#/state/notifications';
import { store, useAppSelector } from '#/state/store';
import { EVENTKEY, InboxMessagesProvider } from './InboxMessagesProvider';

/** The unread count for a mail badge. Updated on mount and on each inbox change; campaign data sets it too. */
export const useUnreadCount = () => {
  useEffect(() => {
    const count = () =>
      void InboxMessagesProvider.getMessageCount().then((unread) => store.dispatch(updateUnreadMessageCount(unread)));
    count();
    InboxMessagesProvider.on(EVENTKEY, count);
    return () => InboxMessagesProvider.off(EVENTKEY, count);
  }, []);
  return useAppSelector(({ notifications }) => notifications.unreadMessagesCount);
};
