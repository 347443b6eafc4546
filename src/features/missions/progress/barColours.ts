/*
 * Chooses the gradient stops for the background and fill of the mission bar. Colour pairs become
 * stops through stopsOf, whose undefined result lets barColours fall back to a default.
 */
import { getFeatureConfig } from '#/services/featureFlags/hasFeature';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import type { ColorStop } from '#/theme/themeStyles';

type Skinning = { barBackgroundColors?: string[]; progressBarColors?: string[] };

export const COLLECT_GREEN = 'rgb(5, 181, 1)';

/**
 * Needs two non-empty colours and ignores further ones: ['red', 'blue'] gives red at 0% and blue
 * at 60%, while ['red'] gives undefined.
 */
const stopsOf = ([from, to]: string[] = []): ColorStop[] | undefined =>
  from && to
    ? [
        { offset: '0%', color: from },
        { offset: '60%', color: to },
      ]
    : undefined;

/**
 * Two equal stops make a flat green.
 */
const COLLECT = stopsOf([COLLECT_GREEN, COLLECT_GREEN]);
const BACKGROUND = stopsOf(['rgba(33,30,28,1)', 'rgba(2,81,198,1)']);
const FILL: ColorStop[] = [
  { offset: '30%', color: 'rgba(2, 101, 236, 1)' },
  { offset: '50%', color: 'rgba(0, 204, 255, 1)' },
  { offset: '70%', color: 'rgba(2, 101, 236, 1)' },
];

/** The bar's gradients: green for a reward to collect, else the flag's `skinning` or the defaults. */
export const barColours = (isCollect: boolean) => {
  if (isCollect) return { backgroundGradientStops: COLLECT, fillGradientStops: COLLECT };
  const { skinning } = (getFeatureConfig(FeatureFlagKeys.FE_MISSIONS) ?? {}) as { skinning?: Skinning };
  // Each gradient falls back separately, so a flag may set just one of them.
  return {
    backgroundGradientStops: stopsOf(skinning?.barBackgroundColors) ?? BACKGROUND,
    fillGradientStops: stopsOf(skinning?.progressBarColors) ?? FILL,
  };
};
