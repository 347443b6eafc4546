export { refreshActiveConsumables, toActiveConsumables } from './refreshActiveConsumables';
export { showLimitedTimeOffer } from './showLimitedTimeOffer';
export { watchVipPass } from './watchVipPass';
