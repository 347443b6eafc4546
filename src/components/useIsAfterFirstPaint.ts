import { useDeferredValue } from 'react';

/** False in a component's first render, true right after it. What is out of sight can wait for that. */
export const useIsAfterFirstPaint = () => useDeferredValue(true, false);
