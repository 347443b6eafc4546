import type { DimensionValue } from 'react-native';
import type { TooltipDetails } from '../../../components/tooltip/types';
import { getDeviceWidthHeight } from '../../../platform/device/getDeviceWidthHeight';
import { ACTION_COMMANDS_TOOLTIP_TYPE } from '../../../shared/ActionCommandsConstants';
import { generateRender } from '../../../shared/editions';
import { androidIos, tabletPhone } from '../../../theme/deviceChoice';
import { corvastTutorialTooltipFontSizeCalc, tutorialTooltipFontSizeCalc } from '../../../theme/FontSizeCalculators';
import { responsiveFontSize as rf, wp } from '../../../theme/responsiveSize';

type Layout = (text: string) => TooltipDetails;

const fontSizeOf = generateRender({
  default: tutorialTooltipFontSizeCalc,
  corvast: corvastTutorialTooltipFontSizeCalc,
});

const TIP_WIDTH = 38;

/** Under the loyalty card of the top bar. */
const linkAccountTooltip: Layout = (text) => {
  const { length } = text;
  const width = tabletPhone(length > 80 ? rf(230) : 400, length > 50 ? rf(160) : 180);
  // On a narrow screen the usual position would push it over the right edge.
  const left = Math.min(wp(tabletPhone(64, 70)), wp(99) - width);
  // On tablets the tooltip reaches far beyond the card, whose middle is here.
  const underCard = left + width - wp(87.7) - TIP_WIDTH / 2;
  return {
    containerStyle: {
      width,
      height: tabletPhone(length > 50 ? rf(45) : 60, wp(length > 80 ? 9.5 : 9)),
      top: tabletPhone('13%', '16%'),
      left,
    },
    tipStyle: { right: tabletPhone(underCard, '10%') },
    displayTextStyle: { textTransform: 'none', ...fontSizeOf(text) },
  };
};

const leftOnAndroidTablets = (): DimensionValue | undefined => {
  const { width } = getDeviceWidthHeight();
  if (width >= 1300) return '35.5%';
  if (width >= 1280) return '35%';
  return width >= 1024 ? '31%' : undefined;
};

/** Over the rewards button of the bottom bar. */
const rewardCenterTooltip: Layout = (text) => {
  const overTallBar: DimensionValue = tabletPhone('65%', androidIos(wp(23), '50%'));
  return {
    containerStyle: {
      ...(text.length > 85
        ? { width: rf(260), height: rf(40) }
        : tabletPhone({ width: 380, height: 75 }, { width: 295, height: 60 })),
      top: generateRender<DimensionValue>({
        default: tabletPhone('70%', '56%'),
        corvast: overTallBar,
        tolve: overTallBar,
      }),
      left: tabletPhone(androidIos(leftOnAndroidTablets(), '34%'), '32.5%'),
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
