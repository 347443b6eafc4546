export { purchaseApi } from './purchaseApi';
export { refreshActiveConsumables } from './refreshActiveConsumables';
export { shopApi } from './shopApi';
export { showLimitedTimeOffer } from './showLimitedTimeOffer';
