/*
 * Takes a player's reaction to a command: an answered execution is passed on by its id, and a
 * consent is stored on the player as a yes or no.
 */
import { Endpoints } from '#/shared/endpoints';
import { answerExecution } from '../commands/openCommands';
import type { Router, PlayerCall } from '../router';
import { Refusal } from '../refusal';

const TRIGGER = `/${Endpoints.ACTION_COMMAND_TRIGGER}/:executionId`;

/**
 * Accepts the two exact words and nothing else, so a missing field is refused instead of counting
 * as a no.
 */
const readChoice = (field: string | undefined) => {
  if (field !== 'true' && field !== 'false') throw new Refusal('Send "true" or "false".', 400);
  return field === 'true';
};

/** Trigger answers and consent toggles. A command that was answered in any way is not sent again. */
export const commandRoutes = ({ signedIn }: Router) => {
  const answer = ({ player, params }: PlayerCall) => {
    answerExecution(player, params.executionId ?? '');
    return { success: true };
  };
  // Both methods share one handler that does not look at the body, so the command counts as
  // answered either way.
  signedIn.post(TRIGGER, answer);
  signedIn.delete(TRIGGER, answer);

  signedIn.post(Endpoints.ACTION_COMMAND_NOTIFICATION, ({ player, fields }) => {
    player.allowNotifications = readChoice(fields.allowNotifications);
    return { success: true };
  });
  signedIn.post(Endpoints.ACTION_COMMAND_MARKETING_EMAIL, ({ player, fields }) => {
    player.emailOptIn = readChoice(fields.allowMarketingEmails);
    return { success: true };
  });
};
