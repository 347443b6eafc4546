import lobby from '@edition/images/Lobby_Assets/Background.jpg';
import vipRoom from '@edition/images/VIP_Assets/VIP_Background.jpg';
import { AppBackgroundKeys } from '../state/app';

/** What lies behind every screen: a promotion's own picture once its address is known, else that of the room. */
export const getAppBackgroundImage = (key: string, promotionImage?: string | null, promotionImagesUrl?: string) => {
  if (promotionImage && promotionImagesUrl) return { uri: `${promotionImagesUrl}/${promotionImage}` };
  return key === AppBackgroundKeys.VIP_GAMES ? vipRoom : lobby;
};
