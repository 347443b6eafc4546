import {
  ACTION_COMMANDS_EVENT_TYPE,
  ACTION_COMMANDS_TOOLTIP_TYPE,
  ACTION_COMMANDS_TYPE,
} from '../../../shared/ActionCommandsConstants';
import { requestClearCommand, sendCommandRequest } from '../../../shared/appEventBus';
import { EVENTS_ACTIONS, EVENTS_EVENT_TYPES } from '../../../shared/EventsConstants';
import { type ActionCommand, isFtueFlow } from '../../../state/actionCommands';
import { shouldShowTooltip, tooltipDetails } from '../../../state/featureRecords';
import { watchPlayer } from '../../../state/perPlayer';
import { store } from '../../../state/store';
import { sendEventsEvent, sendEventsNotice } from '../../events/public';
import { getTooltipByType } from './tooltipLayouts';
import { wait } from './wait';

const LEAVES_AT_MS = 3500;
const GONE_AT_MS = 4000;

const { CARD_LINK, REWARD_CENTER } = ACTION_COMMANDS_TOOLTIP_TYPE;

/** Another feature's tooltip may have taken the slot. */
const isInSlot = (record: object) => store.getState().tooltip.tooltipDetails.tooltipDetails === record;

const answerTooltip = (command: ActionCommand) => {
  const { tooltipType, onDisplayAction } = command.tooltip ?? {};
  if (tooltipType === CARD_LINK || tooltipType === REWARD_CENTER) {
    sendCommandRequest(ACTION_COMMANDS_TYPE.NOTIFY_TRIGGER_PROCESSED_REQUEST, {
      event: ACTION_COMMANDS_EVENT_TYPE.DISPLAY_APP_TOOLTIP,
      modalType: tooltipType,
      triggerExecution: onDisplayAction?.triggerExecution,
      payload: onDisplayAction?.payload,
      isFtueFlow: isFtueFlow(command),
    });
  } else {
    sendEventsEvent(EVENTS_EVENT_TYPES.DISPLAY_EVENTS_TOOLTIP);
    const action = EVENTS_ACTIONS.NOTIFY_EVENT_TOOLTIP_DISPLAYED;
    sendEventsNotice({ action, eventId: onDisplayAction?.eventId, tooltipType });
  }
};

/** Shows a command's tooltip for four seconds, then answers the server and clears the command. */
export const runTooltip = async (command: ActionCommand) => {
  const layout = getTooltipByType(command.tooltip?.tooltipType);
  if (!layout) {
    requestClearCommand(command);
    return;
  }

  const isStillHere = watchPlayer();
  const title = command.tooltip?.text ?? '';
  const shown = { ...layout(title), title, animationState: 'in' };
  const leaving = { ...shown, animationState: 'out' };
  store.dispatch(tooltipDetails(shown));
  store.dispatch(shouldShowTooltip(true));

  await wait(LEAVES_AT_MS);
  if (isInSlot(shown)) store.dispatch(tooltipDetails(leaving));
  await wait(GONE_AT_MS - LEAVES_AT_MS);
  if (isInSlot(leaving)) store.dispatch(shouldShowTooltip(false));
  if (!isStillHere()) return;
  answerTooltip(command);
  requestClearCommand(command);
};
