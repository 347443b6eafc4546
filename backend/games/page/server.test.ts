/*
 * Checks that a successful reply whose JSON lacks the purse's fields is rejected instead of
 * returned as a balance.
 */
import { server } from './server';

test.each([{ success: false }, { coins: 5 }, null])('%j with status 200 is no purse', async (answer) => {
  AbortSignal.timeout = () => new AbortController().signal;
  globalThis.fetch = jest.fn().mockResolvedValue({ ok: true, status: 200, json: async () => answer });
  await expect(server.purse(0)).rejects.toThrow('no purse');
});
