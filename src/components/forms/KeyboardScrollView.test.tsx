/*
 * Shows a keyboard at a given height through the captured listener and checks the room the form's
 * frame leaves for it.
 */
import { act, render, screen } from '@testing-library/react';
import { Keyboard, type KeyboardEvent, Text } from 'react-native';
import { KeyboardScrollView } from './KeyboardScrollView';

jest.mock('#/platform/measure', () => ({
  measureInApp: (_view: unknown, tell: (...place: number[]) => void) => tell(0, 100, 600, 200),
}));

// The mocked frame starts at 100 and is 200 high. A keyboard at 250 leaves 150, so 50 becomes
// padding; one at 400 leaves 300, which becomes the limit.
test.each([
  { name: 'ends where the keyboard begins', keyboardAt: 250, room: { maxHeight: '200px', paddingBottom: '50px' } },
  {
    name: 'can still grow as far as there, for a message',
    keyboardAt: 400,
    room: { maxHeight: '300px', paddingBottom: '0px' },
  },
])('a form $name', ({ keyboardAt, room }) => {
  const listen = jest.spyOn(Keyboard, 'addListener');
  render(
    <KeyboardScrollView testID="form">
      <Text>Name</Text>
    </KeyboardScrollView>,
  );
  const show = listen.mock.calls.findLast(([event]) => event === 'keyboardDidShow')![1];
  act(() => show({ endCoordinates: { screenY: keyboardAt } } as KeyboardEvent));
  const { maxHeight, paddingBottom } = screen.getByTestId('form').parentElement!.parentElement!.style;
  expect({ maxHeight, paddingBottom }).toEqual(room);
});
