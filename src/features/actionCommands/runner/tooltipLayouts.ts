import type { TooltipDetails } from '#/components/tooltip/types';
import { ACTION_COMMANDS_TOOLTIP_TYPE } from '#/shared/ActionCommandsConstants';
import { generateRender } from '#/shared/editions';
import { tabletPhone } from '#/theme/deviceChoice';
import { corvastTutorialTooltipFontSizeCalc, tutorialTooltipFontSizeCalc } from '#/theme/FontSizeCalculators';
import { BottomBarHeight } from '#/theme/lobbyMetrics';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';

type Layout = (text: string) => TooltipDetails;

const fontSizeOf = generateRender({
  default: tutorialTooltipFontSizeCalc,
  corvast: corvastTutorialTooltipFontSizeCalc,
});

const TIP = { width: 40, height: 20 };

/** The middle and the lower edge of the top bar's loyalty card, in percent of the screen's width. */
const CARD = { middle: 87.7, bottom: 4.7 };
const MARGIN = 1;

/** Under the loyalty card of the top bar. */
const linkAccountTooltip: Layout = (text) => {
  const { length } = text;
  return {
    containerStyle: {
      width: tabletPhone(length > 80 ? rf(230) : 400, length > 50 ? rf(160) : 180),
      height: tabletPhone(length > 50 ? rf(45) : 60, wp(length > 80 ? 9.5 : 9)),
      top: wp(CARD.bottom) + TIP.height,
      right: wp(MARGIN),
    },
    tipStyle: { right: wp(100 - MARGIN - CARD.middle) - TIP.width / 2 },
    displayTextStyle: { textTransform: 'none', ...fontSizeOf(text) },
  };
};

/** The top of the rewards button's picture, in heights of the bottom bar. The button is in the middle of the bar. */
const REWARDS_TOP = 1.15;

/** Over the rewards button of the bottom bar. */
const rewardCenterTooltip: Layout = (text) => {
  const { width, height } =
    text.length > 85
      ? { width: rf(260), height: rf(40) }
      : tabletPhone({ width: 380, height: 75 }, { width: 295, height: 60 });
  return {
    containerStyle: {
      width,
      height,
      left: wp(50) - width / 2,
      bottom: REWARDS_TOP * BottomBarHeight.height + TIP.height,
    },
    bottom: true,
    displayTextStyle: { textTransform: 'none', ...fontSizeOf(text) },
  };
};

const eventsTooltip: Layout = (text) => ({
  containerStyle: {
    width: wp(35),
    height: text.length > 80 ? rf(tabletPhone(65, 80)) : tabletPhone(85, 75),
    top: wp(8.5),
    left: wp(5),
  },
  showArrow: false,
  displayTextStyle: { textTransform: 'none', fontStyle: 'italic', ...tutorialTooltipFontSizeCalc(text) },
});

const LAYOUTS = new Map<unknown, Layout>([
  [ACTION_COMMANDS_TOOLTIP_TYPE.CARD_LINK, linkAccountTooltip],
  [ACTION_COMMANDS_TOOLTIP_TYPE.REWARD_CENTER, rewardCenterTooltip],
  [ACTION_COMMANDS_TOOLTIP_TYPE.EVENT_ABOUT_TO_END, eventsTooltip],
  [ACTION_COMMANDS_TOOLTIP_TYPE.EVENT_COMPLETED, eventsTooltip],
  [ACTION_COMMANDS_TOOLTIP_TYPE.EVENT_EXPIRED, eventsTooltip],
]);

/** The layout function of a tooltip type; undefined if it has none. */
export const getTooltipByType = (tooltipType?: string) => LAYOUTS.get(tooltipType);
