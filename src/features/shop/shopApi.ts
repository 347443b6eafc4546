import { createApi } from '@reduxjs/toolkit/query/react';
import { httpBaseQuery } from '../../services/http/httpBaseQuery';

export const shopApi = createApi({
  reducerPath: 'shopQuery',
  baseQuery: httpBaseQuery,
  endpoints: () => ({}),
});
