import { createContext, Fragment, type ReactNode, use } from 'react';

/** Nothing while no screen may be seen. When it changes, all screens are drawn anew. */
export const ScreensKey = createContext<string | undefined>(undefined);

/** The navigators behind it stay where they are, so that the player comes back to the same place. */
export const ScreenGate = ({ children }: { children: ReactNode }) => {
  const key = use(ScreensKey);
  return key === undefined ? null : <Fragment key={key}>{children}</Fragment>;
};
