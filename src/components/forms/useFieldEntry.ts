/*
 * Keeps a field's value, switch state and address in one entry and in step with the store. A
 * change makes a new entry, which is judged during render and then reported through `emitInput` in
 * a layout effect. In the other direction, a stored value is adopted if it differs from
 * `knownValue`. That ref holds the last value reported or adopted, so a field's own report coming
 * back from the store is not taken for a new one.
 */
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { AddressLookupPayload } from '#/services/addresses/addressLookup';
import { Validators } from '#/shared/validators';
import type { FormInfoEntry } from '#/state/interface';
import { useAppSelector } from '#/state/store';
import { FormInputTypes } from './FormInputTypes';
import type { AutoFormInputProps, FieldValue } from './types';
import { ValidatorError } from './ValidatorError';

type Entry = { value: FieldValue; isOn: boolean; address: AddressLookupPayload };

const isFieldValue = (value: unknown): value is string | number | boolean =>
  ['string', 'number', 'boolean'].includes(typeof value);

/**
 * A missing store entry counts as an empty string, so removing it empties the field.
 */
const valueOf = (stored?: FormInfoEntry) => (stored ? stored.value : '');

const errorOf = (validator: AutoFormInputProps['validator']) => {
  // Finds the validator's name by identity; a function that is not itself in `Validators` gives no
  // error text.
  const name = (Object.keys(Validators) as (keyof typeof Validators)[]).find((key) => Validators[key] === validator);
  return (name && ValidatorError()[name]) ?? '';
};

const judge = ({ type, validator }: AutoFormInputProps, { value, isOn }: Entry) => {
  if (type === FormInputTypes.TOGGLE || type === FormInputTypes.CHECKBOX) return { validated: isOn, error: '' };
  const validated = validator?.(value === null ? null : String(value)) ?? false;
  // An empty value can be invalid without showing an error, so an untouched field is not marked.
  const isRefused = validator !== undefined && !validated && value !== null && value !== '';
  return { validated, error: isRefused ? errorOf(validator) : '' };
};

const reportedValue = ({ type }: AutoFormInputProps, { value, isOn, address }: Entry) => {
  if (type === FormInputTypes.AUTOCOMPLETE) return address;
  return type === FormInputTypes.TOGGLE || type === FormInputTypes.CHECKBOX ? isOn : value;
};

/** A field's value and error. Changes are reported at once; a value that the parent writes to the store is adopted. */
export const useFieldEntry = (field: AutoFormInputProps) => {
  const { id, initialValue, emitInput } = field;
  const stored = useAppSelector(({ formInfo }) => (id === undefined ? undefined : formInfo[id]));
  // A remounted field starts with its stored value.
  const first = isFieldValue(stored?.value) ? stored.value : '';
  const [entry, setEntry] = useState<Entry>({ value: first, isOn: first === true, address: {} });
  const { validated, error } = judge(field, entry);

  const knownValue = useRef(valueOf(stored));
  const isBegun = useRef(false);

  const adopt = useEffectEvent((written?: FormInfoEntry) => {
    const value = valueOf(written);
    // Address objects and null are not adopted.
    if (value === knownValue.current || !isFieldValue(value)) return;
    knownValue.current = value;
    setEntry({ ...entry, value });
  });
  const report = useEffectEvent((entered: Entry) => {
    const value = reportedValue(field, entered);
    // Must be set before `emitInput`, which may write to the store.
    knownValue.current = value;
    emitInput({ key: id, value, validated });
    // The starting value is reported first; setting the initial value then causes a second report
    // with it. `isBegun` limits this to the first run, so an emptied field is not filled again.
    if (!isBegun.current && initialValue) setEntry({ ...entered, value: initialValue });
    isBegun.current = true;
  });
  // Layout effects: they run before paint and before those of the form and its parent, whose writes therefore win.
  useLayoutEffect(() => adopt(stored), [stored]);
  // Each change creates a new object, so even an unchanged value is reported again.
  useLayoutEffect(() => report(entry), [entry]);

  // Builds on the latest entry, so several changes before the next render are merged.
  const change = (changes: Partial<Entry>) => setEntry((last) => ({ ...last, ...changes }));
  return { ...entry, error, change };
};
