/*
 * Checks when the rating question comes back, what each answer stores and logs, and that rating
 * depends on the store's page. Each test works on the `app` opened before it and closed after it,
 * and reads the outcome from that app's store, open popup and event list.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Linking } from 'react-native';
import { openTestPopups, type TestPopups } from '#/app/modals/openTestPopups';
import { PackageManifest } from '#/shared/constants';
import { Routes } from '#/shared/routes';
import { setUserResponse } from '#/state/rateTheApp';
import { ShowRateUs } from './ShowRateUs';

let app: TestPopups;
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));
const stored = () => app.store.getState().rateTheApp.userResponse.response;
/**
 * An answer given just now, in this session and version. Tests spread their own fields after it,
 * so only those differ.
 */
const today = () => ({
  restartToken: app.store.getState().restart.token,
  playerId: null,
  appVersion: PackageManifest.version,
});

beforeEach(async () => {
  app = await openTestPopups();
});
afterEach(() => app.close());

// Each row ages one part of the answer. 'later' with an old `appVersion` still holds because its
// restart token matches, while an old token brings the popup back. An unknown answer never
// expires, even with both parts old.
test.each([
  ['no_thanks', { restartToken: 'old' }, false],
  ['no_thanks', { appVersion: 'old' }, true],
  ['later', { appVersion: 'old' }, false],
  ['later', { restartToken: 'old' }, true],
  ['rate_now', { restartToken: 'old' }, false],
  ['rate_now', { appVersion: 'old' }, true],
  ['unknown', { appVersion: 'old', restartToken: 'old' }, false],
])('after the answer %s with %j the question comes again: %s', async (response, since, isAsked) => {
  app.store.dispatch(setUserResponse({ response, ...today(), ...since }));
  await act(async () => ShowRateUs());
  // The event list stays empty even if the popup opens, because the showed event is sent only when
  // no answer is stored.
  expect([app.openName(), app.events]).toEqual([isAsked ? Routes.RateUs : undefined, []]);
});

test.each([
  ['NO, THANKS', 'no_thanks', 'noThanks'],
  ['LATER', 'later', 'later'],
])('%s is stored and logged', async (label, response, action) => {
  await act(async () => ShowRateUs());
  await press(label);
  await app.whenGone();
  expect(stored()).toMatchObject({ response, restartToken: today().restartToken, appVersion: PackageManifest.version });
  expect(app.events).toEqual([
    { type: 'RATE_APP_POPUP_SHOWED', payload: { trigger: '' } },
    { type: 'RATE_APP_POPUP_CLOSED', payload: { action } },
  ]);
});

test("rating counts only when the store's page can be opened, and opens it once", async () => {
  const canOpen = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await app.open(Routes.RateUs);
  await press('Five stars');
  // Lets the refused link check settle, so that the next line looks at the state after it.
  await act(async () => {});
  expect([app.openName(), stored()]).toEqual([Routes.RateUs, undefined]);

  canOpen.mockResolvedValue(true);
  const rate = screen.getByRole('button', { name: 'RATE NOW' });
  // Both clicks come before the link check has resolved, yet only one answer and one opened page
  // may result.
  fireEvent.click(rate);
  fireEvent.click(rate);
  await app.whenGone();
  await waitFor(() => expect(open.mock.calls).toEqual([[expect.stringContaining('/store/android')]]));
  expect([stored()?.response, app.sentEvents('RATE_APP_POPUP_CLOSED')]).toEqual(['rate_now', [{ action: 'close' }]]);
});
