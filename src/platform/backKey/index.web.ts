import type { BackKey } from './types';

let listeners: (() => boolean)[] = [];

/** The simulated phone's back key is Escape. */
const report = ({ key, repeat }: KeyboardEvent) => {
  if (key === 'Escape' && !repeat) listeners.findLast((listener) => listener());
};

export const backKey: BackKey = {
  subscribe(listener) {
    if (listeners.length === 0) window.addEventListener('keydown', report);
    listeners = [...listeners, listener];
    return () => {
      listeners = listeners.filter((other) => other !== listener);
      if (listeners.length === 0) window.removeEventListener('keydown', report);
    };
  },
};
