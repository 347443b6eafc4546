export { claimPendingMessages } from './claimPendingMessages';
export { dailyWheelApi } from './dailyWheelApi';
export { LevelUpInterface } from './levelUpInterface';
