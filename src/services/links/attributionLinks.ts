import type { AttributionData } from '../../platform/attribution/types';
import { keyValue } from '../../platform/keyValue';
import { PENDING_MESSAGE } from '../../shared/constants';
import { BONUS_LINK, PROMO_LINK, QueryParams } from '../../shared/queryParams';
import { Routes } from '../../shared/routes';
import { setInviteLink } from '../../state/playerInfo';
import { store } from '../../state/store';
import { queryParamProxy } from '../navigation/queryParamProxy';
import { addBonusLink, addPromoLink } from './deeplinkHelpers';

const { PARAM_MODAL, PARAM_DEEP_LINK_TRIGGER, PARAM_INVITE_LINK, PARAM_TRACKING_URL_AFF_ID: AFF_ID } = QueryParams;

/** The service may report one link several times. */
const SAME_LINK_MS = 2000;
/** An open shop has time to be left alone, then to close, before it opens with the promotion. */
const SHOP_STAYS_MS = 3000;
const SHOP_CLOSES_MS = 1500;

const pause = (ms: number) =>
  new Promise((resolve) => {
    setTimeout(resolve, ms);
  });

/** The first affiliate keeps the player. */
const keepAffiliate = async (id: string) => {
  if (!(await keyValue.getItem(AFF_ID))) await keyValue.setItem(AFF_ID, id);
};
const ignored = () => {};

const isTrue = (text: unknown) => {
  try {
    return JSON.parse(String(text)) === true;
  } catch {
    return false;
  }
};

const openShop = async () => {
  if (queryParamProxy.findParam(PARAM_MODAL) === Routes.Shop) {
    await pause(SHOP_STAYS_MS);
    queryParamProxy.setQueryParams({ [PARAM_MODAL]: undefined });
    await pause(SHOP_CLOSES_MS);
  }
  queryParamProxy.setQueryParams({ [PARAM_MODAL]: Routes.Shop, [PARAM_DEEP_LINK_TRIGGER]: true });
};

let lastPromoCode: string | undefined;

const isWaiting = (code: string) =>
  store
    .getState()
    .pendingMessages.some(
      (message) => message.type === PENDING_MESSAGE.PROMO_LINK && message.code === code && !message.active,
    );

const handlePromoCode = (code: string) => {
  if (code === lastPromoCode) return;
  lastPromoCode = code;
  setTimeout(() => {
    if (lastPromoCode === code) lastPromoCode = undefined;
  }, SAME_LINK_MS);
  if (isWaiting(code)) return;
  addPromoLink(code);
  void openShop();
};

/** What led to the install; only the first start counts. */
export const onInstallAttribution = (data: AttributionData) => {
  if (!isTrue(data.is_first_launch)) return;
  const { [AFF_ID]: affiliate, [PARAM_INVITE_LINK]: invite } = data;
  if (affiliate) keepAffiliate(affiliate).catch(ignored);
  else if (invite) store.dispatch(setInviteLink(invite));
};

/** A link that has opened the app. */
export const onAppOpenAttribution = (data: AttributionData) => {
  const { [AFF_ID]: affiliate, [PARAM_INVITE_LINK]: invite, [PROMO_LINK.CODE]: promoCode } = data;
  if (affiliate) {
    keepAffiliate(affiliate).catch(ignored);
    return;
  }
  if (invite) store.dispatch(setInviteLink(invite));
  const { [BONUS_LINK.ID]: bonusId, [BONUS_LINK.HASH]: bonusHash } = data;
  if (promoCode) handlePromoCode(promoCode);
  else if (bonusId && bonusHash) addBonusLink(bonusId, bonusHash);
};
