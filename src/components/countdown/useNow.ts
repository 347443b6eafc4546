import { useEffect, useState } from 'react';

/** The time, read again at every tick. */
export const useNow = (interval: number) => {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const ticking = setInterval(() => setNow(Date.now()), interval);
    return () => clearInterval(ticking);
  }, [interval]);
  return now;
};
