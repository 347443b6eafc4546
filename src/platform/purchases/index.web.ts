/*
 * Puts the simulated store behind the same session and polling logic that the phones use.
 */
import { makePurchaseStore } from './makePurchaseStore';
import { simulatedStore } from './simulatedStore';

export const purchaseStore = makePurchaseStore(simulatedStore);
