export { claimPendingMessages } from './claimPendingMessages';
export { claimTimedBonus } from './claimTimedBonus';
export { dailyWheelApi } from './dailyWheelApi';
export { LevelUpInterface } from './levelUpInterface';
