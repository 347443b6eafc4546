import { createApi } from '@reduxjs/toolkit/query/react';
import { httpBaseQuery } from '../../services/http/httpBaseQuery';

export const signupApi = createApi({
  reducerPath: 'signupQuery',
  baseQuery: httpBaseQuery,
  endpoints: () => ({}),
});
