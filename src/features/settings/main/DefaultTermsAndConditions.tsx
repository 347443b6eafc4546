/*
 * Picks two addresses from the store and gives each a row that opens it through `openExternalUrl`.
 */
import { openExternalUrl } from '#/platform/links';
import { getText } from '#/services/texts/getText';
import { useAppSelector } from '#/state/store';
import { ListButton } from './rows';

/** The terms and privacy rows. The addresses of the player's property take precedence over the app's. */
export const DefaultTermsAndConditions = () => {
  const { termsAndConditions, privacyPolicy } = useAppSelector(({ app }) => app.assetsUrls);
  // Ids are compared as strings, so 7 matches '7'. Without a match `property` is undefined, and
  // `||` below falls back to the app's address, as it does when the property's own address is
  // empty.
  const property = useAppSelector(({ properties: { data } }) =>
    data.propertySelector.find(({ propertyId }) => String(propertyId) === String(data.userProperty)),
  );
  return (
    <>
      <ListButton
        label={getText('TERMS_AND_CONDITIONS')}
        onPress={() => openExternalUrl(property?.termsAndConditionsURL || termsAndConditions)}
      />
      <ListButton
        label={getText('PRIVACY_POLICY')}
        onPress={() => openExternalUrl(property?.privacyPolicyURL || privacyPolicy)}
      />
    </>
  );
};
