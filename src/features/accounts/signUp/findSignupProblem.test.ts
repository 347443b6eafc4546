/*
 * Checks which message `findSignupProblem` gives for various editions and entries. Each row loads
 * the module through `loadOn` with its own edition, since the rule on required names is fixed at
 * load time.
 */
import { configureStore } from '@reduxjs/toolkit';
import { loadOn } from '#/platform/device/loadOn';
import { slices } from '#/state/slices';
import type { SignupEntries } from './findSignupProblem';

/**
 * Valid as it stands; a row below overrides only the fields it tests, so a message can come only
 * from those or the edition.
 */
const ada: SignupEntries = {
  firstName: 'Ada',
  lastName: 'Byron',
  email: 'ada@example.com',
  password: 'secret',
  confirmPassword: 'secret',
  acceptedTerms: true,
  emailOptIn: false,
};
const nameless = { firstName: '', lastName: '' };

// Rows with several faults, such as no names and no e-mail, pin down which message comes first.
test.each<[edition: string, entries: Partial<SignupEntries>, problem: string | undefined]>([
  ['vo', {}, undefined],
  ['vo', { ...nameless, email: '' }, 'First name is required'],
  ['dmu', { lastName: ' ' }, 'Last name is required'],
  ['tolve', nameless, undefined],
  ['kez', { ...nameless, email: '' }, 'Email is required'],
  ['kez', { email: "o'neil@club.example.com" }, undefined],
  ['kez', { email: 'ada@example' }, 'Email is not valid'],
  ['kez', { password: '', confirmPassword: '' }, 'Your password must be at least 6 characters long.'],
  ['kez', { confirmPassword: '' }, "Passwords don't match!"],
])('%s, with %j: %s', (edition, entries, problem) => {
  // `bindStore` comes from the same load as the function under test, so that the store is bound in
  // the module instance which that load uses.
  const { bindStore, findSignupProblem } = loadOn({ edition }, () => ({
    ...(require('#/state/store') as typeof import('#/state/store')),
    ...(require('./findSignupProblem') as typeof import('./findSignupProblem')),
  }));
  // The built-in texts are enough.
  bindStore(configureStore({ reducer: { ...slices, textsQuery: () => ({ queries: {} }) } }) as never);
  expect(findSignupProblem({ ...ada, ...entries })).toBe(problem);
});
