import { useEffect } from 'react';
import { updateUnreadMessageCount } from '../../state/notifications';
import { store, useAppSelector } from '../../state/store';
import { EVENTKEY, InboxMessagesProvider } from './InboxMessagesProvider';

<<<<<<< HEAD
/** The unread count for a mail badge. Updated on mount and on each inbox change; campaign data sets it too. */
=======
/** The unread count for a badge, recounted on mount and on every inbox update. Campaign data sets it too. */
>>>>>>> 406d00e (Inbox and settings: layout mends, a steady spinner, more tests, plain comments)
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
