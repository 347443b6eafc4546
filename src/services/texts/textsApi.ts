import { createApi } from '@reduxjs/toolkit/query/react';
import { handleQueryLoggerEvents } from '#/services/analytics/errorReporters';
import { httpBaseQuery } from '#/services/http/httpBaseQuery';
import { BuildConfig } from '#/shared/buildConfig';
import { Endpoints } from '#/shared/endpoints';
import { setInitTextsLoaded } from '#/state/load';

type RemoteTexts = Record<string, unknown> | null;

declare module '#/state/slices' {
  interface RootState {
    textsQuery: ReturnType<typeof textsApi.reducer>;
  }
}

/** A timeout is needed, because no screen renders until the texts have arrived or the request has failed. */
const TIME_LIMIT_MS = 10_000;

/** The query's argument, shared so that the request and the selector use the same cache entry. */
export const textsArgument = { lang: BuildConfig.LANGUAGE ?? '' };

/** The texts that the back-end has for the build's language. */
export const textsApi = createApi({
  reducerPath: 'textsQuery',
  baseQuery: httpBaseQuery,
  tagTypes: ['Texts'],
  keepUnusedDataFor: 6000,
  endpoints: (build) => ({
    getTexts: build.query<RemoteTexts, typeof textsArgument>({
      query: ({ lang }) => ({
        url: `${Endpoints.TEXTS}?lang=${lang}`,
        body: { timeout: TIME_LIMIT_MS },
        // A text is a gateway's page, or what has come of a reply before the connection broke.
        accept: (reply) => typeof reply !== 'string',
      }),
      providesTags: ['Texts'],
      onQueryStarted: async (_argument, { dispatch, queryFulfilled }) => {
        try {
          await queryFulfilled;
          dispatch(setInitTextsLoaded(true));
        } catch (failure) {
          handleQueryLoggerEvents(failure);
        }
      },
    }),
  }),
});
