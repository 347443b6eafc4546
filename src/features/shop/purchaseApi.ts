import { createApi } from '@reduxjs/toolkit/query/react';
import { httpBaseQuery } from '../../services/http/httpBaseQuery';

export const purchaseApi = createApi({
  reducerPath: 'purchaseQuery',
  baseQuery: httpBaseQuery,
  endpoints: () => ({}),
});
