/*
 * Registers its two routes directly on the server, without the router, so they ask for no session:
 * the player is whoever the query names, and events get the backend's time.
 */
import type { FastifyInstance } from 'fastify';
import type { Backend } from '../backend';
import { flagsFor } from '../flags';
import { shortened } from '../shortened';
import { textFields } from '../textFields';

const ANALYTICS_PATH = '/dive';

/** The simulated analytics service: serves each player's flags as JSON strings, and logs events for the console. */
export const serveAnalytics = (server: FastifyInstance, backend: Backend) => {
  server.get(`${ANALYTICS_PATH}/config`, async ({ query }) => {
    const flags = Object.entries(flagsFor(backend, textFields(query).playerId));
    // Each value is encoded on its own: the flag true is sent as the text "true".
    return Object.fromEntries(flags.map(([key, value]) => [key, JSON.stringify(value)]));
  });
  server.post(`${ANALYTICS_PATH}/events`, async ({ body }) => {
    // The fallback keeps the destructuring from failing when a request has no body.
    const { name, body: payload } = (body ?? {}) as { name?: unknown; body?: unknown };
    return backend.events.add({
      at: backend.now(),
      target: 'dive',
      name: String(shortened(name)),
      payload: shortened(payload),
    });
  });
};
