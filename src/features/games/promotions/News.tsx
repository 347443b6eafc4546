/*
 * Shows the news item from the store as one large button, and reports both ways of leaving it. A
 * press sends its event and then runs the item's action, while a dismissal sends another event and
 * clears the modal parameter. Both paths read the same store entry: the component through a
 * selector, the static handler directly.
 */
import { Pressable, StyleSheet } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture } from '#/components/image/Picture';
import { useNotification } from '#/components/notices/useNotification';
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import type { ModalComponent, ModalProps } from '#/services/navigation/modalComponent';
import { openShop } from '#/services/navigation/openShop';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { QueryParams } from '#/shared/queryParams';
import { store, useAppSelector } from '#/state/store';
import { promoImageAddress } from './promoImageAddress';
import { PromoActionKey, PromotionAction } from './promotionAction';
import { promotionName } from './promotionName';
import { sendWelcomeNewsEvent } from './sendWelcomeNewsEvent';

const NewsPicture = ({ navigation }: ModalProps) => {
  const news = useAppSelector(({ promotions }) => promotions.welcomeNews);
  // Depends on two parts of the state, so the picture appears once the CDN base URL arrives, even
  // if the news was there first.
  const address = useAppSelector(({ app }) => promoImageAddress(app.assetsUrls, news));
  const notices = useNotification();
  const { action, game, externalUrl, eventId } = news;

  const onPress = () => {
    sendWelcomeNewsEvent('PRESS_WELCOME_NEWS', news);
    // Handled here although `PromotionAction` knows this key too, because only this call tells the
    // shop that the player came from the news.
    if (action === PromoActionKey.GO_TO_COIN_STORE) void openShop({ trigger: 'welcomeNews' });
    else PromotionAction.getActionCallback(navigation, { type: action, game, externalUrl, eventId }, notices)();
  };
  return (
    <Pressable
      role="button"
      aria-label={promotionName(news)}
      style={dimWhenPressed([styles.screen, getDeviceWidthHeight()])}
      disabled={action === PromoActionKey.NO_ACTION}
      onPress={onPress}
    >
      <Picture source={address} resizeMode="contain" style={styles.picture} />
    </Pressable>
  );
};

/** The popup for one welcome news item: a picture that can be pressed. */
export const News: ModalComponent = Object.assign(NewsPicture, {
  hideDefaultBackground: true,
  disableDefaultPadding: true,
  // Runs outside React's rendering, where hooks cannot be used, so it takes the news from the
  // store at the moment of closing.
  DismissHandler: () => {
    sendWelcomeNewsEvent('DISMISS_WELCOME_NEWS', store.getState().promotions.welcomeNews);
    queryParamProxy.setQueryParams({ [QueryParams.PARAM_MODAL]: undefined });
  },
});

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
});
