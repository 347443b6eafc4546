/*
 * Renders nothing and acts only through effects: it derives flags from the time left and the
 * store, then dispatches or opens the tooltip when a flag changes.
 */
import { useEffect, useRef } from 'react';
import { showSlidingTooltip } from '#/components/tooltip/briefTooltips';
import { missionInDangerZone } from '#/components/tooltip/MissionTooltipDetails';
import { setShowMissionsProgressBar } from '#/state/missions';
import { useAppDispatch, useAppSelector } from '#/state/store';

type Props = { timeLeft: number; isTimeInDanger: boolean };

/** Rendered by the top bar's countdown: warns once when the mission ends soon, and hides the bar after its end. */
export const MissionWatch = ({ timeLeft, isTimeInDanger }: Props) => {
  const dispatch = useAppDispatch();
  const isBarShown = useAppSelector(({ missions }) => missions.showMissionsProgressBar);
  const isPlayerBusy = useAppSelector(({ tutorial, modal }) => tutorial.activeTutorial || Boolean(modal.modal));
  // A ref, as the mark must outlast renders without causing one; a new mount may warn again.
  const hasWarned = useRef(false);
  const isOver = timeLeft <= 0;
  // A warning held back by a popup or tutorial isn't lost: once this turns true, the second effect
  // runs.
  const mayWarn = isTimeInDanger && !isOver && isBarShown && !isPlayerBusy;

  useEffect(() => {
    if (isOver && isBarShown) dispatch(setShowMissionsProgressBar(false));
  }, [dispatch, isOver, isBarShown]);

  useEffect(() => {
    if (!mayWarn || hasWarned.current) return;
    hasWarned.current = true;
    showSlidingTooltip(missionInDangerZone());
  }, [mayWarn]);

  return null;
};
