/*
 * Shows a command's tooltip, answers for it and then asks for the command to be cleared. The
 * layout is chosen by tooltip type, and the tooltip's end callback decides when the answer goes
 * out. That answer takes one of two ways: a notice of the events feature, or a trigger request
 * carrying the execution and payload of the display action.
 */
import { showSlidingTooltip } from '#/components/tooltip/briefTooltips';
import { sendEventsEvent, sendEventsNotice } from '#/features/events/public';
import {
  ACTION_COMMANDS_EVENT_TYPE,
  ACTION_COMMANDS_TOOLTIP_TYPE,
  ACTION_COMMANDS_TYPE,
} from '#/shared/ActionCommandsConstants';
import { requestClearCommand, sendCommandRequest } from '#/shared/appEventBus';
import { EVENTS_ACTIONS, EVENTS_EVENT_TYPES } from '#/shared/EventsConstants';
import { type ActionCommand, isFtueFlow } from '#/state/actionCommands';
import { watchPlayer } from '#/state/perPlayer';
import { getTooltipByType } from './tooltipLayouts';

const STAY_MS = 3500;

const { EVENT_ABOUT_TO_END, EVENT_COMPLETED, EVENT_EXPIRED } = ACTION_COMMANDS_TOOLTIP_TYPE;

/** Answered through the events' own route. Every other type answers its trigger. */
const EVENT_TOOLTIPS = new Set<unknown>([EVENT_ABOUT_TO_END, EVENT_COMPLETED, EVENT_EXPIRED]);

const answerTooltip = (command: ActionCommand) => {
  const { tooltipType, onDisplayAction } = command.tooltip ?? {};
  if (EVENT_TOOLTIPS.has(tooltipType)) {
    sendEventsEvent(EVENTS_EVENT_TYPES.DISPLAY_EVENTS_TOOLTIP);
    const action = EVENTS_ACTIONS.NOTIFY_EVENT_TOOLTIP_DISPLAYED;
    sendEventsNotice({ action, eventId: onDisplayAction?.eventId, tooltipType });
    return;
  }
  sendCommandRequest(ACTION_COMMANDS_TYPE.NOTIFY_TRIGGER_PROCESSED_REQUEST, {
    event: ACTION_COMMANDS_EVENT_TYPE.DISPLAY_APP_TOOLTIP,
    modalType: tooltipType,
    triggerExecution: onDisplayAction?.triggerExecution,
    payload: onDisplayAction?.payload,
    isFtueFlow: isFtueFlow(command),
  });
};

/** Shows a command's tooltip for four seconds, then answers the server and clears the command. */
export const runTooltip = async (command: ActionCommand) => {
  // A type without a layout is cleared unseen and gets no answer, as nothing was displayed.
  const layout = getTooltipByType(command.tooltip?.tooltipType);
  if (!layout) {
    requestClearCommand(command);
    return;
  }

  const isStillHere = watchPlayer();
  const title = command.tooltip?.text ?? '';
  // The text is passed twice: `layout` measures it to choose sizes, and `title` is what gets
  // shown.
  await new Promise<void>((onEnd) => showSlidingTooltip({ ...layout(title), title }, { stayMs: STAY_MS, onEnd }));
  // After a change of player neither the answer nor the clearing may go out, as both would run in
  // the next player's session.
  if (!isStillHere()) return;
  answerTooltip(command);
  requestClearCommand(command);
};
