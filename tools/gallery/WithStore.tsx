import { type ReactNode, useState } from 'react';
import { Provider } from 'react-redux';
import { makeStore } from '../../src/app/store/store';

/** A store of its own for parts that read one. */
export const WithStore = ({ children }: { children: ReactNode }) => {
  const [store] = useState(() => makeStore());
  return <Provider store={store}>{children}</Provider>;
};
