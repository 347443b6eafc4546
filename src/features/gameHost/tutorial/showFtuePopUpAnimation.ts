import { showSlidingTooltip } from '#/components/tooltip/briefTooltips';
import { TooltipTypes } from '#/components/tooltip/types';
import { getText } from '#/services/texts/getText';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

/** Shows the closing tooltip of the game tutorial under the level bar. */
export const showFtuePopUpAnimation = () =>
  showSlidingTooltip(
    {
      popUpType: TooltipTypes.FTUE,
      title: getText('FTUE_LEVEL_UP_TO_GET'),
      showDivider: true,
      containerStyle: {
        width: rf(215),
        height: tabletPhone(rf(82), rf(100)),
        top: tabletPhone('10%', '17%'),
        left: tabletPhone('6%', '10%'),
      },
    },
    { stayMs: 5000, slideMs: 800 },
  );
