import { test as base } from '@playwright/test';
import { makeServer } from '../backend/server';

/** A journey whose worker has a back-end of its own, on a free port; its console answers under `/console/api/`. */
export const test = base.extend<{ ownCommands: boolean }, { address: string }>({
  /** The lobby is quiet unless a journey asks for the server's own commands: `test.use({ ownCommands: true })`. */
  ownCommands: [false, { option: true }],
  address: [
    async ({}, use) => {
      const server = await makeServer({ pages: process.env.PAGES, testUsers: true });
      await use(await server.listen({ host: '127.0.0.1', port: 0 }));
      await server.close();
    },
    { scope: 'worker' },
  ],
  /** Each journey begins with the seed data: nothing that an earlier one has closed or broken is in its way. */
  baseURL: async ({ address, ownCommands }, use) => {
    await fetch(`${address}/console/api/reset`, { method: 'POST' });
    await fetch(`${address}/console/api/settings`, {
      method: 'PUT',
      headers: { 'content-type': 'application/json' },
      // Left to chance, a big win would open the rating popup over the game, and free games would take a minute.
      body: JSON.stringify({ ownCommands, spinResult: 'smallWin' }),
    });
    await use(address);
  },
});
export { expect } from '@playwright/test';
