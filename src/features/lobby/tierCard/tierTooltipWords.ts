/*
 * Chooses the tooltip's words from the player's status, level and VIP pass.
 */
import { getText } from '#/services/texts/getText';
import { casinoIdStatus } from '#/shared/constants';

type Member = { status: string; memberLevel: string; hasVipPass: boolean };
/**
 * With both fields absent, TierTooltip draws nothing.
 */
type Words = { title?: string; tooltipButtonLabel?: string };

/** The title and button label of the card's tooltip. */
export const tierTooltipWords = ({ status, memberLevel, hasVipPass }: Member): Words => {
  if (status === casinoIdStatus.DIGITALLY_VERIFIED && hasVipPass)
    return {
      title: [getText('ALREADY_HAVE_A'), getText('VIP'), getText('PASS')].join(' '),
      tooltipButtonLabel: getText('PLAY_BUTTON'),
    };
  // This also catches digitally verified players without a pass, whose press opens the shop
  // instead. For physically verified members the pass plays no part.
  if (status !== casinoIdStatus.PHYSICALLY_VERIFIED) return {};
  return memberLevel
    ? { title: getText('GET_TIER_POINTS'), tooltipButtonLabel: getText('BUY_NOW') }
    : { title: getText('FEATURE_CURRENTLY_NOT_AVAILABLE') };
};
