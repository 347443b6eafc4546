import { actionCommandsApi } from '#/features/actionCommands/actionCommandsApi';
import type { TriggerExecution } from '#/shared/actionCommandTypes';
import { sessionToken } from '#/state/currentSession';
import { store } from '#/state/store';

type ExecutionId = TriggerExecution['executionId'];

const { postTriggersNotify, deleteTriggerNotify, postToggleNotifications, postToggleMarketingEmails } =
  actionCommandsApi.endpoints;

/** No result is kept in the store. */
const UNTRACKED = { track: false };

const canAnswer = (executionId: ExecutionId | null): executionId is string | number =>
  Boolean(sessionToken()) && (executionId ?? '') !== '';

/** Fire-and-forget answers to commands. Nothing is sent without a session, or without the execution id or value. */
export const tellServer = {
  processed(executionId: ExecutionId, payload?: Record<string, unknown>) {
    if (canAnswer(executionId)) void store.dispatch(postTriggersNotify.initiate({ executionId, payload }, UNTRACKED));
  },
  dismissed(executionId: ExecutionId) {
    if (canAnswer(executionId)) void store.dispatch(deleteTriggerNotify.initiate({ executionId }, UNTRACKED));
  },
  allowNotifications(allowNotifications?: boolean) {
    if (sessionToken() && allowNotifications !== undefined)
      void store.dispatch(postToggleNotifications.initiate({ allowNotifications }, UNTRACKED));
  },
  allowMarketingEmails(allowMarketingEmails?: boolean) {
    if (sessionToken() && allowMarketingEmails !== undefined)
      void store.dispatch(postToggleMarketingEmails.initiate({ allowMarketingEmails }, UNTRACKED));
  },
};
