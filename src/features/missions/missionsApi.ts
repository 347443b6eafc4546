import { createApi } from '@reduxjs/toolkit/query/react';
import { httpBaseQuery } from '../../services/http/httpBaseQuery';

export const missionsApi = createApi({
  reducerPath: 'missionsQuery',
  baseQuery: httpBaseQuery,
  endpoints: () => ({}),
});
