import { hasFeature } from '../../../services/featureFlags/hasFeature';
import { FeatureFlagKeys } from '../../../shared/featureFlags';
import { MissionTutorialStepsKeys } from '../../../shared/MissionsConstants';
import { type ActionCommand, clearActionCommand, findCommand, isQueued } from '../../../state/actionCommands';
import { selectAssets } from '../../../state/assetsPackage';
import { setActiveTutorial } from '../../../state/onboarding';
import { perPlayer, watchPlayer } from '../../../state/perPlayer';
import { store } from '../../../state/store';

/** The leading blank belongs to the name. */
export const TUTORIAL_NAME = { MISSIONS_TUTORIAL: ' MISSIONS_TUTORIAL' } as const;

/** The runner removes the command when the player passes over Home, so it is remembered until it is answered. */
const started = perPlayer((): { command?: ActionCommand } => ({}));

export const activateTutorial = () =>
  void store.dispatch(setActiveTutorial({ activeTutorial: true, tutorialName: TUTORIAL_NAME.MISSIONS_TUTORIAL }));

export const deactivateTutorial = () =>
  void store.dispatch(setActiveTutorial({ activeTutorial: false, tutorialName: null }));

const FLAGS_WAIT_MS = 5000;
/** Missions are stored only once their pictures have come, which takes long on a slow line. */
const MISSIONS_WAIT_MS = 30_000;

/** The command comes with the start data; the missions come later, after the player's flags, or never. */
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

/** A tutorial that has begun does not start again, and none starts without missions. */
export const startMissionsTutorial = async (command: ActionCommand) => {
  const isStillHere = watchPlayer();
  await whenMissionsAreKnown();
  if (!isStillHere() || !isQueued(store.getState(), command)) return;
  const { tutorial, missions } = store.getState();
  // Without the missions' pictures the lobby has no missions button, and Skip would be the only way on.
  const hasPictures = Object.keys(selectAssets(store.getState(), 'MISSIONS_FEATURE')).length > 0;
  if (tutorial.tutorialStep === MissionTutorialStepsKeys.CHECK_OUT && missions.data.length > 0 && hasPictures) {
    started().command = command;
    activateTutorial();
  } else store.dispatch(clearActionCommand(command));
};

/** The command to answer, given out once. */
export const takeTutorialCommand = () => {
  const command = started().command ?? findCommand(store.getState(), 'missionsTutorial');
  started().command = undefined;
  return command;
};
