import type { FastifyInstance } from 'fastify';
import { Endpoints } from '../../src/shared/endpoints';

/** What the app asks before anybody has signed in. */
export const startRoutes = (server: FastifyInstance) => {
  server.get(Endpoints.TEXTS, () => ({}));
  server.get(Endpoints.VERSION_CONTROL, () => ({ android: { versions: [] }, ios: { versions: [] } }));
  server.get(Endpoints.GET_URLS, (request) => {
    const address = `${request.protocol}://${request.host}`;
    const images = `${address}/cdn/app/images`;
    return {
      ImagesCdnBaseUrl: images,
      promotionImagesUrl: `${images}/promotions`,
      RewardsImageBaseURL: `${images}/offers/`,
      termsAndConditions: `${address}/legal/terms`,
      privacyPolicy: `${address}/legal/privacy`,
    };
  });
};
