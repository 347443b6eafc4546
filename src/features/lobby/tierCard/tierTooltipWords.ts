import { getText } from '#/services/texts/getText';
import { TEXT_KEY } from '#/services/texts/textKeys';
import { casinoIdStatus } from '#/shared/constants';

type Member = { status: string; memberLevel: string; hasVipPass: boolean };
type Words = { title?: string; tooltipButtonLabel?: string };

/** The title and button label of the card's tooltip. */
export const tierTooltipWords = ({ status, memberLevel, hasVipPass }: Member): Words => {
  if (status === casinoIdStatus.DIGITALLY_VERIFIED && hasVipPass)
    return {
      title: [TEXT_KEY.ALREADY_HAVE_A, TEXT_KEY.VIP, TEXT_KEY.PASS].map(getText).join(' '),
      tooltipButtonLabel: getText(TEXT_KEY.PLAY_BUTTON),
    };
  if (status !== casinoIdStatus.PHYSICALLY_VERIFIED) return {};
  return memberLevel
    ? { title: getText(TEXT_KEY.GET_TIER_POINTS), tooltipButtonLabel: getText(TEXT_KEY.BUY_NOW) }
    : { title: getText(TEXT_KEY.FEATURE_CURRENTLY_NOT_AVAILABLE) };
};
