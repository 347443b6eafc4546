/*
 * Drives frames with Escape presses to pin down who receives the back key: the order among stacked
 * frames, the first moment a frame can hear it, and the precedence of a focused text field.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useLayoutEffect } from 'react';
import { TextInput } from 'react-native';
import { JSModal, type JSModalProps } from './JSModal';

const back = () => fireEvent.keyDown(document.body, { key: 'Escape' });
const frame = (props: Partial<JSModalProps>) => <JSModal isVisible {...props} />;

test('the back key reaches the newest frame that wants it, and those behind only when it declines', () => {
  const asked: string[] = [];
  const listener = (name: string, answer: boolean) => () => {
    asked.push(name);
    return answer;
  };
  // The last frame leaves `disableBackDismiss` off, so it mounts no back handler and its listener
  // must not be asked, although it is the newest.
  render(
    <>
      {frame({ disableBackDismiss: true, onBackButtonPress: listener('first', true) })}
      {frame({ disableBackDismiss: true, onBackButtonPress: listener('second', true) })}
      {frame({ disableBackDismiss: true, onBackButtonPress: listener('third', false) })}
      {frame({ onBackButtonPress: listener('deaf', true) })}
    </>,
  );
  back();
  // The third is asked first and returns false, which passes the press on; the second returns true
  // and ends it, so the first is not asked.
  expect(asked).toEqual(['third', 'second']);
});

test('the back key works from the moment the frame is on screen', () => {
  const onBack = jest.fn(() => true);
  const PressAtOnce = () => {
    // Without `fireEvent`, which cannot be used while React renders.
    useLayoutEffect(() => {
      document.body.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
    }, []);
    return null;
  };
  // Sibling layout effects run in order, so the frame has subscribed before `PressAtOnce`
  // dispatches its key. Subscribing in a passive effect would come too late.
  render(
    <>
      {frame({ disableBackDismiss: true, onBackButtonPress: onBack })}
      <PressAtOnce />
    </>,
  );
  expect(onBack).toHaveBeenCalledTimes(1);
});

test('in a text field the first press ends the typing, and the second reaches the frame', () => {
  const onBack = jest.fn(() => true);
  render(frame({ disableBackDismiss: true, onBackButtonPress: onBack, children: <TextInput aria-label="Name" /> }));
  screen.getByLabelText('Name').focus();
  const presses = [1, 2].map(() => {
    // The focused element is looked up again for each press, because the first one is expected to
    // take the focus away from the input.
    fireEvent.keyDown(document.activeElement!, { key: 'Escape' });
    return onBack.mock.calls.length;
  });
  expect(presses).toEqual([0, 1]);
});
