import type { AttributionData } from '#/platform/attribution/types';
import { keyValue } from '#/platform/keyValue';
import { closePopup } from '#/services/navigation/closePopup';
import { openPopup } from '#/services/navigation/openPopup';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { PENDING_MESSAGE } from '#/shared/constants';
import { BONUS_LINK, PROMO_LINK, QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { watchPlayer } from '#/state/perPlayer';
import { setInviteLink } from '#/state/playerInfo';
import { store } from '#/state/store';
import { addBonusLink, addPromoLink } from './deeplinkHelpers';

const { PARAM_MODAL, PARAM_DEEP_LINK_TRIGGER, PARAM_INVITE_LINK, PARAM_TRACKING_URL_AFF_ID: AFF_ID } = QueryParams;

/** Repeats of a link within this time are ignored: the attribution service may report one link several times. */
const SAME_LINK_MS = 2000;
/** If the shop is already open: how long it stays, and how long it gets to close, before it reopens with the promo. */
const SHOP_STAYS_MS = 3000;
const SHOP_CLOSES_MS = 1500;

const pause = (ms: number) =>
  new Promise((resolve) => {
    setTimeout(resolve, ms);
  });

/** Stores the affiliate id, unless one is already stored. */
const keepAffiliate = async (id: string) => {
  if (!(await keyValue.getItem(AFF_ID))) await keyValue.setItem(AFF_ID, id);
};

/** Without storage the affiliate goes uncredited, which is no reason to trouble the player. */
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
    const isSamePlayer = watchPlayer();
    await pause(SHOP_STAYS_MS);
    closePopup(Routes.Shop);
    await pause(SHOP_CLOSES_MS);
    if (!isSamePlayer()) return;
  }
  openPopup(Routes.Shop, { [PARAM_DEEP_LINK_TRIGGER]: true });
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

/** Handles the install's attribution data, on the first launch only. */
export const onInstallAttribution = (data: AttributionData) => {
  if (!isTrue(data.is_first_launch)) return;
  const { [AFF_ID]: affiliate, [PARAM_INVITE_LINK]: invite } = data;
  if (affiliate) keepAffiliate(affiliate).catch(ignored);
  else if (invite) store.dispatch(setInviteLink(invite));
};

/** Handles the attribution data of a link that opened the app. Its gifts are for the player who tapped it alone. */
export const onAppOpenAttribution = (data: AttributionData, hasPlayerLeft = () => false) => {
  const { [AFF_ID]: affiliate, [PARAM_INVITE_LINK]: invite, [PROMO_LINK.CODE]: promoCode } = data;
  if (affiliate) {
    keepAffiliate(affiliate).catch(ignored);
    return;
  }
  if (invite) store.dispatch(setInviteLink(invite));
  if (hasPlayerLeft()) return;
  const { [BONUS_LINK.ID]: bonusId, [BONUS_LINK.HASH]: bonusHash } = data;
  if (promoCode) handlePromoCode(promoCode);
  else if (bonusId && bonusHash) addBonusLink(bonusId, bonusHash);
};
