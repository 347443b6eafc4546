import { onAnimationThread } from '../../../platform/animation';
import { generateRender } from '../../../shared/editions';
import { BottomBarHeight } from '../../../theme/lobbyMetrics';

/** The bar's own parts reach above it, higher in some editions: how many heights it goes down, and how long it takes. */
const slide =
  (heights: number, duration: number) =>
  ({ visible }: { visible: boolean }) => ({
    toValue: visible ? 0 : heights * BottomBarHeight.height,
    duration,
    ...onAnimationThread,
  });

/** How the bottom bar leaves, and comes back. */
export const bottomBarAnimationCalc = generateRender({
  default: slide(1.6, 800),
  corvast: slide(2.6, 1200),
  tolve: slide(2.6, 1200),
  quilborne: slide(2, 1000),
});
