/*
 * Opens notices through the hook's context and closes them as a user would, finding the buttons
 * and the dialog by their roles. The provider is the hook's wrapper, so the dialog it shows can be
 * searched on the screen. `isOpen` then tells whether a press has closed the notice.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react';
import { makeStore } from '#/app/store/store';
import { NotificationProvider } from './NotificationProvider';
import { type NotificationRecord, useNotification } from './useNotification';

/**
 * Holds the result object and not its current value, so that the helpers read the context of the
 * latest render.
 */
let caller: { current: ReturnType<typeof useNotification> };
const show = (notice: NotificationRecord) => act(() => caller.current.addNotification(notice));
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const isOpen = () => screen.queryByRole('alertdialog') !== null;

beforeEach(() => {
  makeStore();
  caller = renderHook(useNotification, { wrapper: NotificationProvider }).result;
});

// The columns are the rule, the notice, the button to press and whether the dialog stays open.
// Pressing the confirm button leaves a notice open only if it has neither a close nor a cancel
// button.
test.each([
  ['a plain notice closes by its X', {}, 'Close', false],
  ['and by its own button', { button: 'OK' }, 'OK', false],
  ['a required update stays after its button', { button: 'Update', hideCloseButton: true }, 'Update', true],
  ['an offered one closes', { button: 'Update', hideCloseButton: true, hasCancelButton: true }, 'Update', false],
  ['and can be cancelled', { button: 'Update', hideCloseButton: true, hasCancelButton: true }, 'Cancel', false],
])('%s', (_rule, notice, button, staysOpen) => {
  show(notice);
  press(button);
  expect(isOpen()).toBe(staysOpen);
});

test('each button runs its own action', () => {
  const buttonAction = jest.fn();
  const cancelAction = jest.fn();
  show({ button: 'Leave', hasCancelButton: true, buttonAction, cancelAction });
  press('Cancel');
  expect(cancelAction).toHaveBeenCalledTimes(1);
  expect(buttonAction).not.toHaveBeenCalled();
});

test('a notice put up by the action of the one before stays', () => {
  const notice = { message: 'Try again', button: 'OK' };
  // The action puts up the next notice while the press is still being handled. Clearing after the
  // action would wipe out the new notice.
  show({ ...notice, buttonAction: () => caller.current.addNotification({ message: 'Still no luck' }) });
  press('OK');
  expect(screen.getByText('Still no luck')).toBeTruthy();
});

test('a new notice replaces the one before, which does not come back', () => {
  show({ message: 'first' });
  show({ message: 'second' });
  expect(screen.queryByText('first')).toBeNull();
  act(() => caller.current.clearNotification());
  expect(isOpen()).toBe(false);
});

test('without a close and a cancel button neither the backdrop nor the back key closes it', () => {
  show({ message: 'Connection lost', hideCloseButton: true });
  fireEvent.click(screen.getByRole('alertdialog').firstElementChild!);
  fireEvent.keyDown(document.body, { key: 'Escape' });
  expect(isOpen()).toBe(true);
  // The counter-check: the same click closes a notice that has its close button, so the click
  // above did reach the backdrop.
  show({ message: 'Saved' });
  fireEvent.click(screen.getByRole('alertdialog').firstElementChild!);
  expect(isOpen()).toBe(false);
});
