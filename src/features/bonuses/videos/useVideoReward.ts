import { useRef, useState } from 'react';
import { useNotification } from '#/components/notices/useNotification';
import { finishPopup } from '#/features/bonuses/popups/finishPopup';
import { useMusicAfterwards } from '#/features/bonuses/popups/useMusicAfterwards';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { useWhenClosed } from '#/services/navigation/useWhenClosed';
import { formatAmount } from '#/shared/numberFormat';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { useIsRunning } from '#/state/oneAtATime';
import { collectVideoReward } from './collectVideoReward';

const NO_REWARD = {
  [QueryParams.PARAM_VIDEO_REWARD_AMOUNT]: undefined,
  [QueryParams.PARAM_VIDEO_REWARD_CURRENCY]: undefined,
};

/** The reward from the query parameters. It is collected by the button, or else when the popup closes. */
export const useVideoReward = () => {
  const [amount] = useState(() => formatAmount(queryParamProxy.findParam(QueryParams.PARAM_VIDEO_REWARD_AMOUNT)));
  const { addNotification } = useNotification();
  const isSettled = useRef(false);
  useMusicAfterwards();

  const collectHandler = async () => {
    if (isSettled.current || !(await collectVideoReward(amount, addNotification))) return;
    isSettled.current = true;
    finishPopup(Routes.Congrats, NO_REWARD);
  };

  useWhenClosed(Routes.Congrats, () => {
    // Without the parameter the reward has been collected already, before the popup was remounted with the lobby.
    if (isSettled.current || queryParamProxy.findParam(QueryParams.PARAM_VIDEO_REWARD_AMOUNT) === undefined) return;
    queryParamProxy.setQueryParams(NO_REWARD);
    void collectVideoReward(amount, addNotification);
  });

  return { amount, isBusy: useIsRunning(collectVideoReward), collect: () => void collectHandler() };
};
