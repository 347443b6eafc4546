import { useEffect, useRef } from 'react';
import { tooltipDetails, shouldShowTooltip } from '../../state/featureRecords';
import { setShowMissionsProgressBar } from '../../state/missions';
import { store, useAppDispatch, useAppSelector } from '../../state/store';
import { missionInDangerZone } from './missionInDangerZone';

type Props = { timeLeft: number; isTimeInDanger: boolean };

const TOOLTIP_STAYS = 3000;

/** Goes with the countdown in the top bar: warns once when the mission ends soon, and hides the bar after its end. */
export const MissionWatch = ({ timeLeft, isTimeInDanger }: Props) => {
  const dispatch = useAppDispatch();
  const isBarShown = useAppSelector(({ missions }) => missions.showMissionsProgressBar);
  const isPlayerBusy = useAppSelector(({ tutorial, modal }) => tutorial.activeTutorial || Boolean(modal.modal));
  const hasWarned = useRef(false);
  const isOver = timeLeft <= 0;
  const mayWarn = isTimeInDanger && !isOver && isBarShown && !isPlayerBusy;

  useEffect(() => {
    if (isOver && isBarShown) dispatch(setShowMissionsProgressBar(false));
  }, [dispatch, isOver, isBarShown]);

  useEffect(() => {
    if (!mayWarn || hasWarned.current) return;
    hasWarned.current = true;
    const tooltip = missionInDangerZone();
    dispatch(tooltipDetails(tooltip));
    dispatch(shouldShowTooltip(true));
    // Also when the countdown has gone by then; but another tooltip that has come meanwhile stays.
    setTimeout(() => {
      const isStillShown = store.getState().tooltip.tooltipDetails.tooltipDetails === tooltip;
      if (isStillShown) dispatch(tooltipDetails({ ...tooltip, animationState: 'out' }));
    }, TOOLTIP_STAYS);
  }, [dispatch, mayWarn]);

  return null;
};
