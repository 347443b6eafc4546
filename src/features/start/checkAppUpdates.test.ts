/*
 * Tests the comparison of versions by itself, then the whole update check against rules put on a
 * test server. In the server tests `check` stores the rules, runs the check as version 2.1 and
 * gives back the titles of the notices told. The notices themselves stay in `notices`, so that a
 * test can press their buttons. The block and a declined update live in the store, which carries
 * them from one `check` to the next within a test.
 */
import { waitFor } from '@testing-library/react';
import { Linking } from 'react-native';
import type { NotificationRecord } from '#/components/notices/useNotification';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { replyCache } from '#/services/http/replyCache';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { textsApi } from '#/services/texts/textsApi';
import { Endpoints } from '#/shared/endpoints';
import { checkAppUpdates } from './checkAppUpdates';
import { isOlderVersion } from './isOlderVersion';

// Parts compare as numbers, so 1.10 is newer than 1.9. For 1.x.1 against 1.0.2 the middle pair is
// NaN against 0, neither smaller nor larger, and the last pair, 1 < 2, decides.
test.each([
  ['1.2', '1.2.0', false],
  ['1.2.0', '1.2', false],
  ['1.10', '1.9', false],
  ['1.9', '1.10', true],
  ['1.2', '1.2.1', true],
  ['1.99.99', '2.0', true],
  ['2.0', '1.99.99', false],
  ['1.x.1', '1.0.2', true],
  ['1.2', '1.2.x', true],
])('%s is older than %s: %s', (version, minimum, isOlder) => {
  expect(isOlderVersion(version, minimum)).toBe(isOlder);
});

describe('with the rules of the server', () => {
  let client: TestClient;
  let notices: NotificationRecord[];
  beforeEach(async () => {
    client = await openTestClient(textsApi);
    notices = [];
  });
  afterEach(() => client.close());

  const rule = (action: string, minVersion: string | number) => ({ action, minVersion, link: 'https://store' });
  const check = async (...versions: object[]) => {
    // Otherwise a second `check` in one test could be answered with the rules of the first.
    replyCache.clear();
    await client.operate('PUT', 'settings', { versions: { android: { versions } } });
    notices = [];
    await checkAppUpdates((notice) => notices.push(notice), '2.1');
    return notices.map(({ title }) => title);
  };
  const isBlocked = () => client.store.getState().update.hasForceUpdate;

  test('a required update is told before a suggested one, and as long as it is due', async () => {
    expect(await check(rule('should', 3), rule('must', 3))).toEqual(['Update Required']);
    expect(notices[0]).toMatchObject({ hideCloseButton: true, button: 'Update Now!' });
    expect(notices[0]?.hasCancelButton).toBeFalsy();
    expect(isBlocked()).toBe(true);
    // 2.1 has a part beyond 2, so the required rule is not due, but 2.1.1 has one beyond 2.1. The
    // block from the first check must be lifted again.
    expect(await check(rule('must', 2), rule('should', '2.1.1'))).toEqual(['Update Available']);
    expect(isBlocked()).toBe(false);
  });

  test.each(['must', 'should'])(
    'the button of a "%s" rule opens its link unasked, and reports a failure',
    async (kind) => {
      jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
      // The link has to be tried although `canOpenURL` says no. The reset drops the calls of the
      // previous case, as exactly one is expected below.
      const open = jest.spyOn(Linking, 'openURL').mockReset().mockRejectedValue(new Error('No store.'));
      await check({ ...rule(kind, 3), link: 'market://details' });
      notices[0]?.buttonAction?.();
      // `buttonAction` returns no promise, so the report can only be waited for.
      await waitFor(() => expect(client.errors()).toMatchObject([{ code: FrontendErrorCodes.OPEN_URL_ERROR }]));
      expect(open.mock.calls).toEqual([['market://details']]);
    },
  );

  test('a suggested update is not told again after a no', async () => {
    await check(rule('should', 3));
    // Being shown once does not count as a no: only `cancelAction` sets the flag that silences the
    // notice.
    expect(await check(rule('should', 3))).toEqual(['Update Available']);
    notices[0]?.cancelAction?.();
    expect(await check(rule('should', 3))).toEqual([]);
  });

  test('only the first two rules count, and the later of a kind', async () => {
    // The third rule is cut off, and of the two required ones the later, 2, wins. Version 2.1
    // satisfies it, so nothing is told.
    expect(await check(rule('must', 3), rule('must', 2), rule('should', 3))).toEqual([]);
  });

  test('rules that cannot be had keep nobody out', async () => {
    // Sets the block first, so that the failed check has something to lift.
    await check(rule('must', 3));
    await client.operate('POST', 'faults', { path: Endpoints.VERSION_CONTROL, status: 500 });
    replyCache.clear();
    expect(await checkAppUpdates(() => {}, '2.1')).toMatchObject({ mustUpdate: false });
    expect(isBlocked()).toBe(false);
  });
});
