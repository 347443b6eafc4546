/*
 * Works out whether the missions button is shown and how it draws attention, and supplies its
 * press handler. Feature flags, loaded pictures, mission data and status decide on showing; the
 * tutorial and the bar's visibility then narrow down the effects. The handler reads the store when
 * pressed, so it needs nothing from the hook's last render.
 */
import { useEffect, useState } from 'react';
import { sendMissionsEvent, useMissionsAssets } from '#/features/missions/public';
import { useHasFeature } from '#/services/featureFlags/hasFeature';
import { DynamicAction, DynamicActionKey } from '#/services/navigation/dynamicAction';
import { NavigationService } from '#/services/navigation/navigationService';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { activateBottomBarAnimation } from '#/shared/MissionHelpers';
import { MISSIONS_EVENT_TYPES, MISSIONS_GAMEPLAY_STATUS, MissionTutorialStepsKeys } from '#/shared/MissionsConstants';
import { isEmpty } from '#/shared/objects';
import { setTutorialStep } from '#/state/onboarding';
import { store, useAppSelector } from '#/state/store';

const { PENDING, PAUSED, CANCELED } = MISSIONS_GAMEPLAY_STATUS;
/**
 * A status outside this set, undefined included, does not hide the button.
 */
const HIDING = new Set<unknown>([PENDING, PAUSED, CANCELED]);

const openMissions = () => {
  const { activeTutorial, tutorialStep } = store.getState().tutorial;
  if (activeTutorial) {
    // Reports the step that the player is leaving, read before the dispatch below replaces it.
    sendMissionsEvent(MISSIONS_EVENT_TYPES.MISSIONS_TUTORIAL_NEXT_STEP, { step: tutorialStep });
    store.dispatch(setTutorialStep(MissionTutorialStepsKeys.CHECK_GOAL));
  }
  void DynamicAction.getActionCallback(DynamicActionKey.MISSIONS, NavigationService)();
};

/** The missions button's state: whether it is shown, and whether a mission can be started or claimed. */
export const useMissionsButton = (isBarVisible: boolean) => {
  const isOn = useHasFeature(FeatureFlagKeys.FE_MISSIONS);
  const hasAnimation = useHasFeature(FeatureFlagKeys.FE_MISSIONS_ICON_ANIMATION);
  const hasPictures = !isEmpty(useMissionsAssets());
  const data = useAppSelector(({ missions }) => missions.data);
  const status = useAppSelector(({ missions }) => missions.missionsFeature.missionsGameplayStatus);
  const activeTutorial = useAppSelector(({ tutorial }) => tutorial.activeTutorial);

  const isShown = isOn && hasPictures && data.length > 0 && !HIDING.has(status);
  // During a tutorial the button stays visible but does not call for attention.
  const isWaiting = isShown && !activeTutorial && activateBottomBarAnimation(data);
  // Each state includes the one before: with the bar hidden, `isWaiting` can still be true, but
  // the button neither sparkles nor bounces.
  const sparkles = isWaiting && isBarVisible;

  // Reported once per mount of the bar, when the button first shows.
  const [wasShown, setWasShown] = useState(isShown);
  // Goes from false to true and never back, so a button that hides and shows again is not reported
  // a second time.
  if (isShown && !wasShown) setWasShown(true);
  useEffect(() => {
    if (wasShown) sendMissionsEvent(MISSIONS_EVENT_TYPES.DISPLAY_MISSIONS_ICON);
  }, [wasShown]);

  return { isShown, isWaiting, sparkles, bounces: sparkles && hasAnimation, openMissions };
};
