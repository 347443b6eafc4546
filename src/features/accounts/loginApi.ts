import { createApi } from '@reduxjs/toolkit/query/react';
import { httpBaseQuery } from '../../services/http/httpBaseQuery';

export const loginApi = createApi({
  reducerPath: 'loginQuery',
  baseQuery: httpBaseQuery,
  endpoints: () => ({}),
});
