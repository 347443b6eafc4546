export { refreshActiveConsumables } from './refreshActiveConsumables';
export { showLimitedTimeOffer } from './showLimitedTimeOffer';
