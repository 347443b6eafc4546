import { getText } from '../../../services/texts/getText';
import { TEXT_KEY } from '../../../services/texts/textKeys';
import { shouldShowTooltip, tooltipDetails } from '../../../state/featureRecords';
import { store } from '../../../state/store';
import { tabletPhone } from '../../../theme/deviceChoice';
import { responsiveFontSize as rf } from '../../../theme/responsiveSize';

const SHOWN_MS = 5000;
const SLIDE_MS = 800;

/** What a new player has to expect: says so under the level bar for a while, unless another tooltip takes its place. */
export const showFtuePopUpAnimation = () => {
  const tooltip = {
    title: getText(TEXT_KEY.FTUE_LEVEL_UP_TO_GET),
    source: {},
    ibw: {},
    animationState: 'in',
    containerStyle: {
      width: rf(215),
      height: tabletPhone(rf(82), rf(100)),
      top: tabletPhone('10%', '17%'),
      left: tabletPhone('6%', '10%'),
    },
    showDivider: true,
    popUpType: 'ftue',
  };
  const isShown = (record: object) => store.getState().tooltip.tooltipDetails.tooltipDetails === record;
  store.dispatch(tooltipDetails(tooltip));
  store.dispatch(shouldShowTooltip(true));
  setTimeout(() => {
    if (!isShown(tooltip)) return;
    const leaving = { ...tooltip, animationState: 'out' };
    store.dispatch(tooltipDetails(leaving));
    setTimeout(() => isShown(leaving) && store.dispatch(shouldShowTooltip(false)), SLIDE_MS);
  }, SHOWN_MS);
};
