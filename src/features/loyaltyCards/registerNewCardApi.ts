import { createApi } from '@reduxjs/toolkit/query/react';
import { httpBaseQuery } from '../../services/http/httpBaseQuery';

export const registerNewCardApi = createApi({
  reducerPath: 'registerNewCardQuery',
  baseQuery: httpBaseQuery,
  endpoints: () => ({}),
});
