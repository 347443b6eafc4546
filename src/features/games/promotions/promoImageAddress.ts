import { CdnImagePaths } from '#/services/assets/cdnImagePaths';
import type { AssetsUrls } from '#/state/app';
import type { Promotion } from '#/state/featureRecords';

/** The URL of a banner's picture, once the server has sent its CDN base URL. */
export const promoImageAddress = ({ ImagesCdnBaseUrl: base }: AssetsUrls, { image }: Promotion) =>
  base && `${base}${CdnImagePaths.LOBBY_ADVERTS}${image}`;
