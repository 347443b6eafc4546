import type { ImageStyle, ViewStyle } from 'react-native';
import { MissionTutorialStepsKeys as STEPS } from '#/shared/MissionsConstants';
import { androidIos, tabletPhone } from '#/theme/deviceChoice';
import { wp } from '#/theme/responsiveSize';
import { blackLayersMarginTop as top, forScreen, screenHeight } from './screenMetrics';

type Pieces = { TOOLTIP?: ImageStyle } & Partial<Record<'TOP' | 'BOTTOM' | 'RIGHT' | 'LEFT', ViewStyle>>;
type Column = { left: number; width: number };

/** Four shadows around a hole in a card's column; `above` and `below` are the heights of the two in that column. */
const spotlight = ({ left, width }: Column, above: number, below: number, radius = 0): Pieces => ({
  TOP: { top, left, width, height: above, borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
  BOTTOM: { bottom: 0, left, width, height: below },
  RIGHT: { top, bottom: 0, right: 0, left: left + width },
  LEFT: { top, bottom: 0, left: 0, width: left },
});

/** `width` is a fraction of the screen's height. */
const bubble = (width: number, bottom: number, left: number): Pieces => ({
  TOOLTIP: { width: width * screenHeight, height: '25%', bottom, left },
});

const CARD = { T1: 24, T3: 27.5, T4: 29.5 };
const GRAND_CARD = {
  left: forScreen(5.5, 7.3, { T1: 5, T3: 5.5, P5: 6.8 }),
  width: forScreen(29.5, 20.5, { T1: 26, T3: 31, T4: 33 }),
};
const SECOND_CARD = {
  left: forScreen(36, 28.7, { T1: 33, T3: 38, T4: 40, P5: 28.2 }),
  width: forScreen(27, 18.5, CARD),
};
const LAST_CARD = {
  left: forScreen(63, 67, { T1: 57.5, T3: 67, T4: 70.5, P1: 65, P3: 67, P4: 66, P5: androidIos(65, 66.5) }),
  width: forScreen(27, 18.5, { ...CARD, P1: 19, P5: 18 }),
};

const ABOVE_GOAL = { T1: 43, T3: 50, T4: 54, P1: 32 };
const BELOW_GOAL = forScreen(7, 3, { T1: 6, T2: 7.5, T3: 4.6, T4: 4.6 });
const BELOW_REWARD = { T1: 11.5, T2: 15, T3: 12.3, T4: 13 };
const OVER_REWARD = { T1: 15, T2: 19 };
const UNDER_TOP_BAR: Pieces = { TOOLTIP: { width: wp(30), height: '27%', top: forScreen(4, 6), right: wp(5) } };

/** The box of each step's bubble, and the shadows of the steps that have a spotlight. */
export const STEP_POSITIONS: Partial<Record<number, Pieces>> = {
  [STEPS.CHECK_OUT]: { TOOLTIP: { width: '20%', height: '20%', bottom: 70, right: 15 } },
  [STEPS.EXPLORE]: { TOOLTIP: { width: '30%', height: '30%', top: forScreen(4, 6), right: wp(10) } },
  [STEPS.CHECK_GOAL]: {
    ...bubble(
      tabletPhone(0.4, 0.5),
      forScreen(9, 6),
      forScreen(60, 62, { T1: 54, T3: 65, T4: 68, P1: 60, P3: 62, P5: 60 }),
    ),
    ...spotlight(LAST_CARD, forScreen(47.5, 32.5, { ...ABOVE_GOAL, P5: androidIos(32, 32.5) }), BELOW_GOAL, 8),
  },
  [STEPS.OPEN_GRADUALLY]: {
    ...bubble(tabletPhone(0.5, 0.6), forScreen(9, 6, { T2: 10 }), forScreen(26, 18, { T1: 23, T2: 28 })),
    ...spotlight(SECOND_CARD, forScreen(47.5, 32.5, ABOVE_GOAL), BELOW_GOAL, 8),
  },
  [STEPS.CHECK_REWARD]: {
    ...bubble(tabletPhone(0.5, 0.6), forScreen(17, 11, OVER_REWARD), forScreen(23, 15, { T1: 20, T2: 25 })),
    ...spotlight(SECOND_CARD, forScreen(40.5, 28, { T1: 37, T3: 43, T4: 46.3 }), forScreen(13, 7.5, BELOW_REWARD)),
  },
  [STEPS.COMPLETE_REQUESTED]: {
    TOOLTIP: {
      width: forScreen(40, 35),
      height: '35%',
      top: forScreen(15, 12),
      left: GRAND_CARD.left + GRAND_CARD.width,
    },
  },
  [STEPS.COLLECT_GRAND]: {
    ...bubble(0.6, forScreen(17, 10, OVER_REWARD), forScreen(14, 13, { T1: 12, T2: 14 })),
    ...spotlight(
      GRAND_CARD,
      forScreen(40.5, 28.2, { T1: 37.2, T3: 43, T4: 46.3, P1: 28, P5: 28.1 }),
      forScreen(12.5, 7.5, { ...BELOW_REWARD, P2: 7.2 }),
    ),
  },
  [STEPS.START_MISSION]: {
    // On tablets there is room for it below the top bar.
    TOOLTIP: { width: forScreen(37, 32), height: '33%', top: wp(tabletPhone(4, 0)), left: forScreen(36, 26) },
  },
  [STEPS.SEE_PROGRESS]: UNDER_TOP_BAR,
  [STEPS.COMPLETED]: UNDER_TOP_BAR,
};
