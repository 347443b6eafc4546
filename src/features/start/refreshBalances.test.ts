/*
 * Measures with fake timers how often `readBalances` calls `fetch` while every call is rejected.
 */
import { openTestClient } from '#/services/http/testClient';
import { readBalances } from './refreshBalances';

const MINUTE_MS = 60_000;

test('asks a server that is away every other second at first, and once a minute in the end', async () => {
  const client = await openTestClient();
  await client.signIn();
  jest.useFakeTimers();
  const fetching = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('No connection.'));
  const countIn = async (minutes: number) => {
    fetching.mockClear();
    await jest.advanceTimersByTimeAsync(minutes * MINUTE_MS);
    return fetching.mock.calls.length;
  };
  // Not awaited, since it does not resolve while the fetches fail.
  void readBalances();
  // One call at the start and one every two seconds make 16 in half a minute.
  expect(await countIn(0.5)).toBe(16);
  await countIn(9.5);
  // Covers minutes 10 to 15.
  expect(await countIn(5)).toBe(5);
  jest.useRealTimers();
  fetching.mockRestore();
  await client.close();
});
