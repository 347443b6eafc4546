/*
 * Exercises the retry helper with pauses of zero, so that the tests need no real waiting.
 */
import { withRetries } from './withRetries';

test('a read that fails is tried again, and the last failure is reported', async () => {
  const read = jest.fn<Promise<string>, []>().mockRejectedValueOnce(new Error('locked')).mockResolvedValue('token');
  await expect(withRetries(read, [0, 0])).resolves.toBe('token');

  const locked = jest.fn<Promise<string>, []>().mockRejectedValue(new Error('locked'));
  await expect(withRetries(locked, [0, 0])).rejects.toThrow('locked');
  // Two pauses allow two more reads after the first: 1 + 2 = 3.
  expect(locked).toHaveBeenCalledTimes(3);
});
