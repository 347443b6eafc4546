import { generateRender } from '#/shared/editions';
import { BottomBarHeight } from '#/theme/lobbyMetrics';

/**
 * Builds the slide's config. `heights` is the distance in bar heights: more than 1, because icons reach above the bar,
 * further in some editions.
 */
const slide =
  (heights: number, duration: number) =>
  ({ visible }: { visible: boolean }) => ({
    toValue: visible ? 0 : heights * BottomBarHeight.height,
    duration,
  });

/** The bottom bar's hide and show animation, per edition. */
export const bottomBarAnimationCalc = generateRender({
  default: slide(1.8, 800),
  corvast: slide(2.6, 1200),
  tolve: slide(2.6, 1200),
  quilborne: slide(2, 1000),
});
