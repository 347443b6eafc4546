import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { type TooltipType, TooltipTypes } from '#/components/tooltip/types';
import { shouldShowTooltip } from '#/state/featureRecords';
import { store, useAppDispatch } from '#/state/store';

const STAY_MS = 2500;

const currentDetails = () => store.getState().tooltip.tooltipDetails.tooltipDetails;

export type ChangeTooltipType = (type?: TooltipType | null) => void;

/** Which of the top bar's tooltips is open. Only one is at a time, and it closes after a timeout. */
export const useTooltipType = () => {
  const dispatch = useAppDispatch();
  // A new object for each opening, so that reopening the same tooltip restarts its timer.
  const [open, setOpen] = useState<{ type: TooltipType | null }>({ type: null });

  const changeTooltipType: ChangeTooltipType = useCallback(
    (type = null) => {
      if (type !== TooltipTypes.COINS) dispatch(shouldShowTooltip(false));
      setOpen({ type });
    },
    [dispatch],
  );

  useEffect(() => {
    if (!open.type) return undefined;
    const ownDetails = currentDetails();
    const closing = setTimeout(() => {
      setOpen({ type: null });
      // Another feature's tooltip that has replaced this one is left alone.
      if (currentDetails() === ownDetails) dispatch(shouldShowTooltip(false));
    }, STAY_MS);
    return () => clearTimeout(closing);
  }, [open, dispatch]);

  // Hidden on unmount: otherwise it would reappear with the lobby, never close, and block the welcome popups.
  const hideOwn = useEffectEvent(() => open.type && dispatch(shouldShowTooltip(false)));
  useEffect(() => () => void hideOwn(), []);

  return { tooltipType: open.type, changeTooltipType };
};
