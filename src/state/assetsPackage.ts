import { createSlice } from '@reduxjs/toolkit';

type Picture = { uri: string } | string;

/** Pictures that the back-end delivers in packages, by category and key. */
type AssetsPackageState = {
  data: unknown;
  errorMsg: string;
  /** The package whose pictures were preloaded last, and the revisions they had. */
  assetsPackageId: string | null;
  lastRevisionNumber: (string | number)[];
  assetsLoaded: boolean;
  assets: Record<string, Record<string, Picture | Record<string, Picture>>>;
};

const initialState: AssetsPackageState = {
  data: [],
  errorMsg: '',
  assetsPackageId: null,
  lastRevisionNumber: [],
  assetsLoaded: false,
  assets: {},
};

export const AssetsPackageSlice = createSlice({ name: 'ASSETS_PACKAGE', initialState, reducers: {} });
