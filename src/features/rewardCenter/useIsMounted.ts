import { useCallback, useEffect, useRef } from 'react';

/** Gives a function to ask after a wait: is the component still there? */
export const useIsMounted = () => {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useCallback(() => isMounted.current, []);
};
