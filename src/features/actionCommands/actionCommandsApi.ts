/*
 * Defines the mutations that tell the server how a command ended: a POST or a DELETE on the
 * trigger's path, and a POST for each consent. They differ in how failure is treated. The consents
 * judge the reply with `isAccepted` and report a failed query themselves, while the trigger
 * mutations set up neither.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { handleQueryLoggerEvents } from '#/services/analytics/errorReporters';
import { httpBaseQuery } from '#/services/http/httpBaseQuery';
import { isAccepted } from '#/services/http/requestFailure';
import { Endpoints } from '#/shared/endpoints';

type Execution = { executionId: string | number };

/** Encoded, so that an id cannot change the request's path. */
const triggerPath = ({ executionId }: Execution) =>
  `${Endpoints.ACTION_COMMAND_TRIGGER}/${encodeURIComponent(executionId)}`;

/**
 * Spread into both consent endpoints. `queryFulfilled` rejects when the query fails; the catch
 * hands the failure to the reporter and lets this handler end without rejecting.
 */
const reportsFailure = {
  onQueryStarted: async (_choice: unknown, { queryFulfilled }: { queryFulfilled: Promise<unknown> }) => {
    await queryFulfilled.catch((failure: unknown) => handleQueryLoggerEvents(failure));
  },
};

/** Trigger answers and the two consent toggles of command popups. No caller reads the replies. */
export const actionCommandsApi = createApi({
  reducerPath: 'actionCommandsQuery',
  baseQuery: httpBaseQuery,
  tagTypes: ['ActionCommands'],
  keepUnusedDataFor: 5,
  endpoints: (build) => ({
    postTriggersNotify: build.mutation<unknown, Execution & { payload?: Record<string, unknown> }>({
      // The spread turns a missing payload into an empty object, so `data` is sent in either case.
      query: (answer) => ({ url: triggerPath(answer), method: 'post', body: { data: { ...answer.payload } } }),
    }),
    deleteTriggerNotify: build.mutation<unknown, Execution>({
      query: (answer) => ({ url: triggerPath(answer), method: 'del' }),
    }),
    postToggleNotifications: build.mutation<unknown, { allowNotifications: boolean }>({
      query: (data) => ({
        url: Endpoints.ACTION_COMMAND_NOTIFICATION,
        method: 'post',
        body: { data },
        accept: isAccepted,
      }),
      ...reportsFailure,
    }),
    postToggleMarketingEmails: build.mutation<unknown, { allowMarketingEmails: boolean }>({
      query: (data) => ({
        url: Endpoints.ACTION_COMMAND_MARKETING_EMAIL,
        method: 'post',
        body: { data },
        accept: isAccepted,
      }),
      ...reportsFailure,
    }),
  }),
});
