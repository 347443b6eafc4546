import { actionCommandsApi } from '#/features/actionCommands/actionCommandsApi';
import { isReply } from '#/services/http/requestFailure';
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

/**
 * Answers to commands. Nothing is sent without a session, or without the execution id or value. `processed` and
 * `dismissed` resolve to whether the server has replied; they never reject.
 */
export const tellServer = {
  async processed(executionId: ExecutionId, payload?: Record<string, unknown>) {
    if (!canAnswer(executionId)) return false;
    return isReply((await store.dispatch(postTriggersNotify.initiate({ executionId, payload }, UNTRACKED))).data);
  },
  async dismissed(executionId: ExecutionId) {
    if (!canAnswer(executionId)) return false;
    return isReply((await store.dispatch(deleteTriggerNotify.initiate({ executionId }, UNTRACKED))).data);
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
