import { createApi } from '@reduxjs/toolkit/query/react';
import { httpBaseQuery } from '../../services/http/httpBaseQuery';

export const eventsApi = createApi({
  reducerPath: ' eventsQuery',
  baseQuery: httpBaseQuery,
  refetchOnReconnect: true,
  endpoints: () => ({}),
});
