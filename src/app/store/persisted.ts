import { isPlainObject, type Reducer } from '@reduxjs/toolkit';
import { persistReducer, type Storage } from 'redux-persist';
import { keyValue } from '#/platform/keyValue';
import { wholeNumber } from '#/shared/wholeNumber';

type Entries = Record<string, unknown>;

const isText = (value: unknown) => typeof value === 'string' || typeof value === 'number';

/**
 * The stored value, if it is of the kind of the initial one: a list, a record, a text or a number. With any other, the
 * app might crash at every start. Records are merged over the initial ones, field by field.
 */
const restored = (initial: unknown, stored: unknown): unknown => {
  if (Array.isArray(initial)) return Array.isArray(stored) ? stored.filter((entry) => entry !== null) : initial;
  if (isPlainObject(initial)) {
    if (!isPlainObject(stored)) return initial;
    const [before, fields] = [initial as Entries, Object.entries(stored)];
    return { ...before, ...Object.fromEntries(fields.map(([name, value]) => [name, restored(before[name], value)])) };
  }
  // Older versions stored some numbers as texts.
  if (typeof initial === 'number') return typeof stored === 'number' ? stored : wholeNumber(stored, initial);
  if (typeof initial === 'string') return isText(stored) ? stored : initial;
  // False and null stand for "nothing yet", and tell no kind.
  return stored;
};

/** Merges the stored entries over the initial state. */
const restore = (names: string[]) => (stored: Entries, _original: unknown, initial: Entries) => {
  const found = names.filter((name) => name in stored);
  return { ...initial, ...Object.fromEntries(found.map((name) => [name, restored(initial[name], stored[name])])) };
};

/** Persists the named entries of a reducer's state under `key`, so that they survive a restart. */
export const persisted = <State>(key: string, names: string[], reducer: Reducer<State>, storage: Storage = keyValue) =>
  persistReducer(
    // No timeout: a slow read would be abandoned and the stored record overwritten.
    { key, whitelist: names, storage, timeout: 0, stateReconciler: restore(names) as never },
    reducer,
  ) as unknown as Reducer<State>;
