/*
 * Tests form fields as a user meets them: `draw` renders one field, `type` and `press` act on it,
 * and the checks read the reports, the shown error or the store. `keep` plays the parent, which
 * puts reports into the store, where the field also picks up values written by others. Store and
 * reports are new for each test, so `last` can't see an earlier test's report.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { makeStore } from '#/app/store/store';
import { Validators } from '#/shared/validators';
import { setFormInfo } from '#/state/interface';
import { AutoFormInput } from './AutoFormInput';
import { FormInputTypes } from './FormInputTypes';
import type { AutoFormInputProps, FormInputReport } from './types';

const { TEXT, PASSWORD, CHECKBOX, DROPDOWN, DATE_PICKER } = FormInputTypes;

let store: ReturnType<typeof makeStore>;
let reports: FormInputReport[];

/** Renders a field whose parent saves its reports in the store. */
const draw = (field: Omit<AutoFormInputProps, 'emitInput'>) => {
  const keep = (report: FormInputReport) => {
    reports.push(report);
    // A field without an `id` reports no key, so its report is recorded but not stored. Repeating
    // `key` after the spread gives the compiler the narrowed type.
    if (report.key !== undefined) store.dispatch(setFormInfo({ ...report, key: report.key }));
  };
  return render(
    <Provider store={store}>
      <AutoFormInput {...field} emitInput={keep} />
    </Provider>,
  );
};
const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value } });
const press = (name: string | RegExp, role = 'button') => fireEvent.click(screen.getByRole(role, { name }));
const last = () => reports.at(-1);
/**
 * No alert reads as `undefined`, which the tests expect where a field has no message.
 */
const error = () => screen.queryByRole('alert')?.textContent;

beforeEach(() => {
  store = makeStore();
  reports = [];
});

const { NOT_EMPTY, EMAIL, NAME } = Validators;
// Validity and message are separate: "4711" fails as a name without a message, and a text without
// a validator is reported as not validated.
test.each([
  [NOT_EMPTY, '  ', false, 'Must not be empty.'],
  [NOT_EMPTY, 'a', true, undefined],
  [EMAIL, 'ada@example', false, 'Invalid email format'],
  [EMAIL, 'ada@example.com', true, undefined],
  [NAME, '4711', false, undefined],
  [undefined, 'anything', false, undefined],
])('a validator decides (%#)', (validator, value, validated, message) => {
  draw({ id: 'field', type: TEXT, validator });
  // The field reports its empty value on mount, so the parent knows it is invalid before anyone
  // types, while no error shows yet.
  expect(reports).toEqual([{ key: 'field', value: '', validated: false }]);
  expect(error()).toBeUndefined();
  type(value);
  expect(last()).toEqual({ key: 'field', value, validated });
  expect(error()).toBe(message);
  type('');
  expect(error()).toBeUndefined();
});

test('blanks at the ends vanish while one types, where that is asked for', () => {
  draw({ type: TEXT, trimInput: true });
  type(' ada ');
  // Trims to the "ada" already held, so the box must drop the blank although the value doesn't
  // change.
  type('ada ');
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('ada');
  expect(last()).toEqual({ key: undefined, value: 'ada', validated: false });
});

test('what the owner writes into the store shows in the field, which then gives its own verdict', () => {
  draw({ id: 'email', type: TEXT, validator: EMAIL });
  const write = (value: string) =>
    act(() => {
      // Claims `validated: true` even for an incomplete address; the field must check the text
      // itself and put `false` into the store.
      store.dispatch(setFormInfo({ key: 'email', value, validated: true }));
    });
  write('ada@example');
  expect(screen.getByDisplayValue('ada@example')).toBeTruthy();
  expect(store.getState().formInfo).toEqual({ email: { value: 'ada@example', validated: false } });
  type('ada');
  // The same text as in the first write must show again after typing, so comparing with the last
  // outside value wouldn't do.
  write('ada@example');
  expect(screen.getByDisplayValue('ada@example')).toBeTruthy();
});

test('a box must be ticked to count', () => {
  draw({ type: CHECKBOX, label: 'I agree' });
  expect(last()).toMatchObject({ value: false, validated: false });
  press('I agree', 'checkbox');
  expect(last()).toMatchObject({ value: true, validated: true });
});

test('a password is hidden until the eye is pressed', () => {
  draw({ type: PASSWORD, label: 'Password' });
  const shown = () => screen.getByLabelText('Password').getAttribute('type');
  expect(shown()).toBe('password');
  press('Show password');
  expect(shown()).not.toBe('password');
});

test('a list reports the value picked; the empty choice is no entry and no fault', () => {
  draw({ type: DROPDOWN, label: 'Month', options: [{ label: '05', value: 5 }], validator: NOT_EMPTY });
  press('Month: Select an item...');
  press('05', 'radio');
  // The report carries the option's value, the number 5, not its label "05".
  expect(last()).toMatchObject({ value: 5, validated: true });
  press('Month: 05');
  press('Select an item...', 'radio');
  expect(last()).toMatchObject({ value: null, validated: false });
  expect(error()).toBeUndefined();
  press('Month: Select an item...');
  fireEvent.keyDown(document.body, { key: 'Escape' });
  expect(screen.queryByRole('radio')).toBeNull();
});

test('a list without an empty choice shows its first option, as a locked list of one does', () => {
  draw({ type: DROPDOWN, options: [{ label: 'Vennagh', value: 7 }], hidePlaceHolder: true, disabled: true });
  press('Vennagh');
  expect(screen.queryByRole('radio')).toBeNull();
  // The option on show is only displayed: the report still holds the empty value, not 7.
  expect(last()).toMatchObject({ value: '' });
});

test('a date is picked by its parts and begins where it was left', () => {
  jest.useFakeTimers({ now: new Date(2026, 0, 31) });
  draw({ type: DATE_PICKER, label: 'Born', validator: Validators.ADULT_ONLY });
  // Queried by text: queries by role and name are slow in long lists.
  const tap = (text: string) => fireEvent.click(screen.getByText(text));
  const isChosen = (text: string) => screen.getByText(text).closest('[role=radio]')!.getAttribute('aria-checked');

  press('Born');
  tap('February');
  // The picker opens on today, 31 January 2026. February has 28 days that year, so the chosen day
  // drops from 31 to 28.
  expect(isChosen('28')).toBe('true');
  expect(screen.queryByText('29')).toBeNull();
  tap('July');
  tap('5');
  tap('OK');
  // The year was left at 2026, so the date lies in the future and fails the age check.
  expect(last()).toMatchObject({ value: '2026-07-05', validated: false });
  expect(error()).toBe('You must be 18 years old or older.');

  press('Born: 2026-07-05');
  expect(isChosen('July')).toBe('true');
  tap('May');
  tap('Cancel');
  expect(last()).toMatchObject({ value: '2026-07-05' });
  jest.useRealTimers();
});
