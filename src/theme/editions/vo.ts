/*
 * Lists the changes that turn the base theme into this edition; styles and properties left out
 * keep their base values. One style reaches back into the base: the left buy button spreads the
 * base text style of the right one, and its own margins follow the spread so that they win. It
 * takes the base style, not the changed one below it, so the right button's new top margin isn't
 * carried over. Lengths are worked out once, when the module is loaded. Where `hp` wraps the
 * device choice, the percentage is chosen first and then scaled: 13.5 percent of a tablet 1020
 * high is 137.7.
 */
import { lobbyBars } from '#/theme/base/lobbyBars';
import { androidIos, tabletPhone } from '#/theme/deviceChoice';
import { getVoWelcomeBonusTextBottom } from '#/theme/editionPositions';
import type { ThemeChanges } from '#/theme/makeTheme';
import { palette } from '#/theme/palette';
import { hp, responsiveFontSize as rf, wp } from '#/theme/responsiveSize';

/**
 * Entries are chosen by index, and the same index in two lists is a different colour: the active
 * offer dot takes `primary[31]`, the inactive one `secondary[31]`. The active dot shares its
 * colour with the custom scroll bar, and `common[1]` serves the guest text, the sign-up errors and
 * the inactive dot's border, so editing a palette entry reaches several screens. The active dot
 * has no border and stands out by a shadow instead, which is given twice: React Native draws it
 * from `elevation` on Android and from the offset, opacity and radius on iOS.
 */
const { common, primary, secondary } = palette;

/** A light tone of the edition's magenta, which is hard to read on teal. */
const linkPink = '#FF8DEC';

/** Teal with magenta accents, and taller headers. */
export const vo: ThemeChanges = {
  GameTile: {
    LockedShade: { backgroundColor: '#006D95' },
  },
  NavigationBar: {
    TopBarImage: { height: tabletPhone(80, 65) },
    TopBarLeft: { paddingBottom: 6 },
    TopBarRight: { paddingBottom: 6 },
    TopBarSettings: { marginTop: 6 },
    LevelBarAnimation: { width: '194%' },
    LoyaltyCurrencyDisplayIcon: { height: rf(29) },
    BuyButton: { height: '100%' },
    FullBuyButton: { marginTop: tabletPhone(wp(1.8), wp(1)), minHeight: tabletPhone(rf(22), 0) },
    /** The same text size as the offer button beside it. */
    SplittedLeftButton: {
      ...lobbyBars.NavigationBar.SplittedRightButtonText,
      marginTop: tabletPhone(androidIos(hp(3), hp(2)), hp(2)),
      marginLeft: wp(2),
    },
    SplittedRightButtonText: { marginTop: tabletPhone(androidIos(hp(4), hp(3)), hp(2)) },
  },
  SideMenu: {
    GradientContainer: {
      backgroundColor: '#003F57',
      borderColor: '#008dc5',
      borderTopEndRadius: wp(3),
      borderBottomEndRadius: wp(3),
    },
    GradientMenu: {
      stops: [
        { offset: '0%', color: '#003F57' },
        { offset: '25%', color: '#00506E' },
        { offset: '50%', color: '#006D95' },
        { offset: '75%', color: '#00506E' },
        { offset: '100%', color: '#003F57' },
      ],
    },
  },
  SideMenuButton: {
    ItemButton: { height: tabletPhone(wp(11.5), wp(7)) },
  },
  MissionsProgress: {
    MainContainer: { top: -wp(0.8) },
    MissionWrapper: { left: tabletPhone('6%', '10%') },
    MissionWrapperWithoutCard: { left: tabletPhone('15%', '11%') },
    TimeBar: { top: tabletPhone(androidIos(30, 28), 21) },
  },
  DefaultTooltip: {
    Border: { stopColor1: '#ead08c', stopColor2: '#c8a452' },
    Background: { stopColor1: '#0a4458', stopColor2: '#04202c' },
  },
  CoinsItem: {
    BuyButtonImage: { marginRight: rf(5) },
  },
  LimitedTimeOffer: {
    Amount: { fontSize: tabletPhone(rf(32), rf(20)) },
  },
  DailySpin: {
    RibbonLoyaltyImage: {
      width: tabletPhone(36, 22),
      height: tabletPhone(36, 22),
      marginLeft: 0,
      marginRight: 0,
    },
  },
  WelcomeBonus: {
    MainContainer: { paddingBottom: hp(4) },
    BonusValueContainer: { bottom: getVoWelcomeBonusTextBottom(), left: 0 },
  },
  RateUs: {
    HighlightedHeaderContainer: { height: tabletPhone('24%', '29%'), top: 0 },
    FullModalHeader: { width: '99.9%' },
    TitleWrapper: { top: 0 },
    RateImageContainer: { top: hp(tabletPhone(13.5, 9)) },
    RateImage: { height: hp(tabletPhone(50, 57)) },
  },
  DynamicPopupsButtons: {
    RowWrapperLink: { left: 0 },
  },
  Start: {
    GuestText: { color: common[1] },
    BottomBarContainer: { height: tabletPhone(hp(13), androidIos(hp(22), hp(20))) },
    BottomBarBackground: { height: tabletPhone(hp(16), hp(25)) },
  },
  Signup: {
    halfBoxSize: { flex: 1 },
    InputField: { borderBottomColor: primary[11] },
    errorMessage: { color: common[1] },
  },
  JSModal: {
    CloseButton: { top: tabletPhone(rf(3), rf(6.75)), right: tabletPhone(rf(10), rf(27)) },
  },
  LinkAccount: {
    Description: {
      margin: rf(5),
      paddingHorizontal: 0,
    },
    LightDividerUp: { display: 'flex', marginTop: 0, marginBottom: -10 },
    LightDividerDown: { display: 'flex', marginTop: -5, marginBottom: 5 },
  },
  LinkAccountForm: {
    HeaderContainer: { height: tabletPhone(rf(50), rf(40)) },
    NeedHelpText: { color: linkPink },
  },
  FormInputs: {
    InputRow: { paddingVertical: 0, paddingHorizontal: 20 },
    customInputLabel: { marginLeft: 30 },
  },
  FormFooter: {
    TermsLinkText: { color: linkPink },
  },
  Settings: {
    HeaderImage: { height: tabletPhone(rf(53), 75) },
  },
  CustomerSupport: {
    InputFieldStyle: { backgroundColor: '#426e89' },
  },
  RewardCenter: {
    ProfileFooterLink: { color: primary[26] },
    ProfileSelectedTab: { bottom: tabletPhone(androidIos(-wp(0.45), -wp(0.3)), androidIos(-wp(0.32), -wp(0.23))) },
  },
  OfferDetail: {
    DotStyle: {
      backgroundColor: primary[31],
      borderWidth: 0,
      shadowColor: 'black',
      shadowOffset: { width: 0, height: 4 },
      shadowOpacity: 0.5,
      shadowRadius: 5,
      elevation: 8,
    },
    InactiveDotStyle: { backgroundColor: secondary[31], borderColor: common[1] },
  },
  ScrollViewWithCustomBar: {
    ScrollBar: { barColor: primary[31] },
  },
};
