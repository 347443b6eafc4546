/*
 * Loads the properties in two steps: the endpoint's reply is brought into the form of the slice,
 * then the text file it names is fetched from the image CDN. Both reach the store in one success
 * action, so slow texts hold back the properties as well. `loadCollection` sets the loading flag
 * and handles failures.
 */
import { apiGet } from '#/services/http/requestHelper';
import { validateJson } from '#/services/http/validateJson';
import { Endpoints } from '#/shared/endpoints';
import { PropertiesSlice, type PropertyData, type PropertyRecord, type SignupFormSetting } from '#/state/collections';
import { store } from '#/state/store';
import { fetchPropertyTexts } from './fetchPropertyTexts';
import { expectReply, loadCollection } from './loadCollection';

const {
  propertiesIsFetching: isFetching,
  propertiesRequestError: failed,
  propertiesRequestDataSuccess: succeeded,
} = PropertiesSlice.actions;

type PropertyReply = {
  cardIcon?: string;
  cardLinkingPopup?: { image: string };
  dailyWheelIcon?: string;
  /**
   * Not optional: the list is mapped without a check, so a reply that lacks it fails the whole
   * load.
   */
  highLimitPopup: { icon: string }[];
  /**
   * Arrives as text and is stored as a number, `'12'` as 12. If it is missing or empty, the stored
   * number stays.
   */
  playerPropertyId?: string;
  properties?: PropertyRecord[];
  /** File name of the casino's texts. */
  texts?: string;

  enableOrderCard?: boolean;
  showLinkLoyaltyCardSetting?: boolean;
  isTermsUpdated?: boolean;
  defaultSignupFormSettings?: SignupFormSetting[];
  playerPropertyLoyaltyCardType?: string;
};

/** Fields missing from the reply keep their stored values, except the last five, which are cleared. */
const parseInitPropertyResponse = (reply: PropertyReply, imagesUrl = ''): Partial<PropertyData> => ({
  enterRequirements: reply.highLimitPopup.map(({ icon }) => ({ icon: `${imagesUrl}/${icon}` })),
  ...(reply.properties && { propertySelector: reply.properties }),
  ...(reply.cardLinkingPopup && { cardLinkPopupImage: reply.cardLinkingPopup.image }),
  ...(reply.playerPropertyId && { userProperty: Number(reply.playerPropertyId) }),
  ...(reply.dailyWheelIcon && { dailyWheelCard: reply.dailyWheelIcon }),
  ...(reply.cardIcon && { linkCards: reply.cardIcon }),
  enableOrderCard: reply.enableOrderCard,
  showLinkLoyaltyCardSetting: reply.showLinkLoyaltyCardSetting,
  isTermsUpdated: reply.isTermsUpdated,
  defaultSignupFormSettings: reply.defaultSignupFormSettings,
  playerPropertyLoyaltyCardType: reply.playerPropertyLoyaltyCardType,
});

/** Loads the operator's properties (casinos) with their cards, form settings and texts. */
export const loadProperties = loadCollection({ isFetching, failed }, async () => {
  const endpoint = Endpoints.PROPERTIES;
  const request = { endpoint, shouldSkipIsConnectedCheck: true, headers: { forceJsonObject: 'no' } };
  const reply = expectReply(await apiGet<PropertyReply>(request, true));
  validateJson(endpoint, reply);
  const { ImagesCdnBaseUrl: imagesUrl } = store.getState().app.assetsUrls;
  const properties = parseInitPropertyResponse(reply, imagesUrl);
  // Skipped without an image address or a file name. Failed texts give undefined here and do not
  // fail the load.
  const textsFile = imagesUrl && reply.texts && (await fetchPropertyTexts(`${imagesUrl}/${reply.texts}`));
  // Without new texts the field is left out altogether, instead of being sent as undefined.
  return succeeded({ ...properties, ...(textsFile && { textsFile }) });
});
