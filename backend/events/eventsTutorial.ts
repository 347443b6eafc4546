import { ACTION_COMMANDS_TYPE } from '#/shared/ActionCommandsConstants';
import { Endpoints } from '#/shared/endpoints';
import { EVENTS_ACTIONS, EVENTS_FEATURE_STATUS } from '#/shared/EventsConstants';
import { Routes } from '#/shared/routes';
import type { CommandKind } from '../commands/commandKind';

/** New players have other things to learn first. */
const FROM_LEVEL = 4;
const NAME = 'eventsTutorial';

/** Sent with the events reply. Both its complete and its skip action post to the events endpoint. */
export const eventsTutorial: CommandKind = {
  name: NAME,
  // It leads to the events: not right after the popup of a level-up.
  isDue: ({ level, openCommands }, { settings }) =>
    level >= FROM_LEVEL &&
    settings.events.status === EVENTS_FEATURE_STATUS.ACTIVE &&
    Object.keys(openCommands).every((open) => open === NAME),
  make: ({ id }) => {
    const answer = {
      actionType: EVENTS_ACTIONS.HTTP_REQUEST,
      url: `${Endpoints.EVENTS_PLAYER}/${id}?actionId=${EVENTS_ACTIONS.NOTIFY_EVENTS_TUTORIAL_COMPLETED_REQUEST}`,
    };
    return {
      actionType: ACTION_COMMANDS_TYPE.DISPLAY_EVENTS_TUTORIAL,
      payload: { screen: Routes.Home },
      eventsTutorial: { onCompleteAction: answer, onSkipAction: { ...answer, url: `${answer.url}&skipped=true` } },
    };
  },
};
