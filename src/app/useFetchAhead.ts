import { useEffect } from 'react';
import { type Door, doors, openDoor } from './doors';

/** The first screen's own pictures and popups come first. */
const HEAD_START_MS = 1000;

const idle = () =>
  new Promise((resolve) => {
    if (typeof requestIdleCallback === 'function') requestIdleCallback(resolve, { timeout: HEAD_START_MS });
    else setTimeout(resolve, 0);
  });

/** Once a first screen stands, fetches the other screens' code one file at a time, so that no press waits for it. */
export const useFetchAhead = (isScreenShown: boolean, first?: Door) =>
  useEffect(() => {
    if (!isScreenShown) return undefined;
    let isWanted = true;
    const fetchAll = async () => {
      for (const door of new Set([first ?? [], Object.keys(doors) as Door[]].flat())) {
        await idle();
        if (!isWanted) return;
        // Ignored: the press that needs this file fetches it again, and says so if that fails too.
        await openDoor(door).catch(() => {});
      }
    };
    const timer = setTimeout(() => void fetchAll(), HEAD_START_MS);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [isScreenShown, first]);
