/*
 * Holds the state of the info slides and reports their use. They are visible when the button has
 * opened them or when the tutorial's query parameter is set. Closing in the second case also
 * answers the server's command, as completed or skipped, and removes both the parameter and the
 * command.
 */
import { useEffect, useState } from 'react';
import { sendEventsEvent } from '#/features/events/sendEventsEvent';
import { sendEventsNotice } from '#/features/events/sendEventsNotice';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { reportFailure } from '#/services/analytics/reportFailure';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { useQueryParam } from '#/services/navigation/useQueryParam';
import { requestClearCommand } from '#/shared/appEventBus';
import { EVENTS_EVENT_TYPES } from '#/shared/EventsConstants';
import { QueryParams } from '#/shared/queryParams';
import { findCommand } from '#/state/actionCommands';
import { store } from '#/state/store';
import { SLIDES } from './slides';

const { PARAM_SWEEPSTAKE_TUTORIAL } = QueryParams;

/** Always clears the command and `sstut`; otherwise every visit to Home would reopen the tutorial. */
const endTutorial = (lastSlide: number) => {
  const command = findCommand(store.getState(), 'eventsTutorial');
  // With four slides, a `lastSlide` of 4 picks the completing action and 1 to 3 the skipping one.
  const answer = command?.eventsTutorial?.[lastSlide === SLIDES.length ? 'onCompleteAction' : 'onSkipAction'];
  if (answer) {
    sendEventsNotice({ action: answer.actionType, url: answer.url });
    // Sent for a completed tutorial as well; the step tells the two apart.
    sendEventsEvent(EVENTS_EVENT_TYPES.SKIP_EVENTS_TUTORIAL, { step: lastSlide });
  } else {
    reportFailure(FrontendErrorCodes.EVENTS_TUTORIAL_DISMISS_MODAL_ERROR, new Error('The tutorial has no command.'));
  }
  // The layer stays visible as long as this parameter is set, so `setOpen(false)` alone would not
  // close a tutorial.
  queryParamProxy.setQueryParams({ [PARAM_SWEEPSTAKE_TUTORIAL]: undefined });
  requestClearCommand(command);
};

/** The info slides: opened by their button, or as the tutorial by a command of the server. */
export const useEventsTutorial = () => {
  const isTutorial = Boolean(useQueryParam(PARAM_SWEEPSTAKE_TUTORIAL));
  const [isOpen, setOpen] = useState(false);
  /** Counted from 1. */
  const [lastSlide, setLastSlide] = useState(1);

  useEffect(() => {
    if (isTutorial) sendEventsEvent(EVENTS_EVENT_TYPES.DISPLAY_EVENTS_TUTORIAL);
  }, [isTutorial]);

  return {
    showInfoScreen: isOpen || isTutorial,
    lastSlide,
    setLastSlide,
    openInfoScreen: () => {
      sendEventsEvent(EVENTS_EVENT_TYPES.EVENTS_OPEN_INFO_SCREEN);
      // A reopened layer mounts a new carousel, so a number left from the last visit would light
      // the wrong dot.
      setLastSlide(1);
      setOpen(true);
    },
    dismissInfoScreen: () => {
      // Reads the parameter at the moment of the press; slides opened by the button have no
      // command to answer.
      if (queryParamProxy.findParam(PARAM_SWEEPSTAKE_TUTORIAL)) endTutorial(lastSlide);
      setLastSlide(1);
      setOpen(false);
    },
  };
};
