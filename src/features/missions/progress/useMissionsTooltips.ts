/*
 * Ties the mission tooltips to the server's progress and to popups. An effect announces a finished
 * mission, while the returned handler passes showGoalOrCollect through a debounce.
 */
import { useEffect } from 'react';
import { useLeadingDebounce } from '#/components/button/useLeadingDebounce';
import { showSlidingTooltip } from '#/components/tooltip/briefTooltips';
import { missionFinished } from '#/components/tooltip/MissionTooltipDetails';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { MISSIONS_GAMEPLAY_STATUS } from '#/shared/MissionsConstants';
import { Routes } from '#/shared/routes';
import { store, useAppSelector } from '#/state/store';

const QUIET_MS = 1500;

/**
 * Reads the store at the time of the press, so it needs no values from a render.
 */
const showGoalOrCollect = () => {
  const { serverProgress, goalMessage } = store.getState().missions.currentMission;
  if (serverProgress < 100) showSlidingTooltip({ ...missionFinished(), title: goalMessage ?? undefined });
  else queryParamProxy.navigate(NavigationService, Routes.Missions);
};

/** Shows the "mission completed" tooltip, again after each popup. Returns the bar's press handler. */
export const useMissionsTooltips = (serverProgress: number) => {
  const hasPopup = useAppSelector(({ modal }) => Boolean(modal.modal));
  const debounce = useLeadingDebounce(QUIET_MS);

  // Closing a popup sets hasPopup to false, which runs this again. The tutorial status is not a
  // dependency: leaving the tutorial does not by itself show the tooltip.
  useEffect(() => {
    const { missionsGameplayStatus } = store.getState().missions.missionsFeature;
    if (Math.round(serverProgress) >= 100 && !hasPopup && missionsGameplayStatus !== MISSIONS_GAMEPLAY_STATUS.TUTORIAL)
      showSlidingTooltip(missionFinished());
  }, [serverProgress, hasPopup]);

  return () => debounce(showGoalOrCollect);
};
