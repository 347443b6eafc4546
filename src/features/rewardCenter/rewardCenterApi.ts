/*
 * Creates an RTK Query API on httpBaseQuery, with no endpoints defined here.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { httpBaseQuery } from '../../services/http/httpBaseQuery';

export const rewardCenterApi = createApi({
  reducerPath: 'rewardCenterQuery',
  baseQuery: httpBaseQuery,
  endpoints: () => ({}),
});
