import { useRef } from 'react';
import type { UseDialogFocus } from './types';

/** On phones `aria-modal` tells the screen reader all it needs. */
export const useDialogFocus: UseDialogFocus = () => useRef(null);

/** Properties of a view that is there but out of sight. */
export const outOfSight = (isHidden: boolean) => ({ 'aria-hidden': isHidden });
