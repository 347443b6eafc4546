export { claimPendingMessages } from './claimPendingMessages';
export { claimTimedBonus } from './claimTimedBonus';
export { LevelUpInterface } from './levelUpInterface';
export { dailyWheelApi } from './wheel/dailyWheelApi';
export { preloadDailyWheel } from './wheel/preloadDailyWheel';
