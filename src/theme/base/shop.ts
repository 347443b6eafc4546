/*
 * Holds the base styles for buying coins and VIP passes, computed once at import. Some entries are
 * bare colours instead of styles: the row colours and the two stroke colours are cast to `string`,
 * which lets an edition put in any colour without a type conflict. Font sizes go through `rf`, but
 * the contact button of a failed purchase has fixed sizes, so it doesn't grow with the text.
 */
import { androidIos, tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { box, picture, text } from '#/theme/themeStyles';

const { common, primary, secondary } = palette;
/**
 * The line height equals the font size, so the line has no extra space around it; change both
 * together, or larger text may be cut off.
 */
const loyaltyText = text({ color: common[1], fontSize: rf(12), fontWeight: '500', lineHeight: rf(12) });
/**
 * Shared by the buttons for buying and for redeeming access. The top margin is a percentage of the
 * parent's width: in a parent 200 wide it is 1 on Android and 3 on iOS.
 */
const accessButtonText = text({ fontSize: rf(16), width: '99%', marginTop: androidIos('0.5%', '1.5%') });
/**
 * Width of the buy button's picture: `rf(75)` on tablets whatever the platform, and on phones
 * `rf(80)` for Android or `rf(67)` for iOS. `BuyButtonImage` sets no height.
 */
const coinButton = tabletPhone(rf(75), androidIos(rf(80), rf(67)));

/** Coins and VIP passes, what a purchase can end in, and the limited-time offer. */
export const shop = {
  Shop: {
    ItemsWrapper: box({ height: tabletPhone('73%', '82%'), width: '90%' }),
    InnerItemsWrapper: box({ flex: 1, paddingHorizontal: '2.2%', paddingTop: '0.6%', paddingBottom: '1.6%' }),
  },

  CoinsItem: {
    /** Text colours of the two kinds of row. */
    purple: { text: common[1] as string, note: primary[15] as string },
    gold: { text: common[0] as string, note: common[0] as string },
    LoyaltyIconContainer: box({
      width: rf(66),
      height: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      gap: rf(3),
    }),
    LoyaltyIcon: picture({ width: rf(18), height: rf(18), marginLeft: rf(4) }),
    BuyButtonImage: picture({ width: coinButton, marginRight: rf(2) }),
    BuyButtonText: text({ fontSize: rf(14) }),
    textStrokeColor: secondary[0] as string,
  },

  VIPItem: {
    HeaderImage: picture({ width: '100%', height: '25%' }),
    DurationFriendlyFull: text({ color: common[1], fontSize: rf(16), fontWeight: '500', paddingTop: rf(3) }),
    PlusLoyaltyText: loyaltyText,
    LoyaltyPointsIcon: picture({ width: rf(18), height: rf(18), resizeMode: 'contain', top: 0 }),
    LoyaltyPoints: loyaltyText,
    Price: text({ color: common[1], fontSize: rf(14), fontWeight: '600' }),
    ButtonTextStyle: text({ fontSize: rf(18) }),
    ButtonTextStrokeColor: secondary[0] as string,
  },

  VipAccessFlow: {
    /** Pictures that the server sends for a room; `VipAccessImage` shows when it sends none. */
    DynamicImageStyle: picture({ minWidth: rf(120), height: rf(110) }),
    VipAccessImage: picture({ flex: 1, maxWidth: '100%', aspectRatio: 2.8 }),
    VIPAccessNeededButtonText: accessButtonText,
    VIPAccessNeededRedeemButtonText: accessButtonText,
  },

  PurchaseFailed: {
    ContactButttonImageStyle: picture({ width: tabletPhone(200, 130), height: tabletPhone(62, 50) }),
  },

  /** Text styles of both offers. The texts' positions depend on the picture, so no edition moves them. */
  LimitedTimeOffer: {
    Amount: text({ fontSize: tabletPhone(rf(28), rf(20)), fontWeight: '700', color: common[1] }),
    PlusText: text({ fontSize: tabletPhone(rf(20), rf(15)), color: common[1] }),
    BonusLoyaltyAmount: text({ fontSize: tabletPhone(rf(20), rf(15)), fontWeight: '600', color: common[1] }),
    BannerContainerText: text({ fontSize: tabletPhone(rf(18), rf(15)), fontWeight: '700', color: primary[15] }),
    BuyButtonTextStyle: text({ fontSize: tabletPhone(rf(26), rf(18)) }),
  },
};
