/*
 * Checks how `Button` passes presses on, with and without its debounce. Fake timers set the exact
 * gaps between presses.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Button } from './Button';

const press = () => fireEvent.click(screen.getByRole('button'));

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});

test('the first of quick presses counts, also when the button is drawn again between them', () => {
  const onPress = jest.fn();
  const { rerender } = render(<Button label="Buy" isDebounce onPress={onPress} />);
  const pressAfter = (time: number) => {
    jest.advanceTimersByTime(time);
    rerender(<Button label="Buy" isDebounce onPress={onPress} />);
    press();
    return onPress.mock.calls.length;
  };
  // The times are gaps, so the presses fall at 0, 300, 700 and 1300 ms. The third comes 700 ms
  // after the accepted one and still does not count: an ignored press also restarts the quiet time
  // of 500 ms.
  expect([0, 300, 400, 600].map(pressAfter)).toEqual([1, 1, 1, 2]);
});

test('without that filter every press counts, and none on a disabled button', () => {
  const onPress = jest.fn();
  const { rerender } = render(<Button label={['Buy', 'now']} onPress={onPress} />);
  press();
  press();
  expect(onPress).toHaveBeenCalledTimes(2);
  rerender(<Button label={['Buy', 'now']} disabled onPress={onPress} />);
  press();
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(screen.getByText('now')).toBeTruthy();
});
