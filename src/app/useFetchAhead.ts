import { useEffect } from 'react';
import { whenIdle } from '#/shared/whenIdle';
import { type ChunkName, chunks, fetchChunk } from './chunks';

/** Delay before prefetching, so that the first screen's pictures and popups load first. */
const HEAD_START_MS = 500;

/** A busy app, as one that keeps animating, gets its next chunk after this time anyway. */
const LONGEST_WAIT_MS = 200;

/**
 * Once the first screen is shown, prefetches the feature chunks one at a time, so that no press has to wait for one.
 */
export const useFetchAhead = (isScreenShown: boolean, first?: ChunkName) =>
  useEffect(() => {
    if (!isScreenShown) return undefined;
    let isWanted = true;
    const fetchAll = async () => {
      for (const name of new Set([first ?? [], Object.keys(chunks) as ChunkName[]].flat())) {
        await whenIdle(LONGEST_WAIT_MS);
        if (!isWanted) return;
        // Ignored: the chunk is fetched again when it is needed, and a failure is shown then.
        await fetchChunk(name).catch(() => {});
      }
    };
    const timer = setTimeout(() => void fetchAll(), HEAD_START_MS);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [isScreenShown, first]);
