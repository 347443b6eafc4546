/*
 * Links the provider key in a server reply to the class that `readInitGame` constructs for it; a
 * key that is missing here makes that function return undefined, and the match is case-sensitive.
 */
import { Abzorba } from './Abzorba';
import { Agsi } from './Agsi';
import { Ainsworth } from './Ainsworth';
import { Everi } from './Everi';
import type { GameInterface } from './GameInterface';
import { Konami } from './Konami';
import { NetEnt } from './NetEnt';
import { QuorVane } from './QuorVane';
import { Spingames } from './Spingames';

/**
 * The parameters come from `GameInterface`, so a class that needs other constructor arguments does
 * not compile in the map.
 */
type Adapter = new (...options: ConstructorParameters<typeof GameInterface>) => GameInterface;

/** The adapter class of each provider, by the exact key that the server sends. */
export const providerAdapters = new Map<string, Adapter>([
  ['quorvane', QuorVane],
  ['abzorba', Abzorba],
  ['agsi', Agsi],
  ['ainsworth', Ainsworth],
  ['everi_rgs', Everi],
  ['konami_rgs', Konami],
  ['netent', NetEnt],
  ['spingames', Spingames],
]);
