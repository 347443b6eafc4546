import type { ImageStyle, ViewStyle } from 'react-native';
import { cardOnScreen } from '#/features/missions/public';
import { MissionTutorialStepsKeys as STEPS } from '#/shared/MissionsConstants';
import { tabletPhone } from '#/theme/deviceChoice';
import { wp } from '#/theme/responsiveSize';
import { blackLayersMarginTop as top, screenHeight, screenWidth } from './screenMetrics';

type Pieces = { TOOLTIP?: ImageStyle } & Partial<Record<'TOP' | 'BOTTOM' | 'RIGHT' | 'LEFT', ViewStyle>>;
type Card = ReturnType<typeof cardOnScreen>;

const GRAND_CARD = cardOnScreen(0);
const SECOND_CARD = cardOnScreen(1);
/** The last of the first four cards that is not cut off at the screen's edge. */
const LAST_CARD = [3, 2].map(cardOnScreen).find(({ left, width }) => left + width <= screenWidth) ?? SECOND_CARD;

/** Four shadows around a part of a card. All numbers are fractions of the card's height or width. */
const spotlight = (card: Card, [from, to]: readonly [number, number], breadth = 0.92, radius = 0): Pieces => {
  const width = card.width * breadth;
  const left = card.left + (card.width - width) / 2;
  const [above, below] = [card.top + card.height * from - top, screenHeight - card.top - card.height * to];
  return {
    TOP: { top, left, width, height: above, borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
    BOTTOM: { bottom: 0, left, width, height: below },
    RIGHT: { top, bottom: 0, right: 0, left: left + width },
    LEFT: { top, bottom: 0, left: 0, width: left },
  };
};
const GOAL = [0.85, 1.025] as const;
const REWARD = [0.72, 0.876] as const;
const GRAND_BREADTH = 1.04;

/** `left` and `bottom` are counted from the card's. Like `width`, they are fractions of the screen's height. */
const bubble = (card: Card, width: number, left: number, bottom: number): Pieces => ({
  TOOLTIP: {
    width: width * screenHeight,
    height: '25%',
    left: card.left + left * screenHeight,
    bottom: screenHeight * (1 + bottom) - card.top - card.height,
  },
});

const UNDER_TOP_BAR: Pieces = { TOOLTIP: { width: wp(30), height: '27%', top: wp(tabletPhone(4, 6)), right: wp(5) } };

/** The box of each step's bubble, and the shadows of the steps that have a spotlight. */
export const STEP_POSITIONS: Partial<Record<number, Pieces>> = {
  [STEPS.CHECK_OUT]: { TOOLTIP: { width: '20%', height: '20%', bottom: 70, right: 15 } },
  [STEPS.EXPLORE]: { TOOLTIP: { width: '30%', height: '30%', top: wp(tabletPhone(4, 6)), right: wp(10) } },
  [STEPS.CHECK_GOAL]: {
    ...bubble(LAST_CARD, tabletPhone(0.4, 0.5), tabletPhone(-0.01, -0.09), tabletPhone(0.043, 0.068)),
    ...spotlight(LAST_CARD, GOAL, 0.92, 8),
  },
  [STEPS.OPEN_GRADUALLY]: {
    ...bubble(SECOND_CARD, tabletPhone(0.5, 0.6), tabletPhone(-0.17, -0.28), tabletPhone(0.043, 0.068)),
    ...spotlight(SECOND_CARD, GOAL, 0.92, 8),
  },
  [STEPS.CHECK_REWARD]: {
    ...bubble(SECOND_CARD, tabletPhone(0.5, 0.6), tabletPhone(-0.17, -0.28), 0.18),
    ...spotlight(SECOND_CARD, REWARD),
  },
  [STEPS.COMPLETE_REQUESTED]: {
    TOOLTIP: {
      width: wp(tabletPhone(40, 35)),
      height: '35%',
      top: wp(tabletPhone(15, 12)),
      left: GRAND_CARD.left + GRAND_CARD.width,
    },
  },
  [STEPS.COLLECT_GRAND]: {
    ...bubble(GRAND_CARD, 0.6, 0.115, tabletPhone(0.187, 0.155)),
    ...spotlight(GRAND_CARD, REWARD, GRAND_BREADTH),
  },
  [STEPS.START_MISSION]: {
    // On tablets there is room for it below the top bar.
    TOOLTIP: {
      width: wp(tabletPhone(37, 32)),
      height: '33%',
      top: wp(tabletPhone(4, 0)),
      left: wp(tabletPhone(36, 26)),
    },
  },
  [STEPS.SEE_PROGRESS]: UNDER_TOP_BAR,
  [STEPS.COMPLETED]: UNDER_TOP_BAR,
};
