import { BuildConfig, withScheme } from '../../shared/buildConfig';

const images = `${withScheme(BuildConfig.CDN_ROOT ?? '')}/app/images`;

/** Where pictures lie that belong to no package. A file's name follows directly. */
export const CdnImagePaths = {
  /** Below the picture address that the back-end names at start. */
  LOBBY_ADVERTS: '/promotions/',
  COIN_PACKAGE: `${images}/marketing/coinpkg/`,
  SLOT_ICON_WEB: `${images}/games/1x1/`,
  SLOT_ICON_MOBILE: `${images}/games/1x1/`,
  REWARD_CENTER_OFFERS_UI: `${images}/offers/ui/`,
} as const;

/** A new `cacheId` makes devices fetch the icons again. */
export const gameIconAddress = (gameId: string, cacheId?: string | number | null) =>
  `${CdnImagePaths.SLOT_ICON_WEB}${gameId}.png${cacheId ? `?cacheId=${cacheId}` : ''}`;
