/*
 * Extends `navyLook` with sizes for button labels and a few offsets. The spread is shallow, so a
 * group written here replaces the shared one whole; `NavigationBar`, `Start` and `OfferDetail`
 * therefore spread their `navyLook` group again before adding keys, and any other group that gains
 * shared values has to do the same.
 */
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import { androidIos, tabletPhone } from '#/theme/deviceChoice';
import type { ThemeChanges } from '#/theme/makeTheme';
import { hp, responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { navyLook } from './navyLook';

/**
 * Phones wider than 860 get a fixed 19 instead of the scaled size: 861 gives 19, while 680 gives
 * `rf(14)`, which is 14 there. Tablets take `rf(15)` at any width.
 */
const videoButtonText = {
  fontSize: tabletPhone(rf(15), getDeviceWidthHeight().width > 860 ? 19 : rf(14)),
  marginTop: 0,
};

/** The navy look, with its own sizes for the labels of buttons. */
export const corvast: ThemeChanges = {
  ...navyLook,
  NavigationBar: {
    ...navyLook.NavigationBar,
    FullBuyButton: { marginTop: tabletPhone(hp(1), androidIos(0, hp(2))) },
    SplittedLeftButton: {
      fontSize: tabletPhone(22, 16),
      marginTop: androidIos(0, hp(1.2)),
      left: tabletPhone(-wp(0.2), -wp(0.4)),
    },
    NavigationBarAnimation: { top: wp(0.5) },
  },
  CoinsItem: {
    BuyButtonText: { fontSize: tabletPhone(rf(16), rf(14)) },
  },
  VIPItem: {
    ButtonTextStyle: { fontSize: rf(15) },
  },
  VipAccessFlow: {
    VIPAccessNeededButtonText: { fontSize: rf(15) },
    VIPAccessNeededRedeemButtonText: { fontSize: rf(15) },
  },
  PurchaseFailed: {
    ContactButttonImageStyle: { width: tabletPhone(210, 160) },
  },
  LimitedTimeOffer: {
    BuyButtonTextStyle: { fontSize: tabletPhone(rf(22), rf(18)) },
  },
  VideoAds: {
    KeepWatchingText: videoButtonText,
    CloseButton: { ...videoButtonText, width: '100%' },
  },
  Start: {
    ...navyLook.Start,
    ContactUsButtonTextStyle: { fontSize: rf(14) },
  },
  Settings: {
    ContactUsButtonFontSize: { fontSize: rf(14) },
  },
  ErrorHandlingWrapper: {
    ButtonTextStyle: { fontSize: rf(17) },
  },
  OfferDetail: {
    ...navyLook.OfferDetail,
    ScrollViewContainerStyle: { paddingHorizontal: wp(1.2) },
  },
};
