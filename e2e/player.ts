import { test as base } from '@playwright/test';
import { makeServer } from '../backend/server';

/** The journeys' fixture: each worker has its own back-end on a free port, with the console API at `/console/api/`. */
export const test = base.extend<{ ownCommands: boolean; looseReplies: boolean }, { address: string }>({
  /** The server sends no commands of its own unless a journey opts in: `test.use({ ownCommands: true })`. */
  ownCommands: [false, { option: true }],
  /** The server answers in the form of `backend/looseReplies.ts`. LOOSE_REPLIES=yes runs every journey so. */
  looseReplies: [process.env.LOOSE_REPLIES === 'yes', { option: true }],
  address: [
    async ({}, use) => {
      const server = await makeServer({ pages: process.env.PAGES, testUsers: true });
      await use(await server.listen({ host: '127.0.0.1', port: 0 }));
      await server.close();
    },
    { scope: 'worker' },
  ],
  /** Resets the back-end to the seed data, so that no state or fault of an earlier journey remains. */
  baseURL: async ({ address, ownCommands, looseReplies }, use) => {
    await fetch(`${address}/console/api/reset`, { method: 'POST' });
    await fetch(`${address}/console/api/settings`, {
      method: 'PUT',
      headers: { 'content-type': 'application/json' },
      // A fixed spin result: a random big win would open the rating popup, and free games would take a minute.
      body: JSON.stringify({ ownCommands, looseReplies, spinResult: 'smallWin' }),
    });
    await use(address);
  },
});
export { expect } from '@playwright/test';
