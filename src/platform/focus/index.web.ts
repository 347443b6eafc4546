import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import type { UseDialogFocus } from './types';

const CONTROLS = 'a[href], button, input, textarea, iframe, [tabindex]';
const TICKED_BY_SPACE = '[role="checkbox"], [role="switch"], [role="radio"]';

/** The open dialogs, oldest first. */
const dialogs: HTMLElement[] = [];

/** A notice is above every popup, even one that opened after it. */
const topDialog = () => dialogs.findLast((dialog) => dialog.getAttribute('role') === 'alertdialog') ?? dialogs.at(-1);

const stopsIn = (dialog: HTMLElement) =>
  [...dialog.querySelectorAll<HTMLElement>(CONTROLS)].filter(
    (control) =>
      control.tabIndex >= 0 &&
      !control.matches(':disabled') &&
      !control.closest('[inert]') &&
      control.getClientRects().length > 0,
  );

const keepTabInDialog = (event: KeyboardEvent) => {
  const dialog = topDialog();
  const focused = document.activeElement as HTMLElement;
  const around = focused.closest<HTMLElement>('[aria-modal]');
  // A full-screen layer traps the focus by itself.
  if (!dialog || (around && !dialogs.includes(around))) return;
  const stops = stopsIn(dialog);
  const at = stops.indexOf(focused);
  const next = event.shiftKey ? stops.at(Math.max(at, 0) - 1) : stops[(at + 1) % stops.length];
  event.preventDefault();
  next?.focus();
};

const onKey = (event: KeyboardEvent) => {
  const { target } = event;
  if (event.key === 'Tab') keepTabInDialog(event);
  // React Native for Web activates only buttons with Space.
  if (event.key === ' ' && target instanceof HTMLDivElement && target.matches(TICKED_BY_SPACE)) {
    event.preventDefault();
    if (!event.repeat) target.click();
  }
};
// In the capture phase, because text fields stop their key events from bubbling.
document.addEventListener('keydown', onKey, true);

export const useDialogFocus: UseDialogFocus = (isOpen) => {
  const frame = useRef<View>(null);
  useEffect(() => {
    const dialog = frame.current as unknown as HTMLElement | null;
    if (!isOpen || !dialog) return undefined;
    const before = document.activeElement as HTMLElement | null;
    dialogs.push(dialog);
    dialog.tabIndex = -1;
    // The dialog is still below the screen, about to slide in, and must not be scrolled to.
    if (topDialog() === dialog && !dialog.contains(before)) dialog.focus({ preventScroll: true });
    return () => {
      dialogs.splice(dialogs.indexOf(dialog), 1);
      const hasLostFocus = dialog.contains(document.activeElement) || document.activeElement === document.body;
      if (hasLostFocus) (topDialog() ?? before)?.focus({ preventScroll: true });
    };
  }, [isOpen]);
  return frame;
};

/** Props for a view that is mounted but hidden. `inert` keeps it from taking focus. */
export const outOfSight = (isHidden: boolean) => ({ 'aria-hidden': isHidden, inert: isHidden });
