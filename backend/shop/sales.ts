import { randomUUID } from 'node:crypto';
import type { Settings } from '../settings';
import type { SafeStorage } from '../allOrNothing';

type Shelf = Pick<
  Settings,
  'coinPackages' | 'vipPasses' | 'limitedTimeOffer' | 'outOfCoinsOffer' | 'isSale' | 'sale' | 'promoCodes'
>;

export type Sale = {
  id: number;
  sku: string;
  token: string;
  state: 'pending' | 'paid' | 'finished';
  /** The app's transaction uuid, which the store reports back with the purchase. */
  uuid?: string;
  device: string;
  at: number;
  /** The shop's settings at the time of the sale, so that a late confirmation grants what was paid for. */
  shelf: Shelf;
};

/** What the simulated store has sold, oldest first. */
export const openSales = (storage: SafeStorage) => {
  let sales = (storage.read('sales') as Sale[] | null) ?? [];
  const keep = (next: Sale[]) => {
    const before = sales;
    sales = next;
    storage.write('sales', sales, () => (sales = before));
  };
  return {
    all: () => sales,
    add(known: Pick<Sale, 'sku' | 'uuid' | 'state' | 'device' | 'at'>, settings: Settings) {
      const { coinPackages, vipPasses, limitedTimeOffer, outOfCoinsOffer, isSale, sale, promoCodes } = settings;
      const shelf = { coinPackages, vipPasses, limitedTimeOffer, outOfCoinsOffer, isSale, sale, promoCodes };
      const added = { id: sales.length + 1, token: randomUUID(), ...known, shelf };
      keep([...sales, added]);
      return added;
    },
    setState(sale: Sale, state: Sale['state']) {
      const next = { ...sale, state };
      keep(sales.map((other) => (other.id === sale.id ? next : other)));
      return next;
    },
    clear: () => keep([]),
  };
};
