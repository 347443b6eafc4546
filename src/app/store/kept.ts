import { isPlainObject, type Reducer } from '@reduxjs/toolkit';
import { persistReducer, type Storage } from 'redux-persist';
import { keyValue } from '../../platform/keyValue';

type Entries = Record<string, unknown>;

/** Lays the stored entries over the initial ones: a record field by field, anything else whole. */
const restore = (names: string[]) => (stored: Entries, _original: unknown, initial: Entries) => {
  const merged = (now: unknown, then: unknown) =>
    isPlainObject(now) && isPlainObject(then) ? { ...now, ...then } : isPlainObject(now) ? now : then;
  const found = names.filter((name) => name in stored);
  return { ...initial, ...Object.fromEntries(found.map((name) => [name, merged(initial[name], stored[name])])) };
};

/** A reducer whose named entries survive a restart of the app, in a record of their own. */
export const kept = <State>(key: string, names: string[], reducer: Reducer<State>, storage: Storage = keyValue) =>
  persistReducer(
    // Without the time limit's end a slow read would be given up, and its record written over.
    { key, whitelist: names, storage, timeout: 0, stateReconciler: restore(names) as never },
    reducer,
  ) as unknown as Reducer<State>;
