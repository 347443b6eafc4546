import { CdnImagePaths } from '../../../services/assets/cdnImagePaths';
import type { AssetsUrls } from '../../../state/app';
import type { Promotion } from '../../../state/featureRecords';

/** Where a banner's picture lies, once the server has named its picture address. */
export const promoImageAddress = ({ ImagesCdnBaseUrl: base }: AssetsUrls, { image }: Promotion) =>
  base && `${base}${CdnImagePaths.LOBBY_ADVERTS}${image}`;
