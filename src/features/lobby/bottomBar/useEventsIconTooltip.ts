/*
 * Shows a brief tooltip that explains why the events are closed, on request or once by itself. The
 * hook returns the function for a press, while an effect watches the popup, the waiting commands
 * and the status for a quiet moment on Home. Its progress is kept in refs, so moving from one
 * stage to the next causes no render.
 */
import { useEffect, useRef } from 'react';
import { showBriefTooltip } from '#/components/tooltip/briefTooltips';
import { TooltipTypes } from '#/components/tooltip/types';
import { NavigationService } from '#/services/navigation/navigationService';
import { getActiveRouteName } from '#/services/navigation/navState';
import { getText } from '#/services/texts/getText';
import { EVENTS_FEATURE_STATUS } from '#/shared/EventsConstants';
import { Routes } from '#/shared/routes';
import { useAppSelector } from '#/state/store';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

const { ACTIVE, INACTIVE, COMING_SOON, MUST_UPDATE } = EVENTS_FEATURE_STATUS;
const TOOLTIP_MS = 2000;
const OFFER_AFTER_MS = 2000;

/** Why the events are closed. */
const reasonOf = (status: string) => {
  if (status === COMING_SOON) return getText('EVENTS_COMING_TOOLTIP');
  if (status === MUST_UPDATE) return getText('EVENTS_MUST_UPDATE_TOOLTIP');
  // Covers each remaining status, so a call of the returned function always has a text to show.
  return getText('EVENTS_ERROR_TOOLTIP');
};

const explain = (status: string) =>
  showBriefTooltip(
    {
      popUpType: TooltipTypes.EVENTS,
      showArrow: false,
      title: `${reasonOf(status)}...`,
      containerStyle: { width: rf(180), height: rf(60), left: '6%', bottom: tabletPhone('14%', '18%') },
    },
    TOOLTIP_MS,
  );

/** Returns a function that shows the status tooltip. Also shows it once by itself, when Home becomes idle. */
export const useEventsIconTooltip = (status: string) => {
  const modal = useAppSelector((state) => state.modal.modal);
  const commands = useAppSelector(({ actionCommands }) => actionCommands.actions);
  const stage = useRef<'new' | 'waiting' | 'offered'>('new');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    const isIdle =
      !modal && commands.length === 0 && getActiveRouteName(NavigationService.getCurrentRoute()) === Routes.Home;
    // The first run just moves on to waiting, even if Home is idle already; the offer needs a
    // later change of status, popup or commands.
    if (stage.current === 'new') stage.current = 'waiting';
    else if (stage.current === 'waiting' && isIdle) {
      // Set before the status is checked, so an active status uses up the offer too: a later
      // change to COMING_SOON shows nothing by itself.
      stage.current = 'offered';
      if (status !== ACTIVE && status !== INACTIVE) timer.current = setTimeout(() => explain(status), OFFER_AFTER_MS);
    }
  }, [status, modal, commands]);
  // Reads the ref at unmount, so it also stops a timer that was set long after the mount.
  useEffect(() => () => clearTimeout(timer.current), []);

  return () => explain(status);
};
