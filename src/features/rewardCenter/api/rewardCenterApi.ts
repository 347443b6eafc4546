/*
 * Defines the reward center's server calls and turns each reply into app data. A reply passes two
 * stages: accept decides whether it counts as a success, and transformResponse then converts it.
 * For the calls that go through an adapter, both stages use the same read function, so a reply
 * that cannot be converted already fails in the first. Loading the center can also start the
 * download of its asset package.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { assetsPackageApi } from '#/services/assets/assetsPackageApi';
import { httpBaseQuery } from '#/services/http/httpBaseQuery';
import { isAccepted, isReply } from '#/services/http/requestFailure';
import { getTimeout } from '#/services/http/requestSettings';
import { type ServerResponse, ServerResponseKeys } from '#/services/http/responseKeys';
import { UNSUBSCRIBED } from '#/services/http/UNSUBSCRIBED';
import { validateJson } from '#/services/http/validateJson';
import { Endpoints } from '#/shared/endpoints';
import {
  type InitRewardsReply,
  postOfferDetailAdapter,
  postRewardCenterAdapter,
  postRewardCenterHistoryAdapter,
  postRewardOfferHistoryDetailsAdapter,
} from './adapters';
import type { OfferDetails, OfferHistoryDetails, OfferHistoryItem, PurchaseReply, RewardCenterData } from './types';

type WithBaseUrl = { rewardCenterBaseUrl: string };
type HistoryEntry = { activeHistoryItemId: string };

/**
 * The payload sits under one key of the reply; the read functions and the purchase unwrap it here.
 */
const resultOf = (reply: unknown) => (reply as ServerResponse)[ServerResponseKeys.CALL_RESPONSE];

/** Accepts a reply that is no refusal and that `read` can parse. A throw in `transformResponse` would go unhandled. */
const readable =
  (read: (reply: unknown) => unknown) =>
  (reply: unknown): boolean => {
    // Comes first, so that a refusal is never handed to an adapter that expects real data.
    if (!isAccepted(reply)) return false;
    // Called only to see whether it throws. The value is dropped, and transformResponse parses the
    // reply again.
    read(reply);
    return true;
  };

/**
 * An empty result is valid and becomes null, so callers must expect data without a reward center.
 */
const readRewardCenter = (reply: unknown) => {
  const result = resultOf(reply) as InitRewardsReply | null;
  return result ? postRewardCenterAdapter(result) : null;
};
/**
 * The base URL defaults to an empty text because accept passes only the reply; at that stage just
 * the parsing matters, not the finished picture paths.
 */
const readOffer = (reply: unknown, baseUrl = '') =>
  postOfferDetailAdapter(resultOf(reply) as { offerDetails: OfferDetails }, baseUrl);
const readHistory = (reply: unknown, baseUrl = '') => postRewardCenterHistoryAdapter(resultOf(reply), baseUrl);
const readHistoryDetails = (reply: unknown) =>
  postRewardOfferHistoryDetailsAdapter(resultOf(reply) as OfferHistoryDetails);

/** All are mutations, so that each reply belongs to its caller alone. The server wants two of them as GET. */
export const rewardCenterApi = createApi({
  reducerPath: 'rewardCenterQuery',
  baseQuery: httpBaseQuery,
  endpoints: (build) => ({
    postRewardCenter: build.mutation<RewardCenterData | null, { requestAssetsData: boolean }>({
      query: () => ({
        url: Endpoints.INIT_REWARDS,
        body: { timeout: getTimeout(Endpoints.INIT_REWARDS, 'POST'), cache: { maxAge: 1000 } },
        accept: readable((reply) => validateJson(Endpoints.INIT_REWARDS, resultOf(reply)) && readRewardCenter(reply)),
      }),
      transformResponse: readRewardCenter,
      // Runs beside the request and waits for its outcome. The catch keeps a failed request from
      // becoming an unhandled rejection here as well.
      onQueryStarted: async ({ requestAssetsData }, { dispatch, queryFulfilled }) => {
        // A failure is the caller's to report.
        const assetsPackageId = (await queryFulfilled.catch(() => undefined))?.data?.assetsPackageId;
        // A null reward center has no package id either, so it ends here too.
        if (!requestAssetsData || !assetsPackageId) return;
        void dispatch(assetsPackageApi.endpoints.getAssetsPackage.initiate({ assetsPackageId }, UNSUBSCRIBED));
      },
    }),
    postOfferDetail: build.mutation<{ offerDetails: OfferDetails }, WithBaseUrl & { offerId: string }>({
      query: ({ offerId }) => ({
        url: Endpoints.GET_REWARD_DETAIL + encodeURIComponent(offerId),
        method: 'post',
        accept: readable(readOffer),
      }),
      // The base URL is not sent to the server; it travels in the call's arguments and is used
      // only now.
      transformResponse: (reply, _meta, { rewardCenterBaseUrl }) => readOffer(reply, rewardCenterBaseUrl),
    }),
    postPurchaseOffer: build.mutation<PurchaseReply, { rid: string; propertyId: string | number }>({
      // Checked with isReply alone, not through readable, so no adapter runs on it. The caller
      // must look at the success field of PurchaseReply itself.
      query: (data) => ({ url: Endpoints.PURCHASE_OFFER, method: 'post', body: { data }, accept: isReply }),
      transformResponse: (reply) => resultOf(reply) as PurchaseReply,
    }),
    postRewardCenterHistory: build.mutation<OfferHistoryItem[], WithBaseUrl>({
      // No method is given here, nor for the initial load: these are the two requests that go out
      // as GET.
      query: () => ({ url: Endpoints.GET_OFFER_HISTORY, accept: readable(readHistory) }),
      transformResponse: (reply, _meta, { rewardCenterBaseUrl }) => readHistory(reply, rewardCenterBaseUrl),
    }),
    postRewardOfferHistoryDetails: build.mutation<OfferHistoryDetails, HistoryEntry>({
      query: ({ activeHistoryItemId }) => ({
        url: Endpoints.GET_PLAYER_OFFER_DETAILS + encodeURIComponent(activeHistoryItemId),
        method: 'post',
        accept: readable(readHistoryDetails),
      }),
      transformResponse: readHistoryDetails,
    }),
    postRewardOfferHistorySendEmail: build.mutation<ServerResponse, HistoryEntry>({
      // The history entry's id travels in the body as rpid, not in the address. Without a
      // transformResponse the caller gets the whole reply, not just its result.
      query: ({ activeHistoryItemId }) => ({
        url: Endpoints.SEND_OFFER_EMAIL,
        method: 'post',
        body: { data: { rpid: activeHistoryItemId } },
        accept: isReply,
      }),
    }),
  }),
});

/**
 * The purchase has no hook in this list; a caller has to reach that endpoint through
 * rewardCenterApi.
 */
export const {
  usePostRewardCenterMutation,
  usePostOfferDetailMutation,
  usePostRewardCenterHistoryMutation,
  usePostRewardOfferHistoryDetailsMutation,
  usePostRewardOfferHistorySendEmailMutation,
} = rewardCenterApi;
