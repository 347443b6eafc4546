import { openPopup } from '#/services/navigation/openPopup';
import { BuildConfig } from '#/shared/buildConfig';
import { PENDING_MESSAGE } from '#/shared/constants';
import { Routes } from '#/shared/routes';
import { addPendingMessage } from '#/state/pendingMessages';
import { store } from '#/state/store';

/** Pending message types by a link's first segment: `promo/PREFIX/CODE` or `bonus/PREFIX/ID/HASH`. */
const KINDS = new Map<unknown, string>([
  ['promo', PENDING_MESSAGE.PROMO_LINK],
  ['bonus', PENDING_MESSAGE.BONUS_LINK],
]);

/** The prefix tells this app's links from those of others. */
export const checkValidDeeplink = (link: unknown): link is string =>
  typeof link === 'string' && link !== '' && link.split('/')[1] === BuildConfig.APPSFLYER_PATH_PREFIX;

export const addPromoLink = (code: string) =>
  store.dispatch(addPendingMessage({ type: PENDING_MESSAGE.PROMO_LINK, code, active: false }));

export const addBonusLink = (id: string, hash: string) =>
  store.dispatch(addPendingMessage({ type: PENDING_MESSAGE.BONUS_LINK, id, hash }));

const goToShop = () => openPopup(Routes.Shop);

/** Queues a promo or bonus link to be claimed in the lobby, or opens the shop for it. Incomplete links are ignored. */
export const handleDeeplink = (link: unknown, opensShop = false) => {
  if (!checkValidDeeplink(link)) return;
  const [word, , first, second] = link.split('/');
  const kind = KINDS.get(word);
  if (kind === PENDING_MESSAGE.PROMO_LINK && first) addPromoLink(first);
  else if (kind === PENDING_MESSAGE.BONUS_LINK && first && second) addBonusLink(first, second);
  else return;
  if (opensShop) goToShop();
};
