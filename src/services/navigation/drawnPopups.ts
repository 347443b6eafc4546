import { useEffect } from 'react';

/** The mounted popups, including those sliding out, each with the callbacks that wait for it to unmount. */
const drawn = new Map<string | undefined, (() => void)[]>();

const listeners = new Set<() => void>();
const tellListeners = () => listeners.forEach((listener) => listener());

export const isAnyPopupDrawn = () => drawn.size > 0;

/** Returns a function that unsubscribes. */
export const onDrawnPopupsChange = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Tracks a popup's lifetime: it is rendered next to the popup in its frame, and unmounts with it. */
export const DrawnPopup = ({ name }: { name?: string }) => {
  useEffect(() => {
    const waiting: (() => void)[] = [];
    drawn.set(name, waiting);
    tellListeners();
    return () => {
      drawn.delete(name);
      tellListeners();
      for (const resolve of waiting) resolve();
    };
  }, [name]);
  return null;
};

/** Resolves when the popup has slid out and run its closing steps; at once if it is not on screen. */
export const whenPopupIsGone = (name: string) =>
  new Promise<void>((resolve) => {
    const waiting = drawn.get(name);
    if (waiting) waiting.push(resolve);
    else resolve();
  });
