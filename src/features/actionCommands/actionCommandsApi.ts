import { createApi } from '@reduxjs/toolkit/query/react';
import { httpBaseQuery } from '../../services/http/httpBaseQuery';

export const actionCommandsApi = createApi({
  reducerPath: 'actionCommandsQuery',
  baseQuery: httpBaseQuery,
  endpoints: () => ({}),
});
