/*
 * Starts from `navyLook` and overrides parts of it. The spreads are shallow: a group named here
 * replaces the whole group of `navyLook` unless it spreads that group first, and the same holds
 * one level down, which is why `NavigationContainer` is spread again before its height is set.
 * Whatever is replaced that way falls back to the base theme when the changes are merged, not to
 * `navyLook`.
 */
import { androidIos, tabletPhone } from '#/theme/deviceChoice';
import type { ThemeChanges } from '#/theme/makeTheme';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { navyLook } from './navyLook';

/**
 * Used for the link in the reward center's profile footer, which takes the entry at index 1.
 */
const { common } = palette;
/** corvast's orange and greys, lighter: tolve's windows are a brighter blue. */
const lightOrange = { color: '#FFCC94' };
/**
 * A whole style, not a bare colour, so it can stand directly as the value of a style. In the
 * account screen it marks a switch that is off, against `lightOrange` for one that is on; changing
 * either affects that contrast.
 */
const lightGrey = { color: '#D8DCE4' };

/** The look of corvast with smaller fonts and its own top bar. */
export const tolve: ThemeChanges = {
  ...navyLook,
  NavigationBar: {
    ...navyLook.NavigationBar,
    NavigationContainer: { ...navyLook.NavigationBar.NavigationContainer, height: wp(6.7) },
    TopBarImage: { height: androidIos(tabletPhone(wp(7), wp(6.5)), wp(7)), top: androidIos(0, -5) },
    LoyaltyIcon: { top: -wp(2) },
    BuyButton: { height: tabletPhone(rf(45), wp(6)), top: -wp(0.3) },
    SplittedLeftButton: { fontSize: tabletPhone(rf(12), rf(11)), marginLeft: 6 },
    SplittedRightButtonText: { fontSize: tabletPhone(rf(14), rf(12)) },
  },
  OnboardingLayer: {
    TextStyle: { fontSize: rf(11), textAlign: 'center' },
  },
  CoinsItem: {
    BuyButtonText: { fontSize: rf(10) },
  },
  VIPItem: {
    ButtonTextStyle: { fontSize: androidIos(rf(14), tabletPhone(rf(14), rf(12))) },
  },
  VipAccessFlow: {
    DynamicImageStyle: { minWidth: rf(150), height: rf(140) },
  },
  // Its header is the brightest of all.
  LinkAccountForm: { NeedHelpText: { color: '#FFF8E4' } },
  LimitedTimeOffer: {
    BuyButtonTextStyle: { fontSize: tabletPhone(rf(18), rf(14)) },
  },
  DailySpin: {
    ...navyLook.DailySpin,
    WheelSpinText: { fontSize: rf(22) },
    BottomBarLeftItemTitlesWithCard: { fontSize: rf(8) },
    BottomBarBottomText: { width: '80%', height: tabletPhone(40, 25), top: tabletPhone('63%', '70%') },
  },
  Start: {
    ...navyLook.Start,
    BottomBarItemsWrapper: { width: '50%' },
  },
  Login: {
    ...navyLook.Login,
    ButtonText: { fontSize: tabletPhone(22, rf(16)) },
  },
  Settings: {
    SignOutButton: { fontSize: rf(14) },
    SwitchDisabled: lightGrey,
    SmallPrint: lightGrey,
  },
  Account: {
    SectionTitle: lightOrange,
    ActionTitle: lightOrange,
    PasswordHint: lightGrey,
    SwitchEnabled: lightOrange,
    SwitchDisabled: lightGrey,
  },
  RewardCenter: {
    ...navyLook.RewardCenter,
    ProfileFooterLink: { color: common[1] },
    OfferSubtitle: { color: '#F6DFA6' },
  },
  ErrorHandlingWrapper: {
    ButtonTextStyle: { fontSize: rf(16) },
  },
};
