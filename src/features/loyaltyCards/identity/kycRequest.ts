/*
 * Builds the body of the identity request from the entries of the form in the store. The result
 * joins the person, one of two address shapes and, once a document type has been entered, the
 * fields of that document. A searched address is taken from the payload that the player picked, a
 * typed one from the single text fields. Nothing here writes to the store or checks whether a
 * field is filled in, so an empty field travels as an empty text.
 */
import { FormFieldIds as Ids } from '#/components/forms/FormFieldIds';
import { DRIVER_LICENSE_STATE_PAYLOAD, KycDocumentTypes } from '#/features/loyaltyCards/tables/identityOptions';
import type { AddressLookupPayload } from '#/services/addresses/addressLookup';
import type { FormInfoEntry } from '#/state/interface';
import { hasStateList, STATE_INPUT } from './identityLayout';

/**
 * Partial, because a field that was never touched has no entry; readers have to expect undefined.
 */
export type Entries = Partial<Record<string, FormInfoEntry>>;

/** A field without a value is "". */
export const textsOf = (entries: Entries) => (id: string) => {
  // Values that are not texts, such as the picked address object or null, also read as empty here,
  // so callers can trim or compare the result without a check.
  const value = entries[id]?.value;
  return typeof value === 'string' ? value : '';
};

export const personOf = (entries: Entries) => {
  const text = textsOf(entries);
  return { firstname: text(Ids.FIRSTNAME), lastname: text(Ids.LASTNAME), dob: text(Ids.DATE_OF_BIRTH) };
};

/**
 * Undefined as long as nothing has been picked. The flow's send step relies on this to switch to
 * typing instead of asking for a check without an address.
 */
export const pickedAddress = (entries: Entries) =>
  (entries[Ids.ADDRESS]?.value as AddressLookupPayload | undefined)?.components;

/** The address service numbers its keys (`street1`); the server expects them without the "1". */
const searchedAddress = (entries: Entries) =>
  Object.fromEntries(
    (pickedAddress(entries) ?? [])
      .flatMap((part) => Object.entries(part))
      .map(([name, value]) => [name.replace(/1$/, ''), value]),
  );

const typedAddress = (entries: Entries) => {
  const text = textsOf(entries);
  const country = text(Ids.COUNTRY);
  // Countries with a state list keep the choice under STATE, others keep free text under
  // STATE_INPUT. The one value goes out twice, as province and as provinceCode.
  const province = text(hasStateList(country) ? Ids.STATE : STATE_INPUT);
  return {
    streetNumber: text(Ids.STREET_NUMBER),
    street: text(Ids.STREET_NAME),
    locality: text(Ids.CITY),
    province,
    provinceCode: province,
    postalCode: text(Ids.POSTAL_CODE),
    country,
    countryISO: country,
    subBuilding: text(Ids.UNIT_NUMBER),
    streetType: text(Ids.STREET_TYPE),
    manual: true,
  };
};

/**
 * Anything but a passport is sent as a driver licence. A licence state that the payload table does
 * not know becomes an empty text.
 */
const documentOf = (entries: Entries) => {
  const text = textsOf(entries);
  const common = { middlename: text(Ids.MIDDLENAME), doctype: text(Ids.DOCUMENT_TYPE) };
  return common.doctype === KycDocumentTypes.PASSPORT
    ? { ...common, issuecountry: text(Ids.PASSPORT_COUNTRY), docnum: text(Ids.DOCUMENT_NUMBER) }
    : {
        ...common,
        licence_number: text(Ids.DRIVER_LICENCE_NUMBER),
        licence_card_number: text(Ids.DRIVER_LICENCE_CARD_NUMBER),
        issuestate: DRIVER_LICENSE_STATE_PAYLOAD[text(Ids.DRIVER_LICENCE_STATE)]?.value ?? '',
      };
};

/**
 * The document is spread last, so a passport's issuecountry replaces the address country set at
 * the top: with AU as country and NZ as passport country, NZ is sent. A licence has no such field
 * and leaves AU in place. Without a document type the last spread adds nothing.
 */
export const toKycRequest = (entries: Entries, isSearching: boolean) => ({
  issuecountry: textsOf(entries)(Ids.COUNTRY),
  ...personOf(entries),
  addresscomponents: isSearching ? searchedAddress(entries) : typedAddress(entries),
  ...(entries[Ids.DOCUMENT_TYPE] && documentOf(entries)),
});
