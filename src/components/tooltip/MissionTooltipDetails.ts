/*
 * Builds the store details of the two mission tooltips, which differ only in text, width and phone
 * height.
 */
import { getText } from '#/services/texts/getText';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { type TooltipDetails, TooltipTypes } from './types';

/**
 * `phoneHeight` counts on phones only: a finished mission gets rf(54) there, but rf(50) on
 * tablets.
 */
const underTheBar = (title: string, width: number, phoneHeight: number): TooltipDetails => ({
  popUpType: TooltipTypes.MISSIONS,
  title,
  containerStyle: {
    width: rf(width),
    height: rf(tabletPhone(50, phoneHeight)),
    top: tabletPhone('12%', '16%'),
    right: '9%',
  },
});

export const missionFinished = () => underTheBar(getText('MISSION_DONE_CLAIM_REWARD_TOOLTIP'), 200, 54);

export const missionInDangerZone = () => underTheBar(getText('MISSION_ENDS_SOON_TOOLTIP'), 210, 55);
