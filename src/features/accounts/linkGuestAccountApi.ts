import { createApi } from '@reduxjs/toolkit/query/react';
import { httpBaseQuery } from '../../services/http/httpBaseQuery';

export const linkGuestAccountApi = createApi({
  reducerPath: 'linkGuestAccountQuery',
  baseQuery: httpBaseQuery,
  endpoints: () => ({}),
});
