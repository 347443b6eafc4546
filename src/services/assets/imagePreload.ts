/*
 * Compares a package's revisions with those recorded at the last prefetch, loads the pictures that
 * differ and records the new revisions. The record in the store covers one package at a time, so
 * switching between two packages prefetches all pictures of each again.
 */
import { imageCache } from '#/platform/imageCache';
import { type AssetKey, ASSETS_KEYS } from '#/shared/assetsKeys';
import { type AssetsMap, type AssetsPackage, AssetsPackageSlice } from '#/state/assetsPackage';
import { store } from '#/state/store';

const { setAssetsLoaded, setStockControl } = AssetsPackageSlice.actions;

/** Prefetches a package's pictures. For the package prefetched last, only those whose revision has changed. */
export const imagePreload = (
  assetsMap: AssetsMap,
  { items, assetsPackageId }: Pick<AssetsPackage, 'items' | 'assetsPackageId'>,
) => {
  // A package without known pictures leaves the record of the last one in place.
  if (Object.keys(assetsMap).length === 0) return;
  // Taken before the dispatches below, which overwrite the revisions compared here.
  const last = store.getState().assetsPackage;
  const isNew = (key: string) => {
    const path = ASSETS_KEYS[key as AssetKey];
    return last.assetsPackageId !== assetsPackageId || last.lastRevisionNumber[path] !== items[path];
  };
  const addresses = Object.entries(assetsMap).flatMap(([key, { uri }]) => (isNew(key) ? [uri] : []));
  if (addresses.length > 0) imageCache.prefetch(addresses).catch(() => {});
  store.dispatch(setAssetsLoaded(true));
  store.dispatch(setStockControl({ assetsPackageId, lastRevisionNumber: items }));
};
