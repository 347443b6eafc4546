import { createApi } from '@reduxjs/toolkit/query/react';
import { httpBaseQuery } from '../../services/http/httpBaseQuery';

export const friendsInviteApi = createApi({
  reducerPath: 'friendsInviteQuery',
  baseQuery: httpBaseQuery,
  endpoints: () => ({}),
});
