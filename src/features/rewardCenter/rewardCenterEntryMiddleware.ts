import { notAvailable } from '../../components/notices/notAvailable';
import type { useNotification } from '../../components/notices/useNotification';
import type { Navigator } from '../../services/navigation/navigationService';

type Entry = {
  navigation: Navigator;
  notificationContext: ReturnType<typeof useNotification>;
  /** On the player's profile. */
  openProfile?: boolean;
};

/** The one way into the reward centre. It is not open yet, and says so. */
export const rewardCenterEntryMiddleware = async ({ notificationContext }: Entry) =>
  notificationContext.addNotification(notAvailable());
