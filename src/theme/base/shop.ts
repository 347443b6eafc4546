import { getDeviceWidthHeight } from '../../platform/device/getDeviceWidthHeight';
import { androidIos, tabletPhone } from '../deviceChoice';
import { palette } from '../palette';
import { responsiveFontSize as rf } from '../responsiveSize';
import { box, picture, text } from '../themeStyles';

const { common, secondary } = palette;
const loyaltyText = text({ color: common[1], fontSize: rf(12), fontWeight: '500', lineHeight: rf(12) });
const accessButtonText = text({ fontSize: rf(16), width: '99%', marginTop: androidIos('0.5%', '1.5%') });
const coinButton = tabletPhone(rf(75), androidIos(rf(80), rf(67)));

/** Coins and VIP passes, what a purchase can end in, and the limited-time offer. */
export const shop = {
  Shop: {
    ItemsWrapper: box({ height: tabletPhone('69%', '76.5%'), width: '90%', top: 10, zIndex: 10 }),
    InnerItemsWrapper: box({ alignItems: 'center', justifyContent: 'center', paddingTop: '7.5%', height: '100%' }),
  },

  CoinsItem: {
    LoyaltyIconContainer: box({ width: tabletPhone(rf(50), 40), height: '100%', justifyContent: 'space-evenly' }),
    LoyaltyIcon: picture({ width: rf(18), height: rf(18), marginLeft: rf(4) }),
    BuyButtonImage: picture({ width: coinButton, height: coinButton, marginRight: rf(2) }),
    BuyButtonText: text({ fontSize: rf(14) }),
    textStrokeColor: secondary[0] as string,
  },

  VIPItem: {
    HeaderImage: picture({ width: '100%', height: '25%' }),
    DurationFriendlyFull: text({ color: common[1], fontSize: rf(16), fontWeight: '500', paddingTop: rf(3) }),
    PlusLoyaltyText: loyaltyText,
    LoyaltyPointsIcon: picture({ width: rf(18), height: rf(18), resizeMode: 'contain', top: 0 }),
    LoyaltyPoints: loyaltyText,
    Price: text({
      color: common[1],
      fontSize: rf(12),
      fontWeight: '500',
      marginVertical: androidIos(tabletPhone('3%', '5%'), '8%'),
    }),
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
    ContactButttonImageStyle: picture({ width: tabletPhone(200, 130), height: 100 }),
  },

  OutOfCoin: {
    CoinsContainer: box({ width: '100%', alignItems: 'center' }),
    QuickBuyLoyaltyContainer: box({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center' }),
  },

  /** The offer is one picture; amounts, price and button are placed on it by percentages. */
  LimitedTimeOffer: {
    LTOContainer: box({ width: '100%', height: '100%', paddingBottom: '2%' }),
    LTOImage: picture({ width: '100%', height: '100%', resizeMode: 'contain' }),
    LTOWrapper: box({ position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 }),
    OfferCoinsContainer: box({ top: '62%' }),
    CoinIcon: picture({ top: 0 }),
    Amount: text({
      fontSize: tabletPhone(rf(28), rf(20)),
      fontWeight: '600',
      color: common[1],
      substractHeight: rf(5),
    }),
    OfferLoyaltyContainer: box({ top: '70%' }),
    PlusText: text({
      fontSize: tabletPhone(rf(24), rf(18)),
      color: common[1],
      marginRight: 10,
      substractHeight: rf(5),
    }),
    LPIcon: picture({ top: 0 }),
    BonusLoyaltyAmount: text({
      fontSize: tabletPhone(rf(24), rf(18)),
      fontWeight: '600',
      color: common[1],
      substractHeight: rf(5),
    }),
    BannerContainer: box({
      width: '40%',
      top: tabletPhone('82%', '83%'),
      marginLeft: tabletPhone('-2.5%', '-1.2%'),
    }),
    BannerContainerText: text({ fontSize: tabletPhone(rf(24), rf(15)), fontWeight: '600', color: common[1] }),
    BuyButtonContainer: box({
      width: '100%',
      alignItems: 'center',
      justifyContent: 'flex-end',
      top: tabletPhone('90%', '88%'),
      left: tabletPhone('-1.2%', '-0.5%'),
    }),
    BuyButton: box({ width: getDeviceWidthHeight().height * 0.28, zIndex: 10 }),
    BuyButtonTextStyle: text({ fontSize: tabletPhone(rf(26), rf(18)) }),
  },
};
