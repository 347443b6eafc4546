export {
  NotBuiltYet as LimitedTimeOffer,
  NotBuiltYet as OutOfCoin,
  NotBuiltYet as Shop,
} from '../../components/notices/NotBuiltYet';
export { PurchaseSucceeded } from './result/PurchaseSucceeded';
