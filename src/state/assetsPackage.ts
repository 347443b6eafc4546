import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type AssetKey, ASSETS_KEYS } from '#/shared/assetsKeys';

type Revision = string | number;

/** Pictures that a feature loads together: their paths relative to `baseUrl`, each with a revision number. */
export type AssetsPackage = {
  assetsPackageId: string;
  assetsPackageCategory: string;
  baseUrl: string;
  items: Record<string, Revision>;
};

/** Image sources by key. A package need not have every picture. */
export type AssetsMap = { [Key in AssetKey]?: { uri: string } };

type AssetsPackageState = {
  data: AssetsPackage | [];
  errorMsg: string;
  /** The package whose pictures were preloaded last, and the revisions they had. */
  assetsPackageId: string | null;
  lastRevisionNumber: Record<string, Revision>;
  assetsLoaded: boolean;
  /** By category; where a category has several packages, by category and package. */
  assets: Record<string, AssetsMap | Record<string, AssetsMap>>;
};

const initialState: AssetsPackageState = {
  data: [],
  errorMsg: '',
  assetsPackageId: null,
  lastRevisionNumber: {},
  assetsLoaded: false,
  assets: {},
};

const keysByPath = new Map(Object.entries(ASSETS_KEYS).map(([key, path]) => [path, key]));

/** Builds the image sources of those pictures in a package that the app has a key for. */
const sourcesOf = ({ baseUrl, items }: AssetsPackage): AssetsMap =>
  Object.fromEntries(
    Object.entries(items).flatMap(([path, revision]) => {
      const key = keysByPath.get(path);
      return key ? [[key, { uri: `${baseUrl}${path}?revision=${revision}` }]] : [];
    }),
  );

type WithAssets = { assetsPackage: AssetsPackageState };
const NONE: AssetsMap = {};

/** A feature's pictures; empty until they have loaded. */
export const selectAssets = ({ assetsPackage }: WithAssets, category: string) =>
  (assetsPackage.assets[category] ?? NONE) as AssetsMap;

/** Like `selectAssets`, for a category in which each entry has its own package. */
export const selectAssetsOfPackage = ({ assetsPackage }: WithAssets, category: string, packageId: string) =>
  (assetsPackage.assets[category] as Record<string, AssetsMap> | undefined)?.[packageId] ?? NONE;

export const AssetsPackageSlice = createSlice({
  name: 'ASSETS_PACKAGE',
  initialState,
  reducers: {
    assetsPackageRequestDataSuccess(state, { payload }: PayloadAction<AssetsPackage>) {
      state.data = payload;
      const sources = sourcesOf(payload);
      if (Object.keys(sources).length === 0) return;
      state.assets[payload.assetsPackageCategory] = { ...state.assets[payload.assetsPackageCategory], ...sources };
    },
    assetsPackageRequestListDataSuccess(state, { payload }: PayloadAction<Record<string, AssetsPackage>>) {
      for (const [id, assetsPackage] of Object.entries(payload)) {
        state.data = assetsPackage;
        const sources = sourcesOf(assetsPackage);
        if (Object.keys(sources).length === 0) continue;
        const category = (state.assets[assetsPackage.assetsPackageCategory] ??= {}) as Record<string, AssetsMap>;
        category[id] = { ...category[id], ...sources };
      }
    },
    assetsPackageRequestError(state, { payload }: PayloadAction<string>) {
      state.errorMsg = payload;
    },
    setAssetsLoaded(state, { payload }: PayloadAction<boolean>) {
      state.assetsLoaded = payload;
    },
    setStockControl(
      state,
      { payload }: PayloadAction<Pick<AssetsPackageState, 'assetsPackageId' | 'lastRevisionNumber'>>,
    ) {
      state.assetsPackageId = payload.assetsPackageId;
      state.lastRevisionNumber = payload.lastRevisionNumber;
    },
  },
});
