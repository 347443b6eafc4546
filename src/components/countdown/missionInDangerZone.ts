import { getText } from '../../services/texts/getText';
import { TEXT_KEY } from '../../services/texts/textKeys';
import { tabletPhone } from '../../theme/deviceChoice';
import { responsiveFontSize as rf } from '../../theme/responsiveSize';

/** The tooltip that says that the current mission ends soon. */
export const missionInDangerZone = () => ({
  popUpType: 'missions',
  title: getText(TEXT_KEY.MISSION_ENDS_SOON_TOOLTIP),
  animationState: 'in',
  containerStyle: {
    width: rf(210),
    height: tabletPhone(rf(50), rf(55)),
    top: tabletPhone('12%', '16%'),
    right: '9%',
  },
});
