import { Endpoints } from '#/shared/endpoints';
import type { Router } from '../router';
import { editionTexts } from '../editionTexts';
import { imagesAt } from '../pictures';

/** The endpoints that the app calls before sign-in. */
export const startRoutes = ({ anyone, backend }: Router) => {
  anyone.get(Endpoints.TEXTS, () => ({ ...editionTexts(), ...backend.settings.texts }));
  anyone.get(Endpoints.VERSION_CONTROL, () => backend.settings.versions);
  anyone.get(Endpoints.GET_FB_APP_ID, () => ({ 0: backend.settings.facebookAppId }));
  // An affiliate's landing page is the app itself, with the affiliate's id in the address.
  anyone.get(`${Endpoints.TRACKING_URL}:id`, ({ params: { id = '' }, address }) => ({
    success: true,
    url: `${address}/?aff_id=${encodeURIComponent(id)}`,
  }));
  anyone.get(Endpoints.GET_URLS, ({ address }) => ({
    ImagesCdnBaseUrl: imagesAt(address),
    promotionImagesUrl: `${imagesAt(address)}/promotions`,
    RewardsImageBaseURL: `${imagesAt(address)}/offers/`,
    termsAndConditions: `${address}/legal/terms`,
    privacyPolicy: `${address}/legal/privacy`,
  }));
};
