export { rewardCenterApi } from './rewardCenterApi';
export { rewardCenterEntryMiddleware } from './rewardCenterEntryMiddleware';
