import { type ReactNode, useState } from 'react';
import { Provider } from 'react-redux';
import { makeStore } from '#/app/store/store';

/** Provides a fresh store, for components that need one. */
export const WithStore = ({ children }: { children: ReactNode }) => {
  const [store] = useState(() => makeStore());
  return <Provider store={store}>{children}</Provider>;
};
