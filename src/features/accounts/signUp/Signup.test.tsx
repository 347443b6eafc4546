/*
 * Renders the sign-up dialog with a fresh store and checks two things: where a tap dismisses the
 * keyboard, and whether an edition's form starts with the name fields or the divider.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Keyboard } from 'react-native';
import { Provider } from 'react-redux';
import { makeStore } from '#/app/store/store';
import { NotificationProvider } from '#/components/notices/NotificationProvider';
import { EditionPredicates } from '#/shared/editions';
import { TestIds } from '#/shared/testIds';
import { Signup } from './Signup';

const open = () =>
  render(
    <Provider store={makeStore()}>
      <NotificationProvider>
        <Signup isVisible closeModal={() => {}} />
      </NotificationProvider>
    </Provider>,
  );

// Puts back both the spy and the replaced edition flag, which would otherwise leak into the next
// test.
afterEach(() => jest.restoreAllMocks());

test('a tap outside the content puts the keyboard away, and one inside does not', () => {
  // Has to come before `open`: the dialog reads `Keyboard.dismiss` while rendering, so a later spy
  // would miss the tap.
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  open();
  fireEvent.click(screen.getByTestId(TestIds.SIGNUP_MODAL_FORM));
  expect(dismiss).not.toHaveBeenCalled();
  fireEvent.click(screen.getByTestId('signup-backdrop'));
  expect(dismiss).toHaveBeenCalledTimes(1);
});

test.each([
  ['isDmu', TestIds.FIRST_NAME_INPUT],
  ['isKez', 'signup-divider'],
  ['isCorvast', 'signup-divider'],
] as const)('with %s the form begins with %s', (edition, first) => {
  // Takes effect after the import because `hasNames` reads the flags on each call.
  jest.replaceProperty(EditionPredicates, edition, true);
  open();
  // Exactly one of the two may be there: the name fields and the divider exclude each other.
  expect([TestIds.FIRST_NAME_INPUT, 'signup-divider'].filter((id) => screen.queryByTestId(id))).toEqual([first]);
});
