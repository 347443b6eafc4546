import { MissionTutorialStepsKeys } from '#/shared/MissionsConstants';

export const DIMMED = 0.2;

const { EXPLORE, COMPLETE_REQUESTED, START_MISSION } = MissionTutorialStepsKeys;

type Tutorial = { activeTutorial: boolean; tutorialStep: number };

/** The tutorial dims the cards that its step is not about. */
export const cardOpacity = ({ activeTutorial, tutorialStep: step }: Tutorial, isGrand: boolean, index: number) => {
  const isBeside =
    step === EXPLORE || (step === COMPLETE_REQUESTED && !isGrand) || (step === START_MISSION && index !== 1);
  return activeTutorial && isBeside ? DIMMED : 1;
};
