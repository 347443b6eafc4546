/*
 * Presses Escape as the back key, first with a layer showing over a listening screen, then with
 * the layer hidden.
 */
import { fireEvent, render } from '@testing-library/react';
import { DeclarativeBackHandler } from './DeclarativeBackHandler';
import { FullScreenLayer } from './FullScreenLayer';

test('while a layer shows, the back key does not reach the screen behind it', () => {
  const leave = jest.fn();
  const screen = (isVisible: boolean) => (
    <>
      <DeclarativeBackHandler handler={leave} />
      <FullScreenLayer isVisible={isVisible} />
    </>
  );
  const { rerender } = render(screen(true));
  fireEvent.keyDown(document.body, { key: 'Escape' });
  expect(leave).not.toHaveBeenCalled();

  // Hiding the layer unmounts its own handler, so this press falls through to `leave`, whose count
  // goes from 0 to 1.
  rerender(screen(false));
  fireEvent.keyDown(document.body, { key: 'Escape' });
  expect(leave).toHaveBeenCalledTimes(1);
});
