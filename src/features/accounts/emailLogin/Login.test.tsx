/*
 * Renders the login form with a real store and checks, through labels and roles, which messages
 * are shown and whether the button is enabled.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { makeStore } from '#/app/store/store';
import { Login } from './Login';

/**
 * Replaces the whole value of the field instead of adding to it.
 */
const type = (label: string, value: string) => fireEvent.change(screen.getByLabelText(label), { target: { value } });
const problems = () => screen.queryAllByRole('alert').map(({ textContent }) => textContent);
const canSubmit = () => !screen.getByRole<HTMLButtonElement>('button', { name: 'LOG IN' }).disabled;

// Traces one form from empty to valid. At first both fields are lacking but no message shows;
// spaces around the address are dropped while typing; five characters are too few for a password
// and six are enough.
test('the form says what is missing as soon as one types, and can be sent when nothing is', () => {
  render(
    <Provider store={makeStore()}>
      <Login />
    </Provider>,
  );
  expect([problems(), canSubmit()]).toEqual([[], false]);
  type('Email', 'ada');
  expect(problems()).toEqual(['Invalid email format', 'Password is required']);
  type('Email', ' ada@example.com ');
  expect(screen.getByLabelText<HTMLInputElement>('Email').value).toBe('ada@example.com');
  type('Password', 'secre');
  expect([problems(), canSubmit()]).toEqual([['Your password must be at least 6 characters long.'], false]);
  type('Password', 'secret');
  expect([problems(), canSubmit()]).toEqual([[], true]);
});
