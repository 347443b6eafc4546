import { BuildConfig, withScheme } from '#/shared/buildConfig';

const images = `${withScheme(BuildConfig.CDN_ROOT ?? '')}/app/images`;

/** CDN path prefixes of pictures that belong to no package. Append the file name. */
export const CdnImagePaths = {
  /** Relative to the image base URL that the back-end sends at start-up. */
  LOBBY_ADVERTS: '/promotions/',
  COIN_PACKAGE: `${images}/marketing/coinpkg/`,
  SLOT_ICON_WEB: `${images}/games/1x1/`,
  SLOT_ICON_MOBILE: `${images}/games/1x1/`,
  REWARD_CENTER_OFFERS_UI: `${images}/offers/ui/`,
} as const;

/** A new `cacheId` makes devices fetch the icons again. */
export const gameIconAddress = (gameId: string, cacheId?: string | number | null) =>
  `${CdnImagePaths.SLOT_ICON_WEB}${gameId}.png${cacheId ? `?cacheId=${cacheId}` : ''}`;
