/*
 * Starts the store on first import, so that importers share one store and persistor.
 */
import { startStore } from './store';

export const { store, persistor } = startStore();
