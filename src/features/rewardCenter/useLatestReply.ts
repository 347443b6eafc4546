import { useCallback, useEffect, useRef, useState } from 'react';

type Reply<Data> = { data?: Data; isLoading: boolean; hasFailed: boolean };

/**
 * Runs `request` on mount, when its identity changes, and on `reload`. Only the latest request counts, and the last
 * data stay while it runs. `request` reports its own failures.
 */
export const useLatestReply = <Data>(request: () => Promise<Data>) => {
  const [reply, setReply] = useState<Reply<Data>>({ isLoading: true, hasFailed: false });
  const latest = useRef<Promise<Data>>(undefined);

  const load = useCallback(() => {
    const running = request();
    latest.current = running;
    const settle = (outcome: Partial<Reply<Data>>) => {
      if (latest.current === running) setReply((last) => ({ ...last, isLoading: false, ...outcome }));
    };
    running.then(
      (data) => settle({ data, hasFailed: false }),
      () => settle({ hasFailed: true }),
    );
  }, [request]);
  useEffect(load, [load]);

  const reload = useCallback(() => {
    setReply((last) => ({ ...last, isLoading: true }));
    load();
  }, [load]);
  return { ...reply, reload };
};
