import { Endpoints } from '#/shared/endpoints';
import type { Router } from '../router';
import { builtInPropertyTexts } from '../editionTexts';
import { IMAGES_PATH } from '../pictures';

const TEXTS_FILE = 'property-texts.json';

/** A property's links may be given as paths on this server. */
const withFullAddresses = (house: object, address: string) =>
  Object.fromEntries(
    Object.entries(house).map(([name, value]) => [
      name,
      typeof value === 'string' && value.startsWith('/') ? address + value : value,
    ]),
  );

/** The casino's properties, their loyalty card, and the file with their texts. */
export const propertyRoutes = ({ anyone, signedIn, backend }: Router) => {
  signedIn.get(Endpoints.PROPERTIES, ({ player, address }) => {
    const { property, terms } = backend.settings;
    return {
      ...property,
      properties: property.properties.map((house) => withFullAddresses(house, address)),
      playerPropertyId: String(player.card.propertyId),
      texts: TEXTS_FILE,
      isTermsUpdated: player.acceptedTerms < terms.version,
    };
  });
  // The app does not merge this file with its built-in texts, so the file must be complete.
  anyone.get(`${IMAGES_PATH}/${TEXTS_FILE}`, () => ({ ...builtInPropertyTexts(), ...backend.settings.propertyTexts }));
};
