import { shouldShowTooltip, tooltipDetails } from '#/state/featureRecords';
import { store } from '#/state/store';
import type { TooltipDetails } from './types';

type Timing = {
  stayMs?: number;
  slideMs?: number;
  /** Called when the time is over, even if another tooltip has replaced this one. */
  onEnd?: () => void;
};

const show = (details: TooltipDetails) => {
  store.dispatch(tooltipDetails(details));
  store.dispatch(shouldShowTooltip(true));
};

/** There is one slot for all tooltips, so a timer must check that its own is still in it. */
const isShown = (details: TooltipDetails) => {
  const { tooltip } = store.getState();
  return tooltip.shouldShowTooltip && tooltip.tooltipDetails.tooltipDetails === details;
};

const hide = (details: TooltipDetails) => {
  if (isShown(details)) store.dispatch(shouldShowTooltip(false));
};

/** Shows the lobby's tooltip for `durationMs`. Commands and entry popups wait while a tooltip is shown. */
export const showBriefTooltip = (details: TooltipDetails, durationMs: number) => {
  show(details);
  setTimeout(() => hide(details), durationMs);
};

/** Shows a tooltip that slides in, stays and slides out. */
export const showSlidingTooltip = (details: TooltipDetails, { stayMs = 3000, slideMs = 500, onEnd }: Timing = {}) => {
  const entering: TooltipDetails = { ...details, animationState: 'in' };
  const leaving: TooltipDetails = { ...details, animationState: 'out' };
  show(entering);
  setTimeout(() => {
    if (isShown(entering)) show(leaving);
    setTimeout(() => {
      hide(leaving);
      onEnd?.();
    }, slideMs);
  }, stayMs);
};
