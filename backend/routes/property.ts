import { Endpoints } from '../../src/shared/endpoints';
import type { Doors } from '../doors';
import { IMAGES_PATH } from '../pictures';

const TEXTS_FILE = 'property-texts.json';

/** The casino's houses, their loyalty card, and the file with their wording. */
export const propertyRoutes = ({ anyone, signedIn, backend }: Doors) => {
  signedIn.get(Endpoints.PROPERTIES, ({ player }) => {
    const { property, propertyTexts, terms } = backend.settings;
    return {
      ...property,
      playerPropertyId: String(player.card.propertyId),
      texts: Object.keys(propertyTexts).length ? TEXTS_FILE : '',
      isTermsUpdated: player.acceptedTerms < terms.version,
    };
  });
  anyone.get(`${IMAGES_PATH}/${TEXTS_FILE}`, () => backend.settings.propertyTexts);
};
