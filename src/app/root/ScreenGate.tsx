import { createContext, type ReactNode, use } from 'react';

/** False while no screen may be seen. */
export const AreScreensOpen = createContext(false);

/** The navigators behind it stay where they are, so that the player comes back to the same place. */
export const ScreenGate = ({ children }: { children: ReactNode }) => (use(AreScreensOpen) ? children : null);
