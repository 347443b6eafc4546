/*
 * Holds the option lists for an identity check and derives the driver licence choices from the
 * Australian states. A state added there thus reaches both the licence dropdown and the payload
 * table.
 */
import { namesAsOptions, optionsOf } from './selectOptions';

export const AUSTRALIAN_STATES = optionsOf({
  NSW: 'New South Wales',
  QLD: 'Queensland',
  VIC: 'Victoria',
  ACT: 'Australian Capital Territory',
  NT: 'Northern Territory',
  SA: 'South Australia',
  TAS: 'Tasmania',
  WA: 'Western Australia',
});

/**
 * Codes may coincide with Australian ones: "TAS" is Tasman here and Tasmania above.
 */
export const NEW_ZEALAND_REGIONS = optionsOf({
  AUK: 'Auckland',
  BOP: 'Bay of Plenty',
  CAN: 'Canterbury',
  GIS: 'Gisborne',
  HKB: "Hawke's Bay",
  MBH: 'Marlborough',
  MWT: 'Manawatu-Wanganui',
  NSN: 'Nelson',
  NTL: 'Northland',
  OTA: 'Otago',
  STL: 'Southland',
  TAS: 'Tasman',
  TKI: 'Taranaki',
  WKO: 'Waikato',
  WGN: 'Wellington',
  WTC: 'West Coast',
  CIT: 'Chatham Islands Territory',
});

export const STREET_TYPES = namesAsOptions([
  'Alley',
  'Arcade',
  'Avenue',
  'Boulevard',
  'Bypass',
  'Circuit',
  'Close',
  'Corner',
  'Court',
  'Crescent',
  'Cul-de-sac',
  'Drive',
  'Esplanade',
  'Green',
  'Grove',
  'Highway',
  'Junction',
  'Lane',
  'Link',
  'Mews',
  'Parade',
  'Place',
  'Ridge',
  'Road',
  'Square',
  'Street',
  'Terrace',
]);

export const KycDocumentTypes = { DRIVER_LICENCE: 'dl', PASSPORT: 'pp' } as const;

export const DOCUMENT_TYPES = optionsOf({
  [KycDocumentTypes.DRIVER_LICENCE]: 'Driver License',
  [KycDocumentTypes.PASSPORT]: 'Passport',
});

/**
 * Shows the short code instead of the name: NSW becomes the label "NSW" with the value "dl_nsw".
 */
export const DRIVER_LICENSE_STATE = AUSTRALIAN_STATES.map(({ value }) => ({
  label: value,
  value: `dl_${value.toLowerCase()}`,
}));

/**
 * Leads from the chosen value back to the data: "dl_nsw" gives type "dl", country "AU" and value
 * "NSW". The label supplies that last value, so rewording labels would change the payload.
 */
export const DRIVER_LICENSE_STATE_PAYLOAD = Object.fromEntries(
  DRIVER_LICENSE_STATE.map(({ label, value }) => [
    value,
    { type: KycDocumentTypes.DRIVER_LICENCE, country: 'AU', value: label },
  ]),
);
