export {
  NotBuiltYet as LimitedTimeOffer,
  NotBuiltYet as OutOfCoin,
  NotBuiltYet as PurchaseSucceeded,
  NotBuiltYet as Shop,
} from '../../components/notices/NotBuiltYet';
