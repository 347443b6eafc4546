export { RewardCenterOnboarding } from './popups/RewardCenterOnboarding';
export { RewardCenter as RewardCenterScreen } from './screen/RewardCenter';
