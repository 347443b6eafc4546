export { rewardCenterApi } from './api/rewardCenterApi';
export { rewardCenterEntryMiddleware } from './rewardCenterEntryMiddleware';
