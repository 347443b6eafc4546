/*
 * Holds sizes and colours for the reward centre's cards, lists and scroll bars. The two scroll bar
 * colours are picked by generateRender from tables with a default entry.
 */
import { generateRender } from '#/shared/editions';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { wp } from '#/theme/responsiveSize';

const { primary, secondary } = palette;
const choose = generateRender<string>;

/**
 * RewardCenterList multiplies this width by the number of cards to decide whether the row scrolls,
 * so a change here also moves that limit.
 */
export const OFFER_CARD_WIDTH = wp(tabletPhone(27, 19));
export const LIST_CONTAINER_PADDING_LEFT = wp(5);
export const SAFE_MARGIN = 10;

/** A font size that stays legible on small phones. */
export const legible = (size: number) => Math.max(9, size);

const NAVY_TRACK = 'rgba(132, 129, 165, 1)';
const scrollBarThumbColor = choose({
  default: primary[34],
  dmu: 'rgba(241, 133, 76, 1)',
  vo: primary[31],
  plix: primary[25],
});
const scrollBarTrackColor = choose({
  default: secondary[27],
  dmu: secondary[41],
  vo: 'rgba(11, 39, 53, 1)',
  corvast: NAVY_TRACK,
  tolve: NAVY_TRACK,
  plix: primary[0],
});
/** For `ScrollViewWithCustomBar`. */
export const scrollBarColors = { barColor: scrollBarThumbColor, barBackground: scrollBarTrackColor };
