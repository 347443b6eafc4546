import { type ReactNode, useCallback, useMemo, useState } from 'react';
import { NotificationModal } from './NotificationModal';
import { NotificationContext, type NotificationRecord } from './useNotification';

/** Holds at most one notice and renders it over its children. */
export const NotificationProvider = ({ children }: { children: ReactNode }) => {
  const [notification, setNotification] = useState<NotificationRecord | null>(null);
  const addNotification = useCallback((added: NotificationRecord) => setNotification({ ...added }), []);
  const clearNotification = useCallback(() => setNotification(null), []);
  const notifications = useMemo(
    () => ({ notification, addNotification, clearNotification }),
    [notification, addNotification, clearNotification],
  );
  /** A button's action may have opened the next notice, which must stay open. */
  const close = () => setNotification((current) => (current === notification ? null : current));

  return (
    <NotificationContext value={notifications}>
      {notification && <NotificationModal notification={notification} close={close} />}
      {children}
    </NotificationContext>
  );
};
