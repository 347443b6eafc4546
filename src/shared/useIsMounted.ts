import { useCallback, useEffect, useRef } from 'react';

/** Returns a stable function that tells whether the component is still mounted, and open if it can be closed. */
export const useIsMounted = (isOpen = true) => {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = isOpen;
    return () => {
      isMounted.current = false;
    };
  }, [isOpen]);
  return useCallback(() => isMounted.current, []);
};
