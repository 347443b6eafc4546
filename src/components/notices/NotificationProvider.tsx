import { type ReactNode, useCallback, useMemo, useState } from 'react';
import { NotificationModal } from './NotificationModal';
import { NotificationContext, type NotificationRecord } from './useNotification';

/** Holds at most one notice and draws it over everything inside. */
export const NotificationProvider = ({ children }: { children: ReactNode }) => {
  const [notification, setNotification] = useState<NotificationRecord | null>(null);
  const addNotification = useCallback((added: NotificationRecord) => setNotification({ ...added }), []);
  const clearNotification = useCallback(() => setNotification(null), []);
  const notifications = useMemo(
    () => ({ notification, addNotification, clearNotification }),
    [notification, addNotification, clearNotification],
  );
  /** The action of a notice's button may have put up the next one: that stays. */
  const close = () => setNotification((current) => (current === notification ? null : current));

  return (
    <NotificationContext value={notifications}>
      {notification && <NotificationModal notification={notification} close={close} />}
      {children}
    </NotificationContext>
  );
};
