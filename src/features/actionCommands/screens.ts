export { MissionsTutorialLayer } from './missionsTutorial/MissionsTutorialLayer';
export { OnboardingLayer } from './onboarding/OnboardingLayer';
export { DynamicPopups } from './popups/DynamicPopups';
export { SneakPeekOnboarding } from './popups/SneakPeekOnboarding';
