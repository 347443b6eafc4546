/*
 * Two queries fetch one package or several, and both treat a reply the same way. It is first
 * checked for its form, then saved in the store, and its pictures are prefetched from what the
 * store's selectors return. The query cache lets go of a reply five seconds after its last
 * subscriber has gone, but the copy saved in the store is separate from it. A failed request or a
 * rejected reply skips saving and prefetching and is only reported.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { handleQueryLoggerEvents } from '#/services/analytics/errorReporters';
import { httpBaseQuery } from '#/services/http/httpBaseQuery';
import { getTimeout } from '#/services/http/requestSettings';
import { validateJson } from '#/services/http/validateJson';
import { Endpoints } from '#/shared/endpoints';
import { type AssetsPackage, AssetsPackageSlice, selectAssets, selectAssetsOfPackage } from '#/state/assetsPackage';
import { store } from '#/state/store';
import { imagePreload } from './imagePreload';

type PackageReply = { assetsPackage: AssetsPackage };
type PackagesReply = { assetsPackagesMap: Record<string, AssetsPackage> };

const { assetsPackageRequestDataSuccess, assetsPackageRequestListDataSuccess } = AssetsPackageSlice.actions;

/**
 * Builds the check of a reply's form. Besides passing the validation, the reply must have a truthy
 * value under the given name, as onQueryStarted reads that member without a check of its own. The
 * optional chaining makes a null reply fail instead of throw.
 */
const accept = (member: string) => (reply: unknown) =>
  validateJson(Endpoints.ASSETS, reply) && Boolean((reply as Record<string, unknown> | null)?.[member]);

/** Fetches the features' picture packages and saves them in the store, where screens look pictures up by key. */
export const assetsPackageApi = createApi({
  reducerPath: 'assetsPackageQuery',
  baseQuery: httpBaseQuery,
  tagTypes: ['AssetsPackage'],
  keepUnusedDataFor: 5,
  endpoints: (build) => ({
    getAssetsPackage: build.query<PackageReply, { assetsPackageId: string }>({
      query: ({ assetsPackageId }) => ({
        url: `${Endpoints.ASSETS}/${assetsPackageId}`,
        body: { timeout: getTimeout(Endpoints.ASSETS, 'GET') },
        accept: accept('assetsPackage'),
      }),
      providesTags: ['AssetsPackage'],
      onQueryStarted: async (_argument, { dispatch, queryFulfilled }) => {
        try {
          // Rejects when the request fails, which leads straight to the catch below.
          const { assetsPackage } = (await queryFulfilled).data;
          // Must come before the preload, because selectAssets reads the package that this saves.
          dispatch(assetsPackageRequestDataSuccess(assetsPackage));
          imagePreload(selectAssets(store.getState(), assetsPackage.assetsPackageCategory), assetsPackage);
        } catch (failure) {
          handleQueryLoggerEvents(failure);
        }
      },
    }),
    /** Several packages at once, their ids joined by commas. */
    getAssetsPackageList: build.query<PackagesReply, { assetsPackageIds: string }>({
      query: ({ assetsPackageIds }) => ({
        url: `${Endpoints.ASSETS}/packages?packageIds=${assetsPackageIds}`,
        accept: accept('assetsPackagesMap'),
      }),
      providesTags: ['AssetsPackage'],
      onQueryStarted: async (_argument, { dispatch, queryFulfilled }) => {
        try {
          const { assetsPackagesMap } = (await queryFulfilled).data;
          dispatch(assetsPackageRequestListDataSuccess(assetsPackagesMap));
          // Pictures are selected by package id, not by category alone, since packages of one list
          // can share a category and would otherwise be mixed up.
          for (const [id, assetsPackage] of Object.entries(assetsPackagesMap)) {
            const category = assetsPackage.assetsPackageCategory;
            imagePreload(selectAssetsOfPackage(store.getState(), category, id), assetsPackage);
          }
        } catch (failure) {
          handleQueryLoggerEvents(failure);
        }
      },
    }),
  }),
});
