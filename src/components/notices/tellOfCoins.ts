import { getText } from '#/services/texts/getText';
import { addNotif } from '#/state/notifications';
import { store } from '#/state/store';

/** For coins that have come although a failure was told: the player may do something else by now. */
export const tellOfCoins = () => store.dispatch(addNotif({ message: getText('COINS_HAVE_BEEN_ADDED_MESSAGE') }));
