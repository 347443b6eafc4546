/*
 * Keeps one record of purchases that two sides work on: a device buys and finishes through the
 * `/store/:device` routes, while the console lists purchases and settles pending ones. In these
 * routes a sale only moves forward, from pending to paid to finished, or starts out as paid. The
 * device's calls go through `reach` first and fail with 503 while the settings make the store
 * unreachable; the console's calls do not.
 */
import type { FastifyInstance } from 'fastify';
import type { Backend } from '../backend';
import { Refusal } from '../refusal';
import type { Sale } from '../shop/sales';

type Ask = {
  Params: { device: string; id: string };
  Body: { sku?: string; uuid?: string; isPending?: boolean; token?: string; state?: string };
};

const API = '/console/api';

const shown = ({ id, sku, token, state }: Sale) => ({ id, sku, token, state });
const reported = (sale: Sale) => ({ ...shown(sale), uuid: sale.uuid });

/** The simulated store and its console endpoints. Purchases belong to devices, not players. */
export const storeRoutes = (server: FastifyInstance, backend: Backend) => {
  const { sales } = backend;
  // Reads the settings at each call, so a change made there counts from the next request on.
  const reach = () => {
    if (!backend.settings.store.isReachable) throw new Refusal('The store cannot be reached.', 503);
    return backend.settings.store;
  };

  server.get(`${API}/purchases`, async () => sales.all().map(shown));

  server.patch<Ask>(`${API}/purchases/:id`, async ({ params, body }) => {
    const sale = sales.all().find(({ id }) => String(id) === params.id);
    if (!sale) throw new Refusal('There is no such purchase.', 404);
    if (body.state !== 'paid' || sale.state !== 'pending')
      throw new Refusal('Only a pending purchase can be changed, and only to "paid".', 400);
    return shown(sales.setState(sale, 'paid'));
  });

  server.get<Ask>(`${API}/store/:device`, async ({ params }) => ({
    answer: reach().answer,
    unfinished: sales
      .all()
      .filter(({ device, state }) => device === params.device && state !== 'finished')
      .map(reported),
  }));

  server.post<Ask>(`${API}/store/:device/buy`, async ({ params: { device }, body: { sku, uuid, isPending } }) => {
    reach();
    if (!sku) throw new Refusal('Send a "sku".', 400);
    const state = isPending ? 'pending' : 'paid';
    return reported(sales.add({ sku, uuid, state, device, at: backend.now() }, backend.settings));
  });

  server.post<Ask>(`${API}/store/:device/finish`, async ({ body }) => {
    if (reach().failsFinish) throw new Refusal('The store could not finish the purchase.', 502);
    const sale = sales.all().find(({ token }) => token === body.token);
    // A finished sale passes as well, so a finish that is repeated after a lost reply succeeds
    // again and leaves the state as it was.
    if (!sale || sale.state === 'pending') throw new Refusal('There is no such paid purchase.', 404);
    return shown(sales.setState(sale, 'finished'));
  });
};
