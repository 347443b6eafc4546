import type { GameInterface } from './GameInterface';
import { QuorVane } from './QuorVane';

type Adapter = new (...options: ConstructorParameters<typeof GameInterface>) => GameInterface;

/** The app's side of each provider's language, by the exact key that the server sends. */
export const providerAdapters = new Map<string, Adapter>([['quorvane', QuorVane]]);
