/*
 * Runs the logger with its real targets and reads what the services were told from the mocked
 * `recordCall`. `Logger.initialize` selects the targets, and `MetricsFacade.sendEvent` then passes
 * an event to each of them. Whether AppsFlyer and Dive start depends on the tracking answer in the
 * store.
 */
import { makeStore } from '#/app/store/store';
import { recordCall } from '#/platform/simulator/recordCall';
import { setAttPermissionStatus } from '#/state/session';
import { store } from '#/state/store';
import { Logger, TARGET_TYPES } from './logger';
import { MetricsFacade } from './metricsFacade';
import { XtremepushTarget } from './targets/xtremepushTarget';

jest.mock('#/platform/simulator/recordCall');

/**
 * Takes in the one name that has no target, which `initialize` must skip.
 */
const targets = Object.values(TARGET_TYPES).map((name) => ({ name }));
const calls = () => jest.mocked(recordCall).mock.calls.map(([target, name, payload]) => [target, name, payload]);
/**
 * `initialize` does not await Dive's start, so its pending promise callbacks need a turn to run.
 */
const settle = () => new Promise(setImmediate);

beforeEach(() => {
  // The tracking answer and the Dive flag live in the store, so each test needs a new one.
  makeStore();
  jest.clearAllMocks();
});

test('before the tracking question no kit starts, and Dive hears nothing', async () => {
  Logger.initialize({ targets });
  MetricsFacade.sendEvent('LOGIN_COMPLETE', { userID: 7, diveItems: {} });
  await settle();
  // The calls follow the order of the target names, and the numeric id arrives as a string.
  expect(calls()).toEqual([
    ['appsflyer', 'setCustomerUserId', { id: '7' }],
    ['xtremepush', 'setUser', { id: '7' }],
    ['crashReports', 'setUserId', { id: '7' }],
  ]);
});

test('after it both kits start, Dive only once', async () => {
  store.dispatch(setAttPermissionStatus(true));
  Logger.initialize({ targets });
  // The Dive flag is set only after `Init` resolves; without this wait the second `initialize`
  // would call `Init` again.
  await settle();
  const removers = Logger.initialize({ targets });
  expect(removers).toHaveLength(2);
  // `Init` comes first because `startDive` runs up to its await before AppsFlyer is set up.
  // AppsFlyer is set up on both calls.
  expect(calls().map(([, name]) => name)).toEqual(['Init', 'setConsentData', 'initSdk', 'setConsentData', 'initSdk']);
});

test('a service that fails keeps the event from no other', () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.spyOn(XtremepushTarget, 'LOGIN_COMPLETE').mockImplementation(() => {
    throw new Error('broken kit');
  });
  Logger.initialize({ targets });
  MetricsFacade.sendEvent('LOGIN_COMPLETE', { userID: 7 });
  // Crash reports come after the broken target in the list, so reaching them proves that the loop
  // went on.
  expect(calls().map(([target]) => target)).toContain('crashReports');
});

describe('what the services are told', () => {
  const { FACEBOOK_APP_EVENTS, APPSFLYER, DIVE } = TARGET_TYPES;
  const named = (name: (typeof TARGET_TYPES)[keyof typeof TARGET_TYPES]) => ({ targets: [{ name }] });

  // Each row holds a title, target, event, payload, the kit's method and the fields it must at
  // least receive.
  test.each([
    ['a purchase without a price', FACEBOOK_APP_EVENTS, 'PURCHASE_COMPLETE', {}, 'logPurchase', { amount: 0 }],
    [
      'any sign-up but that with Facebook',
      FACEBOOK_APP_EVENTS,
      'REGISTRATION_COMPLETE',
      { type: 'google' },
      'logEvent',
      { name: 'fb_mobile_complete_registration', fb_registration_method: 'signUp' },
    ],
    [
      'a sign-up by mail',
      APPSFLYER,
      'REGISTRATION_COMPLETE',
      { type: 'email' },
      'logEvent',
      { name: 'af_complete_registration', af_registration_method: 'signUp' },
    ],
    ['a skipped tutorial', DIVE, 'TUTORIAL_SKIPPED', { id: 3, skipped: true }, 'tutorialSkipeed', { id: 3 }],
    [
      'a pending purchase',
      DIVE,
      'TRANSACTION_PENDING',
      { id: 'u1', is_test: 0, finishAttempt: 2 },
      'transactionPending',
      { transaction_uuid: 'u1', is_test: 1, finish_attempt: 2 },
    ],
  ] as const)('%s', (_what, target, type, payload, name, told) => {
    store.dispatch(setAttPermissionStatus(true));
    Logger.initialize(named(target));
    // Forgets the calls made while the kit started, so that only the event's own call is left.
    jest.mocked(recordCall).mockClear();
    MetricsFacade.sendEvent(type, payload);
    expect(calls()).toEqual([[expect.any(String), name, expect.objectContaining(told)]]);
  });

  test('a sign-up that AppsFlyer has no word for', () => {
    Logger.initialize(named(APPSFLYER));
    MetricsFacade.sendEvent('REGISTRATION_COMPLETE', { type: 'google' });
    expect(calls()).toEqual([]);
  });
});
