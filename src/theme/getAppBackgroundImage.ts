import lobby from '@edition/images/Lobby_Assets/Background.jpg';
import vipRoom from '@edition/images/VIP_Assets/VIP_Background.jpg';
import { AppBackgroundKeys } from '#/state/app';

/** The app's background: a promotion's picture once its URL is known, else the room's. */
export const getAppBackgroundImage = (key: string, promotionImage?: string | null, promotionImagesUrl?: string) => {
  if (promotionImage && promotionImagesUrl) return { uri: `${promotionImagesUrl}/${promotionImage}` };
  return key === AppBackgroundKeys.VIP_GAMES ? vipRoom : lobby;
};
