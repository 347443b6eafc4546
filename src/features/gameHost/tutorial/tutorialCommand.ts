import { AppEventBus, EVENT_EMITTER_TYPE } from '../../../shared/appEventBus';
import type { ActionCommand } from '../../../state/actionCommands';
import { store } from '../../../state/store';

type Answer = { triggerExecution?: { executionId?: string | number }; payload?: unknown };

/** The server's wish for a tutorial, with what it wants to hear at each end. */
export type TutorialCommand = ActionCommand & {
  gameTutorial?: { onCompleteAction?: Answer; onSkipAction?: Answer };
};

export const findTutorialCommand = () =>
  (store.getState().actionCommands.actions as TutorialCommand[]).find(({ gameTutorial }) => gameTutorial);

export const isFtueFlow = (command?: TutorialCommand) => command?.payload?.featureGroup === 'FTUE';

/** The server is told how its tutorial has ended, and does not send it again. */
export const answerTutorial = ({ triggerExecution, payload }: Answer = {}, more?: { isFtueFlow: boolean }) => {
  if (triggerExecution?.executionId)
    AppEventBus.emit(EVENT_EMITTER_TYPE.ACTION_COMMANDS, {
      actionType: 'NOTIFY_TRIGGER_PROCESSED_REQUEST',
      data: { triggerExecution, payload, ...more },
    });
  AppEventBus.emit(EVENT_EMITTER_TYPE.ACTION_COMMANDS, { actionType: 'CLEAR_ACTION_COMMAND' });
};
