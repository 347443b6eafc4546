/*
 * Creates an RTK Query slice that starts with no endpoints of its own.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { httpBaseQuery } from '../../services/http/httpBaseQuery';

export const dailyWheelApi = createApi({
  reducerPath: 'dailyWheelQuery',
  baseQuery: httpBaseQuery,
  endpoints: () => ({}),
});
