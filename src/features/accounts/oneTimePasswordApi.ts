import { createApi } from '@reduxjs/toolkit/query/react';
import { httpBaseQuery } from '../../services/http/httpBaseQuery';

export const oneTimePasswordApi = createApi({
  reducerPath: 'oneTimePasswordQuery',
  baseQuery: httpBaseQuery,
  endpoints: () => ({}),
});
