import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { type TooltipType, TooltipTypes } from '../../../components/tooltip/types';
import { shouldShowTooltip } from '../../../state/featureRecords';
import { useAppDispatch } from '../../../state/store';

const STAY_MS = 2500;

export type ChangeTooltipType = (type?: TooltipType | null) => void;

/** Which of the top bar's tooltips is open: at most one, and not for long. */
export const useTooltipType = () => {
  const dispatch = useAppDispatch();
  // A record of its own for each opening, so that the same tooltip opened again stays its full time.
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
    const closing = setTimeout(() => {
      setOpen({ type: null });
      dispatch(shouldShowTooltip(false));
    }, STAY_MS);
    return () => clearTimeout(closing);
  }, [open, dispatch]);

  // A tooltip left on would come back with the lobby, stay, and hold up its welcome.
  const hideOwn = useEffectEvent(() => open.type && dispatch(shouldShowTooltip(false)));
  useEffect(() => () => void hideOwn(), []);

  return { tooltipType: open.type, changeTooltipType };
};
