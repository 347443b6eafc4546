import { type ReactNode, useDeferredValue, useSyncExternalStore } from 'react';
import { isAnyPopupDrawn, onDrawnPopupsChange } from '#/services/navigation/drawnPopups';

/**
 * Mounts a looping decoration after the first paint, and unmounts it while a popup is open, whose animations need the
 * time.
 */
export const LobbyLoop = ({ children }: { children: ReactNode }) =>
  useDeferredValue(useSyncExternalStore(onDrawnPopupsChange, isAnyPopupDrawn), true) ? null : children;
