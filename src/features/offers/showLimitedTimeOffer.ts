import { TimerRegistry } from '#/shared/timerRegistry';
import { setLTOOffer } from '#/state/consumables';
import { perPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { toLimitedTimeOffer } from './toOffer';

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
  const offer = toLimitedTimeOffer(record);
  store.dispatch(setLTOOffer(offer));
  TimerRegistry.unregister(expiry().timer);
  expiry().timer = TimerRegistry.register(offer.endsAt - Date.now(), endOffer);
};
