export {
  NotBuiltYet as KYCLockout,
  NotBuiltYet as LinkAccount,
  NotBuiltYet as LinkAccountForm,
  NotBuiltYet as LinkCardOnboarding,
  NotBuiltYet as LinkLoyaltyCard,
  NotBuiltYet as OneTimePassword,
  NotBuiltYet as RegisterRewardCard,
  NotBuiltYet as UpgradeAccountFlow,
} from '../../components/notices/NotBuiltYet';
