/*
 * Covers the ways `withinSeconds` can settle: undefined at the limit, the task's own value, or its
 * error.
 */
import { withinSeconds } from './withinSeconds';

test('a task that never ends is given up in time, and one that ends is not changed', async () => {
  jest.useFakeTimers();
  const endless = withinSeconds(3, new Promise<string>(() => {}));
  jest.advanceTimersByTime(3000);
  await expect(endless).resolves.toBeUndefined();

  await expect(withinSeconds(3, Promise.resolve('answer'))).resolves.toBe('answer');
  await expect(withinSeconds(3, Promise.reject(new Error('refused')))).rejects.toThrow('refused');
  // Tasks that settle early must also clear their limit timer.
  expect(jest.getTimerCount()).toBe(0);
});
