import { hasFeature } from '#/services/featureFlags/hasFeature';
import { NavigationService } from '#/services/navigation/navigationService';
import { getActiveRouteName } from '#/services/navigation/navState';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { MissionTutorialStepsKeys } from '#/shared/MissionsConstants';
import { type ActionCommand, clearActionCommand, findCommand, isQueued } from '#/state/actionCommands';
import { selectAssets } from '#/state/assetsPackage';
import { setActiveTutorial } from '#/state/onboarding';
import { perPlayer, watchPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';

/** The leading space is part of the value. */
export const TUTORIAL_NAME = { MISSIONS_TUTORIAL: ' MISSIONS_TUTORIAL' } as const;

/** The command that started the tutorial. Kept here because the runner removes it from the queue on a return to Home. */
const started = perPlayer((): { command?: ActionCommand } => ({}));

export const activateTutorial = () =>
  void store.dispatch(setActiveTutorial({ activeTutorial: true, tutorialName: TUTORIAL_NAME.MISSIONS_TUTORIAL }));

export const deactivateTutorial = () =>
  void store.dispatch(setActiveTutorial({ activeTutorial: false, tutorialName: null }));

const FLAGS_WAIT_MS = 5000;
/** Missions are stored only after their asset package has loaded, which can be slow. */
const MISSIONS_WAIT_MS = 30_000;

/** Resolves when the missions are loaded, or after a timeout. They are fetched after the feature flags, if at all. */
const whenMissionsAreKnown = () =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      unsubscribe();
      resolve();
    };
    const check = () => {
      const { data, missionsFeature } = store.getState().missions;
      if (data.length > 0 || missionsFeature.missionsGameplayStatus) end();
    };
    let timer = setTimeout(() => {
      if (hasFeature(FeatureFlagKeys.FE_MISSIONS)) timer = setTimeout(end, MISSIONS_WAIT_MS);
      else end();
    }, FLAGS_WAIT_MS);
    const unsubscribe = store.subscribe(check);
    check();
  });

/** Starts the tutorial. Clears the command instead if the tutorial has already begun or there are no missions. */
export const startMissionsTutorial = async (command: ActionCommand) => {
  const isStillHere = watchPlayer();
  await whenMissionsAreKnown();
  if (!isStillHere() || !isQueued(store.getState(), command)) return;
  // The player may have opened a game meanwhile, which the tutorial would block. The runner retries on their return.
  if (getActiveRouteName(NavigationService.getCurrentRoute()) !== command.payload?.screen) return;
  const { tutorial, missions } = store.getState();
  // Without the missions' pictures the lobby has no missions button, and Skip would be the only way on.
  const hasPictures = Object.keys(selectAssets(store.getState(), 'MISSIONS_FEATURE')).length > 0;
  if (tutorial.tutorialStep === MissionTutorialStepsKeys.CHECK_OUT && missions.data.length > 0 && hasPictures) {
    started().command = command;
    activateTutorial();
  } else store.dispatch(clearActionCommand(command));
};

/** Returns the command to answer and forgets it, so that it is answered once. */
export const takeTutorialCommand = () => {
  const command = started().command ?? findCommand(store.getState(), 'missionsTutorial');
  started().command = undefined;
  return command;
};
