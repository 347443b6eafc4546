export { claimTimedBonus } from './claimTimedBonus';
export { LevelUpInterface } from './levelUpInterface';
export { claimPendingMessages } from './links/claimPendingMessages';
export { useLinkFailureNotice } from './links/useLinkFailureNotice';
export { ShowRateUs } from './rating/ShowRateUs';
export { showKeptVideoReward } from './videos/showVideoReward';
export { dailyWheelApi } from './wheel/dailyWheelApi';
export { preloadDailyWheel } from './wheel/preloadDailyWheel';
