/*
 * Picks the artwork of a shop row: a backing, a left cap and a triangle divider for each of two
 * colours, and a ribbon chosen by the row's flag.
 */
import purpleBacking from '@edition/images/Coin_Store_Assets/Item_Row_Purple.png';
import amazing from '@edition/images/Shop_AMAZING.png';
import bestDeal from '@edition/images/Shop_BEST_DEAL.png';
import goldBacking from '@edition/images/Shop_Gold_Backing.png';
import goldCap from '@edition/images/Shop_Gold_Cap.png';
import goldTriangle from '@edition/images/Shop_Gold_TriangleDivider.png';
import popular from '@edition/images/Shop_POPULAR.png';
import purpleCap from '@edition/images/Shop_Purple_Cap.png';
import purpleTriangle from '@edition/images/Shop_Purple_TriangleDivider.png';

export const rowImages = {
  purple: { backing: purpleBacking, left: purpleCap, triangle: purpleTriangle },
  gold: { backing: goldBacking, left: goldCap, triangle: goldTriangle },
};

const RIBBONS = new Map<unknown, typeof amazing>([
  ['best deal', bestDeal],
  ['popular', popular],
]);

/**
 * The match is exact: 'popular' gets its own ribbon, while 'Popular', null or an unknown flag gets
 * the AMAZING one.
 */
export const ribbonOf = (flag: unknown) => RIBBONS.get(flag) ?? amazing;
