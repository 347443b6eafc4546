export {
  NotBuiltYet as BonusLinkMessage,
  NotBuiltYet as Congrats,
  NotBuiltYet as DailySpin,
  NotBuiltYet as DailySpinOnboarding,
  NotBuiltYet as DailySpinScreen,
  NotBuiltYet as RateUs,
  NotBuiltYet as VideoAds,
  NotBuiltYet as WatchAndEarnInfo,
  NotBuiltYet as WelcomeBonus,
} from '../../components/notices/NotBuiltYet';
