/*
 * Turns a banner's action key into a press handler. Some keys are passed on to `DynamicAction`,
 * with a game or event id where one is needed, and the others open a popup or set a query
 * parameter directly. Building the handler and running it are separate steps, so a component can
 * build one while rendering without causing anything.
 */
import { DynamicAction, DynamicActionKey } from '#/services/navigation/dynamicAction';
import type { Navigator } from '#/services/navigation/navigationService';
import { openPopup } from '#/services/navigation/openPopup';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import type { Promotion } from '#/state/featureRecords';

/** The actions that a server banner can have. */
export const PromoActionKey = {
  NO_ACTION: '',
  GO_TO_COIN_STORE: 'gotoStore',
  GO_TO_REWARDS: 'rewards',
  LAUNCH_GAME: 'game',
  REDIRECT_TO_EXTERNAL_PAGE: 'url',
  DOWNLOAD_MOBILE_APP: 'downloadMobileApp',
  LINK_LOYALTY_CARD: 'linkLoyaltyCard',
  INBOX_MESSAGE: 'inboxMessage',
  EVENT_CARD: 'eventCard',
} as const;

/**
 * `type` is a plain string and not one of the keys above, since a server may send a key that this
 * app does not know.
 */
type Banner = Pick<Promotion, 'game' | 'externalUrl' | 'eventId'> & { type?: string };

export const PromotionAction = {
  /** Returns a banner's press handler. It has no effect until called, and none for an unknown key. */
  getActionCallback(navigator: Navigator, { type, game, externalUrl, eventId }: Banner, notices?: unknown) {
    /** Runs the `DynamicAction` with the same key. */
    const asButton = (key: string, argument?: string | number) =>
      void DynamicAction.getActionCallback(argument === undefined ? key : `${key}:${argument}`, navigator, notices)();

    return () => {
      switch (type) {
        case PromoActionKey.GO_TO_COIN_STORE:
        case PromoActionKey.GO_TO_REWARDS:
        case PromoActionKey.DOWNLOAD_MOBILE_APP:
          return asButton(type);
        case PromoActionKey.LAUNCH_GAME:
          // The id is joined to the key with a colon, so game '7' becomes the key, ':' and '7'.
          // Without a game the key is passed alone.
          return asButton(DynamicActionKey.LAUNCH_GAME, game);
        case PromoActionKey.EVENT_CARD:
          return asButton(DynamicActionKey.EVENT_CARD, eventId);
        case PromoActionKey.REDIRECT_TO_EXTERNAL_PAGE:
          // Sets only the address and leaves the modal parameter as it is, so the news popup stays
          // open behind it.
          return queryParamProxy.setQueryParams({ [QueryParams.PARAM_EXTERNAL_URL]: externalUrl });
        case PromoActionKey.LINK_LOYALTY_CARD:
          return openPopup(Routes.LinkAccount);
        case PromoActionKey.INBOX_MESSAGE:
          return openPopup(Routes.Social);
        // The first two labels only spell out the expected cases. An unknown key such as 'dance'
        // ends here as well.
        case PromoActionKey.NO_ACTION:
        case undefined:
        default:
          return undefined;
      }
    };
  },
};
