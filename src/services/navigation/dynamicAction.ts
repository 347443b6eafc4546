import { askInAlert } from '#/platform/alert';
import { BuildConfig } from '#/shared/buildConfig';
import { BOOLEANS, UpgradeTypes } from '#/shared/constants';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { unwired } from '#/shared/unwired';
import type { Navigator } from './navigationService';
import { openPopup } from './openPopup';
import { queryParamProxy, type Params } from './queryParamProxy';

/** Actions of server-defined buttons. An argument follows after a colon: "game:42" */
export const DynamicActionKey = {
  NO_ACTION: '',
  GO_TO_COIN_STORE: 'gotoStore',
  GO_TO_REWARDS: 'rewards',
  LAUNCH_GAME: 'game',
  /** The spelling used by the inbox's game messages. */
  LAUNCH_GAME_BY_ID: 'gameid',
  LAUNCH_GAMEROOM: 'gameroom',
  REDIRECT_TO_EXTERNAL_PAGE: 'url',
  UPGRADE_GUEST_ACCOUNT: 'upgradeGuestAccount',
  DOWNLOAD_MOBILE_APP: 'downloadMobileApp',
  LINK_LOYALTY_CARD: 'linkLoyaltyCard',
  REDEEM_PROMO_CODE: 'redeemPromoCode',
  LAUNCH_CHALLENGE_INFO: 'challenge',
  VIP_PASS: 'vippass',
  SPECIAL_OFFER: 'offer',
  SNEAK_PEEK: 'sneakPeek',
  MISSIONS: 'missions',
  EVENT_CARD: 'eventCard',
} as const;

const { PARAM_MODAL, PARAM_GAME_ID, PARAM_SNEAK_PEEK_END_DATE, PARAM_EXTERNAL_URL, PARAM_UPGRADE_TYPE } = QueryParams;

/** The context for showing notices. Opaque here: only the features that use it know its type. */
type NoticeContext = unknown;

type EntryFlows = {
  rewards(navigator: Navigator, notices: NoticeContext): Promise<void>;
  eventCard(navigator: Navigator, notices: NoticeContext, eventId?: string): Promise<void>;
};

let entryFlows: EntryFlows = { rewards: unwired('rewards'), eventCard: unwired('eventCard') };

/** Sets what "rewards" and "eventCard" run: their features load and check data before they open. */
export const registerEntryFlows = (flows: EntryFlows) => {
  entryFlows = flows;
};

type Press = { argument?: string; navigator: Navigator; notices: NoticeContext };

const close = (params?: Params) => queryParamProxy.setQueryParams({ [PARAM_MODAL]: undefined, ...params });
const tell = (title: string) => void askInAlert({ title, buttons: [{ text: 'OK', answer: undefined }] });

/** Unlike `openShop`, without its analytics event. */
const showShop = () => openPopup(Routes.Shop);
const launchGame = ({ navigator, argument }: Press) => {
  // In a sneak peek, the next game would otherwise inherit its countdown.
  close({ [PARAM_SNEAK_PEEK_END_DATE]: undefined });
  queryParamProxy.navigate(navigator, Routes.Game, { [PARAM_GAME_ID]: argument });
};

const ACTIONS = new Map<string, (press: Press) => void | Promise<void>>([
  [DynamicActionKey.GO_TO_COIN_STORE, showShop],
  [DynamicActionKey.SPECIAL_OFFER, showShop],
  [DynamicActionKey.GO_TO_REWARDS, ({ navigator, notices }) => entryFlows.rewards(navigator, notices)],
  [
    DynamicActionKey.EVENT_CARD,
    ({ navigator, notices, argument }) => entryFlows.eventCard(navigator, notices, argument),
  ],
  [DynamicActionKey.LAUNCH_GAME, launchGame],
  [DynamicActionKey.LAUNCH_GAME_BY_ID, launchGame],
  [
    DynamicActionKey.SNEAK_PEEK,
    ({ navigator, argument }) => {
      if (!argument) return close();
      const [gameId, endDate] = argument.split(',');
      close({ [PARAM_SNEAK_PEEK_END_DATE]: endDate });
      return queryParamProxy.navigate(navigator, Routes.Game, { [PARAM_GAME_ID]: gameId });
    },
  ],
  [
    DynamicActionKey.LAUNCH_GAMEROOM,
    ({ navigator }) => {
      close();
      queryParamProxy.navigate(navigator, Routes.Tables);
    },
  ],
  [
    DynamicActionKey.MISSIONS,
    ({ navigator }) => {
      close();
      queryParamProxy.navigate(navigator, Routes.Missions);
    },
  ],
  [DynamicActionKey.VIP_PASS, () => openPopup(Routes.PurchaseSucceeded)],
  [
    DynamicActionKey.LINK_LOYALTY_CARD,
    () => openPopup(BuildConfig.SSO_ENABLED === BOOLEANS.TRUE ? Routes.LinkAccount : Routes.LinkAccountForm),
  ],
  [
    DynamicActionKey.REDIRECT_TO_EXTERNAL_PAGE,
    ({ argument }) => {
      if (!argument) return close();
      const address = argument.includes('http') ? argument : `https://${argument}`;
      return queryParamProxy.setQueryParams({ [PARAM_EXTERNAL_URL]: address });
    },
  ],
  [
    DynamicActionKey.UPGRADE_GUEST_ACCOUNT,
    () => openPopup(Routes.UpgradeAccountFlow, { [PARAM_UPGRADE_TYPE]: UpgradeTypes.COMBINED }),
  ],
  // The protocol has these two keys, but the app has no flow for them: promo codes arrive by link only.
  [DynamicActionKey.DOWNLOAD_MOBILE_APP, () => tell('Please Go Download Mobile App!')],
  [DynamicActionKey.REDEEM_PROMO_CODE, () => tell('Please implement me!')],
]);

export const DynamicAction = {
  /**
   * Returns the press handler for a server-defined button; nothing happens until it is called. Only "rewards" and
   * "eventCard" need `notices`.
   */
  getActionCallback(action: string, navigator: Navigator, notices?: NoticeContext) {
    const colon = action.indexOf(':');
    const [key, argument] = colon < 0 ? [action] : [action.slice(0, colon), action.slice(colon + 1)];
    const act = ACTIONS.get(key) ?? (() => close());
    return () => act({ argument, navigator, notices });
  },
};
