export { rewardCenterApi } from './rewardCenterApi';
