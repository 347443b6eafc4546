export { KYCLockout } from './identity/KYCLockout';
export { UpgradeAccountFlow } from './identity/UpgradeAccountFlow';
export { LinkAccount } from './invitations/LinkAccount';
export { LinkCardOnboarding } from './invitations/LinkCardOnboarding';
export { LinkAccountForm } from './linkForm/LinkAccountForm';
export { OneTimePassword } from './oneTimePassword/OneTimePassword';
export { RegisterRewardCard } from './registration/RegisterRewardCard';
export { LinkLoyaltyCard } from './signOnLink/LinkLoyaltyCard';
