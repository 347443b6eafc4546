export { BonusLinkMessage } from './links/BonusLinkMessage';
export { RateUs } from './rating/RateUs';
export { Congrats } from './videos/Congrats';
export { VideoAds } from './videos/VideoAds';
export { WatchAndEarnInfo } from './videos/WatchAndEarnInfo';
export { WelcomeBonus } from './welcome/WelcomeBonus';
export { DailySpin, DailySpinScreen } from './wheel/DailySpin';
export { DailySpinOnboarding } from './wheel/DailySpinOnboarding';
