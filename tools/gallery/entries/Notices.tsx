import { Loading } from '#/components/notices/Loading';
import { NotificationProvider } from '#/components/notices/NotificationProvider';
import { Toast } from '#/components/notices/Toast';
import { type NotificationRecord, useNotification } from '#/components/notices/useNotification';
import { getText } from '#/services/texts/getText';
import { setLoadingLayer } from '#/state/interface';
import { addNotif, type ToastRecord } from '#/state/notifications';
import { useAppDispatch, useAppSelector } from '#/state/store';
import { Choice } from '../Choice';
import { Row, Shelf } from '../Shelf';
import { WithStore } from '../WithStore';

const notices = (): Record<string, NotificationRecord> => ({
  'Connection lost': {
    title: getText('CONNECTION_LOST_TITLE'),
    message: getText('INTERNET_CONNECTION'),
    hideCloseButton: true,
    hideHelpButton: true,
  },
  'Update available': {
    title: getText('UPDATE_AVAILABLE'),
    message: getText('UPDATE_TEXT_SHOULD'),
    button: getText('UPDATE_NOW'),
    hasCancelButton: true,
    hideCloseButton: true,
    hideHelpButton: true,
  },
  'Sign-in failed': { title: getText('TRY_AGAIN'), message: getText('DEFAULT_ERROR_MESSAGE'), button: getText('OK') },
  'Long message': {
    title: getText('CONFIRMATION'),
    message: Array.from({ length: 6 }, () => getText('UPDATE_TEXT_MUST')).join(' '),
    button: getText('LEAVE'),
    hasCancelButton: true,
  },
  'Feature unavailable': { title: getText('OOPS'), message: getText('FEATURE_CURRENTLY_NOT_AVAILABLE') },
});

const toasts: Record<string, Omit<ToastRecord, 'id'>> = {
  'Toast that stays': {
    title: 'Welcome!',
    message: 'Thanks for signing up! *Your member ID is* {#41fff4}4711023',
    timeout: -1,
  },
  'Toast for 5 seconds': { title: 'Account linked', message: 'Your account is linked to your loyalty card.' },
};

const Choices = () => {
  const dispatch = useAppDispatch();
  const { addNotification } = useNotification();
  const [toast] = useAppSelector(({ notifications }) => notifications.toasts);
  const load = () => {
    dispatch(setLoadingLayer(true));
    setTimeout(() => dispatch(setLoadingLayer(false)), 3000);
  };
  return (
    <Shelf>
      <Row title="NotificationModal">
        {Object.entries(notices()).map(([name, notice]) => (
          <Choice key={name} label={name} onPress={() => addNotification(notice)} />
        ))}
      </Row>
      <Row title="Toast">
        {Object.entries(toasts).map(([name, record]) => (
          <Choice key={name} label={name} onPress={() => dispatch(addNotif(record))} />
        ))}
      </Row>
      <Row title="Loading">
        <Choice label="For 3 seconds" onPress={load} />
      </Row>
      {toast && <Toast data={toast} />}
    </Shelf>
  );
};

export default function Notices() {
  return (
    <WithStore>
      <NotificationProvider>
        <Choices />
        <Loading layer />
      </NotificationProvider>
    </WithStore>
  );
}
