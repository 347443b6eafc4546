export {
  NotBuiltYet as RewardCenterOnboarding,
  NotBuiltYet as RewardCenterScreen,
} from '../../components/notices/NotBuiltYet';
