import { createApi } from '@reduxjs/toolkit/query/react';
import { httpBaseQuery } from '../../services/http/httpBaseQuery';

export const gamesApi = createApi({
  reducerPath: 'gamesQuery',
  baseQuery: httpBaseQuery,
  endpoints: () => ({}),
});
