import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Moves keyboard focus into a dialog, traps it there while the dialog is open, and restores it afterwards. */
export type UseDialogFocus = (isOpen: boolean) => RefObject<View | null>;
