/*
 * Fetches the shop's package list and billing profiles, turns the server's replies into the shapes
 * the shop draws, and claims free items. The two fetches run through `resultOrNothing`, so a
 * failure there becomes a report and undefined, and callers need no catch. The free claim goes to
 * `callServer` directly and rejects, because its caller has to tell a refusal from a success.
 */
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { reportFailure } from '#/services/analytics/reportFailure';
import { asPathSegment } from '#/services/http/asPathSegment';
import { callServer, type IfPaid } from '#/services/http/callServer';
import { apiGet, apiPost } from '#/services/http/requestHelper';
import { CurrencyPackageNewsListItemKeys, CurrencyPackagesResponseKeys } from '#/services/http/shopResponseKeys';
import { transformObjectArrayResponse, transformObjectResponseKeys } from '#/services/http/transformResponse';
import { Endpoints } from '#/shared/endpoints';
import { setPurchaseProfile } from '#/state/purchases';
import { store } from '#/state/store';
import { type Boosts, toCoinPackage, toVipPass, type VipRoomAccessItem } from './toShopProducts';

/**
 * The boosts belong to the group, not to a single item, so the whole group is handed to
 * `toCoinPackage` along with each item.
 */
type CoinsGroup = Boosts & {
  items: unknown;
  /** "yes" or "no"; anything else when the request had no promo code. */
  promo_applied?: string;
  /** The text of the promo dialog. */
  message?: string;
  sale?: unknown;
  sale_background_image?: string;
  /** Seconds until the sale ends. */
  time_left?: number | string;
};

/** Throws if the reply lacks one of its groups. */
const toCurrencyPackages = (result: object) => {
  // The keys are renamed before anything is read. The cast checks nothing at run time: a missing
  // group makes the property reads below throw, and `getCurrencyPackages` turns that into its
  // reported failure.
  const named = transformObjectResponseKeys(result, CurrencyPackagesResponseKeys);
  const { coins, vip_room_access: vip } = named.PACKAGE_LIST as {
    coins: CoinsGroup;
    vip_room_access: { items: unknown };
  };
  const coinItems = transformObjectArrayResponse(coins.items).map((item) => toCoinPackage(item, coins));
  // An empty list is not a failure here: it is reported, and the caller still gets a result with
  // no coin items.
  if (coinItems.length === 0) {
    const description = 'No currency packages returned from server';
    MetricsFacade.sendEvent(EVENT_TYPES.ERROR_CREATED, { description, code: 'C01' });
  }
  return {
    NEWS_LIST: transformObjectArrayResponse(named.NEWS_LIST).map((item) =>
      transformObjectResponseKeys(item, CurrencyPackageNewsListItemKeys),
    ),
    PACKAGE_LIST: {
      coins: { ...coins, items: coinItems },
      vip_room_access: { items: transformObjectArrayResponse<VipRoomAccessItem>(vip.items).map(toVipPass) },
    },
    NEXT_BOOST_INFO: named.NEXT_BOOST_INFO,
    PAYMENT_PROVIDER: named.PAYMENT_PROVIDER as string | null,
  };
};

/** Runs a request. A failure is reported with this code and these details, and resolves to undefined. */
export const resultOrNothing = <Result>(
  code: number,
  request: () => Promise<Result | false | null | undefined>,
  details?: Record<string, unknown>,
) => callServer((failure) => reportFailure(code, failure, details), request).catch(() => undefined);

export const getCurrencyPackages = (promoCode = '') =>
  resultOrNothing(FrontendErrorCodes.GET_CURRENCY_PACKAGES_ERROR, async () => {
    // The code may come from a promo link. A code such as `../deleteAccount` has to stay one path
    // segment, or the request would go to another endpoint.
    const endpoint = Endpoints.GET_CURRENCY_PACKAGES + asPathSegment(promoCode);
    const result = await apiGet<object>({ endpoint }, true);
    // Reshaping happens inside the request, so a malformed reply is reported with the same code as
    // a failed one. An empty result is passed on as it is.
    return result && toCurrencyPackages(result);
  });

export const getBillingProfiles = () =>
  resultOrNothing(FrontendErrorCodes.GET_BILLING_PROFILES_ERROR, () =>
    apiGet<{ billingProfiles?: unknown }>({ endpoint: Endpoints.GET_BILLING_PROFILES }, true),
  );

export const checkBillingProfile = async () => {
  // After a failure this is undefined and the stored profile stays as it was. An empty array is
  // truthy and is still dispatched.
  const profiles = (await getBillingProfiles())?.billingProfiles;
  if (profiles) store.dispatch(setPurchaseProfile(transformObjectArrayResponse(profiles)));
};

/** Rejects if the pass is not given. */
export const claimFreeConsumable = async (itemId: string | number, itemType: string, ifPaid?: IfPaid<unknown>) => {
  const request = { endpoint: Endpoints.CLAIM_FREE_CONSUMABLE, body: { item_id: itemId, item_type: itemType } };
  await callServer(
    (failure) => reportFailure(FrontendErrorCodes.CLAIM_FREE_CONSUMABLE_ERROR, failure, { body: { itemId, itemType } }),
    () => apiPost<unknown>(request, true),
    { ifPaid },
  );
  // Reached after `callServer` has resolved; its rejection passes straight to the caller.
  return { success: true };
};
