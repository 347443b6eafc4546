import { useRef } from 'react';
import type { UseDialogFocus } from './types';

/** On phones `aria-modal` tells the screen reader all it needs. */
export const useDialogFocus: UseDialogFocus = () => useRef(null);

/** Props for a view that is mounted but hidden. */
export const outOfSight = (isHidden: boolean) => ({ 'aria-hidden': isHidden });
