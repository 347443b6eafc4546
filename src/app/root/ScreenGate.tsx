import { createContext, type ReactNode, use } from 'react';

/** False while screens must stay hidden. */
export const AreScreensOpen = createContext(false);

/**
 * Unmounts the screens while they are hidden. The navigators keep their state, so the player returns to the same one.
 */
export const ScreenGate = ({ children }: { children: ReactNode }) => (use(AreScreensOpen) ? children : null);
