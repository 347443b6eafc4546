import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Moves the keyboard's focus into a dialog, keeps it there while the dialog is open, and gives it back afterwards. */
export type UseDialogFocus = (isOpen: boolean) => RefObject<View | null>;
