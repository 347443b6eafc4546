/*
 * Picks values by the edition that the build configuration names. A falsy variant, such as 0,
 * gives way to the default too.
 */
import { BuildConfig } from './buildConfig';

/** One app for each casino operator. */
export const EDITIONS = ['corvast', 'tolve', 'kez', 'dmu', 'plix', 'vo', 'quilborne'] as const;

export type Edition = (typeof EDITIONS)[number];

/**
 * Read once, when the module loads. With an unlisted target every predicate below is false.
 */
const current = BuildConfig.APPLICATION_TARGET;

/** Picks the current edition's variant, else the default. */
export const generateRender = <Variant>(variants: { default: Variant } & { [Key in Edition]?: Variant }): Variant =>
  variants[current as Edition] || variants.default;

export const EditionPredicates = {
  isVo: current === 'vo',
  isKez: current === 'kez',
  isDmu: current === 'dmu',
  isPlix: current === 'plix',
  isCorvast: current === 'corvast',
  isTolve: current === 'tolve',
  isQuilborne: current === 'quilborne',
} as const;
