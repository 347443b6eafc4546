/*
 * Runs `handleOpenUrl` against a faked device and compares the error codes that it sends and the
 * number of addresses that it opens.
 */
import { Linking } from 'react-native';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { handleOpenUrl } from './handleOpenUrl';

// The `javascript:` address is refused although the device says that it can open it.
test.each([
  ['', () => Promise.resolve(true), [76], 0],
  ['other://app', () => Promise.resolve(false), [77], 0],
  ['javascript:alert(1)', () => Promise.resolve(true), [77], 0],
  ['https://example.com/a', () => Promise.reject(new Error('No answer.')), [78], 0],
  ['https://example.com/b', () => Promise.resolve(true), [], 1],
])('the address "%s"', async (url, canOpen, codes, openings) => {
  jest.spyOn(Linking, 'canOpenURL').mockImplementation(canOpen);
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  const send = jest.spyOn(MetricsFacade, 'sendEvent').mockClear();
  handleOpenUrl(url);
  // The function returns no promise to await, so this lets its pending steps finish before the
  // mocks are read.
  await new Promise(setImmediate);
  expect([send.mock.calls.map(([, payload]) => payload?.code), open.mock.calls.length]).toEqual([codes, openings]);
});
