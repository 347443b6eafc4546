import type { BackKey } from './types';

let listeners: (() => boolean)[] = [];

/** The simulated phone's back key is Escape. */
const report = ({ key, repeat }: KeyboardEvent) => {
  if (key === 'Escape' && !repeat) listeners.findLast((listener) => listener());
};

/**
 * In a text field the first press only ends the typing, as it puts a phone's keyboard away. In the capture phase, because
 * text fields stop their key events from bubbling.
 */
const endTyping = ({ key, target }: KeyboardEvent) => {
  if (key === 'Escape' && target instanceof HTMLElement && target.matches('input, textarea')) target.blur();
};
document.addEventListener('keydown', endTyping, true);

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
