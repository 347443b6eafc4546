import { isPlainObject, type Reducer } from '@reduxjs/toolkit';
import { persistReducer, type Storage } from 'redux-persist';
import { keyValue } from '../../platform/keyValue';

type Entries = Record<string, unknown>;

/** Merges the stored entries over the initial state: objects field by field, other values whole. */
const restore = (names: string[]) => (stored: Entries, _original: unknown, initial: Entries) => {
  const merged = (now: unknown, then: unknown) =>
    isPlainObject(now) && isPlainObject(then) ? { ...now, ...then } : isPlainObject(now) ? now : then;
  const found = names.filter((name) => name in stored);
  return { ...initial, ...Object.fromEntries(found.map((name) => [name, merged(initial[name], stored[name])])) };
};

/** Persists the named entries of a reducer's state under `key`, so that they survive a restart. */
export const persisted = <State>(key: string, names: string[], reducer: Reducer<State>, storage: Storage = keyValue) =>
  persistReducer(
    // No timeout: a slow read would be abandoned and the stored record overwritten.
    { key, whitelist: names, storage, timeout: 0, stateReconciler: restore(names) as never },
    reducer,
  ) as unknown as Reducer<State>;
