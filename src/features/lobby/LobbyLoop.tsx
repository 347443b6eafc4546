import { type ReactNode, useDeferredValue, useSyncExternalStore } from 'react';
import { isAnyPopupDrawn, onDrawnPopupsChange } from '../../services/navigation/drawnPopups';

/** Holds a decoration that loops for ever. It comes after the first paint, and goes while a popup covers it, whose own animations need the time. */
export const LobbyLoop = ({ children }: { children: ReactNode }) =>
  useDeferredValue(useSyncExternalStore(onDrawnPopupsChange, isAnyPopupDrawn), true) ? null : children;
