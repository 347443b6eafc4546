import { editionFiles } from '../../config/edition';
import { Endpoints } from '../../src/shared/endpoints';
import type { Doors } from '../doors';
import { IMAGES_PATH } from '../pictures';

const TEXTS_FILE = 'property-texts.json';

/** The edition's own wording. The app takes a file in place of all that it has built in, so the file holds everything. */
const builtInTexts = () => (require(editionFiles('propertyTexts')[0]!) as { default: object }).default;

/** A house's pages may be given as paths of this server. */
const withFullAddresses = (house: object, address: string) =>
  Object.fromEntries(
    Object.entries(house).map(([name, value]) => [
      name,
      typeof value === 'string' && value.startsWith('/') ? address + value : value,
    ]),
  );

/** The casino's houses, their loyalty card, and the file with their wording. */
export const propertyRoutes = ({ anyone, signedIn, backend }: Doors) => {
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
  anyone.get(`${IMAGES_PATH}/${TEXTS_FILE}`, () => ({ ...builtInTexts(), ...backend.settings.propertyTexts }));
};
