import { LTOPackageItemKeys } from '#/services/http/responseKeys';
import { transformObjectResponseKeys } from '#/services/http/transformResponse';
import { TimerRegistry } from '#/shared/timerRegistry';
import { setLTOOffer } from '#/state/consumables';
import { perPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';

const expiry = perPlayer(
  (): { timer?: number } => ({}),
  ({ timer }) => TimerRegistry.unregister(timer),
);

/** An offer that is being bought stays until the purchase has ended. */
const endOffer = () => {
  if (!store.getState().prePurchase.ltoPurchase) store.dispatch(setLTOOffer(null));
};

/** Stores the server's limited-time offer, and starts the timer that removes it. */
export const showLimitedTimeOffer = (record: object) => {
  const offer = transformObjectResponseKeys(record, LTOPackageItemKeys);
  const duration = Number(offer.TIME_LEFT_IN_SEC) * 1000;
  store.dispatch(setLTOOffer({ ...offer, OFFER_END_TIME: Date.now() + duration }));
  TimerRegistry.unregister(expiry().timer);
  expiry().timer = TimerRegistry.register(duration, endOffer);
};
