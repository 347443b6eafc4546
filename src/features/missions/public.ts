export { cardOnScreen } from './card/cardPlaces';
export { getMissions, missionsApi, postMissions } from './missionsApi';
export { MissionsProgress } from './progress/MissionsProgress';
export { useHasMissionsProgress } from './progress/useMissionsProgress';
export { refreshMissions } from './refreshMissions';
export { sendMissionsEvent } from './sendMissionsEvent';
export { useMissionsAssets } from './useMissionsAssets';
