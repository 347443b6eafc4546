import { shouldShowTooltip, tooltipDetails } from '../../state/featureRecords';
import { store } from '../../state/store';
import type { TooltipDetails } from './types';

const STAY_MS = 3000;
const SLIDE_MS = 500;

const show = (details: TooltipDetails) => {
  store.dispatch(tooltipDetails(details));
  store.dispatch(shouldShowTooltip(true));
};

/** Runs `step` after a delay, even if the caller has unmounted, but only if this tooltip is still the one shown. */
const whileShown = (details: TooltipDetails, delayMs: number, step: () => void) =>
  void setTimeout(() => {
    const { tooltip } = store.getState();
    if (tooltip.shouldShowTooltip && tooltip.tooltipDetails.tooltipDetails === details) step();
  }, delayMs);

/** Shows the lobby's tooltip for `durationMs`. Commands and popups wait while it is shown. */
export const showBriefTooltip = (details: TooltipDetails, durationMs: number) => {
  show(details);
  whileShown(details, durationMs, () => store.dispatch(shouldShowTooltip(false)));
};

/** Shows a lobby tooltip that slides in, stays for three seconds and slides out. */
export const showSlidingTooltip = (details: TooltipDetails) => {
  const entering: TooltipDetails = { ...details, animationState: 'in' };
  show(entering);
  whileShown(entering, STAY_MS, () => showBriefTooltip({ ...details, animationState: 'out' }, SLIDE_MS));
};
