/*
 * Loads the details of the selected history item and shows a spinner until both are there.
 */
import { Spinner } from '#/features/rewardCenter/components/Spinner';
import type { TabProps } from '#/features/rewardCenter/profile/useRewardCenterProfile';
import { QrHistoryDetail } from './QrHistoryDetail';
import { useRewardCenterHistoryDetails } from './useRewardCenterHistoryDetails';

export const RewardCenterHistoryDetail = ({ activeHistoryItem }: TabProps) => {
  // Hooks must run on every render, so this call precedes the check below and takes a fallback id
  // when no item is selected.
  const { offerHistoryDetails, ...voucher } = useRewardCenterHistoryDetails(activeHistoryItem?.rpid ?? '');
  if (!offerHistoryDetails || !activeHistoryItem) return <Spinner />;
  return (
    <QrHistoryDetail {...voucher} offerHistoryDetails={offerHistoryDetails} activeHistoryItem={activeHistoryItem} />
  );
};
