export { isPassReply, refreshActiveConsumables, toActiveConsumables } from './refreshActiveConsumables';
export { showLimitedTimeOffer } from './showLimitedTimeOffer';
export { toOutOfCoinsOffer } from './toOffer';
export { watchVipPass } from './watchVipPass';
