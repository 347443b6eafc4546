/*
 * Drives the form through the DOM with a store from `makeStore`, and checks when it moves between
 * steps, when it calls `next` and which values it keeps. The tests build text fields with `field`
 * and `layout`, mount them with `draw`, type by label and press the button whose name contains
 * "Send". The function that `draw` returns gives new props to the mounted form, so its step
 * survives from one drawing to the next. `next` is shared by the tests, and its call count is
 * cumulative within one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { type ReactNode, useEffect } from 'react';
import { Provider } from 'react-redux';
import { makeStore } from '#/app/store/store';
import { Validators } from '#/shared/validators';
import { setFormInfo } from '#/state/interface';
import { FlowBehaviours } from './FlowBehaviours';
import { Form } from './Form';
import { FormInputTypes } from './FormInputTypes';
import type { FormInputDescriptor, FormLayout } from './types';

const { NOT_EMPTY, NO_VALIDATION, EMAIL } = Validators;

let store: ReturnType<typeof makeStore>;
const next = jest.fn();

const field = (id: string, more: Partial<FormInputDescriptor> = {}): FormInputDescriptor => ({
  id,
  label: id,
  type: FormInputTypes.TEXT,
  validator: NOT_EMPTY,
  ...more,
});
/**
 * The button text carries the index of its step: "Send 1" proves that the second step is shown,
 * while `button` finds either by "Send".
 */
const layout = (...steps: FormInputDescriptor[][]): FormLayout => ({
  header: {},
  steps: steps.map((formInputList, index) => ({ formInputList, submitButtonText: `Send ${index}` })),
});

/**
 * Wraps the content in the same store on each drawing, so that React updates the form instead of
 * mounting a new one. Drawing null unmounts it and leaves the store readable.
 */
const draw = (content: ReactNode) => {
  const tree = (now: ReactNode) => <Provider store={store}>{now}</Provider>;
  const { rerender } = render(tree(content));
  return (now: ReactNode) => rerender(tree(now));
};
const input = (label: string) => screen.getByLabelText<HTMLInputElement>(label);
const type = (label: string, value: string) => fireEvent.change(input(label), { target: { value } });
const button = () => screen.getByRole<HTMLButtonElement>('button', { name: /Send/ });
const submit = () => fireEvent.click(button());
/**
 * Writes as a parent would, with `validated: true` whatever the value is.
 */
const write = (key: string, value: string) => store.dispatch(setFormInfo({ key, value, validated: true }));

beforeEach(() => {
  // The button is debounced, so time must pass between presses.
  let now = 0;
  jest.spyOn(performance, 'now').mockImplementation(() => (now += 1000));
  store = makeStore();
  // The mock outlives a test, so its call count has to start from zero again.
  next.mockReset();
});
afterEach(() => jest.restoreAllMocks());

test('can be sent once all shown fields are valid, and leaves nothing behind', () => {
  const redraw = draw(
    <Form layout={layout([field('subject'), field('body'), field('secret', { hide: true })])} next={next} />,
  );
  submit();
  type('subject', 'Coins');
  submit();
  expect(next).not.toHaveBeenCalled();
  type('body', 'Where are they?');
  submit();
  expect(next).toHaveBeenCalledTimes(1);
  // `secret` is still not validated here although `next` has run: a hidden field does not hold the
  // form back.
  expect(store.getState().formInfo).toMatchObject({ subject: { value: 'Coins' }, secret: { validated: false } });
  redraw(null);
  expect(store.getState().formInfo).toEqual({});
});

test('steps follow each other; what both ask for is still there, and an optional field must be touched once', () => {
  draw(
    <Form
      layout={layout([field('name')], [field('name'), field('middle', { validator: NO_VALIDATION })])}
      next={next}
    />,
  );
  type('name', 'Ada');
  submit();
  expect(button().textContent).toBe('Send 1');
  expect(input('name').value).toBe('Ada');
  // `middle` accepts anything but has not been changed yet, so this press does nothing.
  submit();
  expect(next).not.toHaveBeenCalled();
  type('middle', 'K');
  submit();
  expect(next).toHaveBeenCalledTimes(1);
});

test('an owner may lead the steps, forward and back, and fill in their fields', () => {
  const Owner = ({ step }: { step: number }) => {
    // React runs a child's effects before its parent's, so this write arrives after what the form
    // does in its own effects for the same step.
    useEffect(() => {
      write(step === 0 ? 'country' : 'document', step === 0 ? 'AU' : 'dl');
    }, [step]);
    return (
      <Form
        layout={layout([field('name'), field('country')], [field('name'), field('document')], [field('email')])}
        flowBehaviour={{ 0: FlowBehaviours.SUBMIT, 1: FlowBehaviours.SUBMIT }}
        step={step}
        next={next}
      />
    );
  };
  const redraw = draw(<Owner step={0} />);
  expect(input('country').value).toBe('AU');
  type('name', 'Ada');
  submit();
  expect(next).toHaveBeenCalledTimes(1);
  // With SUBMIT the button calls `next` and the form stays on its step; the owner's `step` is what
  // moves it.
  expect(input('country')).toBeTruthy();

  redraw(<Owner step={1} />);
  expect(input('document').value).toBe('dl');
  expect(input('name').value).toBe('Ada');
  submit();
  expect(next).toHaveBeenCalledTimes(2);

  redraw(<Owner step={0} />);
  expect(input('name').value).toBe('Ada');
  expect(input('country').value).toBe('AU');
  submit();
  expect(next).toHaveBeenCalledTimes(3);
});

test('a locked field shows what the owner writes for it, and its own verdict counts', () => {
  const Owner = ({ email }: { email: string }) => {
    useEffect(() => {
      write('current', email);
    }, [email]);
    return <Form layout={layout([field('current', { validator: EMAIL, disabled: true }), field('new')])} next={next} />;
  };
  const redraw = draw(<Owner email="ada@example" />);
  // With `new` filled in, `current` alone can hold the form back. The owner wrote "ada@example" as
  // validated, yet the field's EMAIL validator rejects it.
  type('new', 'x');
  submit();
  expect(next).not.toHaveBeenCalled();
  redraw(<Owner email="ada@example.com" />);
  expect(input('current').value).toBe('ada@example.com');
  submit();
  expect(next).toHaveBeenCalledTimes(1);
});

test('a behaviour given to the current step later runs at once, and never beyond the last step', () => {
  const steps = layout([field('name')], [field('email')]);
  const forward = { 0: FlowBehaviours.GO_TO_NEXT_STEP, 1: FlowBehaviours.GO_TO_NEXT_STEP };
  const redraw = draw(<Form layout={steps} next={next} />);
  redraw(<Form layout={steps} next={next} flowBehaviour={forward} />);
  expect(button().textContent).toBe('Send 1');
  // Taking the behaviour away and giving it back makes it new for step 1, which is the last one,
  // so the form must stay there.
  redraw(<Form layout={steps} next={next} flowBehaviour={{}} />);
  redraw(<Form layout={steps} next={next} flowBehaviour={forward} />);
  expect(button().textContent).toBe('Send 1');
  // Nothing was typed in this test: a behaviour given this way calls `next` without waiting for
  // valid fields.
  redraw(<Form layout={steps} next={next} flowBehaviour={{ 1: FlowBehaviours.SUBMIT }} />);
  expect(next).toHaveBeenCalledTimes(1);
});

test('the "next" key leads to the next input', () => {
  draw(<Form layout={layout([field('name'), field('email')])} next={next} />);
  act(() => input('name').focus());
  fireEvent.keyDown(input('name'), { key: 'Enter' });
  expect(document.activeElement).toBe(input('email'));
});
