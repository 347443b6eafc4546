export { activateBottomBarAnimation } from './activateBottomBarAnimation';
export { missionsApi } from './missionsApi';
export { MISSIONS_COUNTER, MISSIONS_GAMEPLAY_STATUS, MissionTutorialStepsKeys } from './missionWords';
export { refreshMissions } from './refreshMissions';
export { sendMissionsEvent } from './sendMissionsEvent';
