import { useEffect, useState } from 'react';

/** The current time, updated every `interval` milliseconds. */
export const useNow = (interval: number) => {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const ticking = setInterval(() => setNow(Date.now()), interval);
    return () => clearInterval(ticking);
  }, [interval]);
  return now;
};
