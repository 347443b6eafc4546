/*
 * Handles a press on a banner: it plays the click sound, reports the press and then runs the
 * promotion's action or shows a notice.
 */
import { useNotification } from '#/components/notices/useNotification';
import { PromoActionKey, PromotionAction } from '#/features/games/promotions/promotionAction';
import { SoundManager } from '#/services/audio/soundManager';
import { NavigationService } from '#/services/navigation/navigationService';
import { getText } from '#/services/texts/getText';
import { BOOLEANS } from '#/shared/constants';
import type { Promotion } from '#/state/featureRecords';
import { store } from '#/state/store';
import { promoSlidePressEventHandler } from './promoSliderEvents';

/** Returns the press handler of the slider's banners. A player with a linked card is not asked to link one. */
export const useBannerPress = () => {
  const notices = useNotification();
  return (banner: Promotion, slideNumber: number, bannerNumber: number) => {
    SoundManager.onClick();
    // Reported before the action is chosen, so a press that ends in the notice is counted too.
    promoSlidePressEventHandler(slideNumber, bannerNumber, banner);
    const { action: type, game, externalUrl, eventId } = banner;
    // Read from the store at the time of the press, so a card linked since the last render counts
    // and the panel need not render again for it.
    const isLinked = store.getState().playerInfo.isAccountLinked === BOOLEANS.YES;
    if (type === PromoActionKey.LINK_LOYALTY_CARD && isLinked)
      notices.addNotification({
        title: getText('ACCOUNT_ALREADY_LINKED_TITLE'),
        message: getText('ACCOUNT_ALREADY_LINKED'),
      });
    else PromotionAction.getActionCallback(NavigationService, { type, game, externalUrl, eventId }, notices)();
  };
};
