import { useEffect } from 'react';

/** The popups on screen, also while they slide out, each with who waits for it to go. */
const drawn = new Map<string | undefined, (() => void)[]>();

/** Stands beside a popup in its frame, and so unmounts with it. */
export const DrawnPopup = ({ name }: { name?: string }) => {
  useEffect(() => {
    const waiting: (() => void)[] = [];
    drawn.set(name, waiting);
    return () => {
      drawn.delete(name);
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
