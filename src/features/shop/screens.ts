export { Shop } from './list/Shop';
export { LimitedTimeOffer } from './offerPopups/LimitedTimeOffer';
export { OutOfCoin } from './offerPopups/OutOfCoin';
export { PurchaseSucceeded } from './result/PurchaseSucceeded';
