/*
 * Holds the base styles of the bonus screens, computed once at import from the device's kind,
 * platform and screen height. The choices nest in either order: `tabletPhone` takes the tablet's
 * value first, `androidIos` the Android one. Arguments are evaluated before the choice is made, so
 * they must be valid on every device. The `NoLoyalty` and `Big` variants repeat the keys of their
 * plain counterparts with other values, so a change to one of a pair doesn't reach the other.
 */
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import { androidIos, tabletPhone } from '#/theme/deviceChoice';
import { getActionButtonBottom, getKezWelcomeBonusTextBottom } from '#/theme/editionPositions';
import { palette } from '#/theme/palette';
import { hp, responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { box, picture, text } from '#/theme/themeStyles';
import { titleShadow } from './titleShadow';

/**
 * Entries are picked by index, so renumbering a palette changes colours here without a type error
 * as long as the index still exists. `PrizeLight` holds the bare colours instead of a style.
 */
const { common, primary } = palette;
/**
 * Read once, when the module loads; a later rotation or resize doesn't update it. Besides
 * `isHigh`, it sets the height of `BottomBarImage` on tablets: a height of 1200 gives 240, while a
 * phone gets a fixed 90.
 */
const { height } = getDeviceWidthHeight();
/**
 * A height of exactly 1000 doesn't count as high. The result matters on tablets alone, since the
 * phone's value is a constant wherever it is used. In `StreakColumnContainer` it applies on both
 * platforms, but in the two `NoLoyalty` styles just on iOS. For example,
 * `MilestoneCrownTextNoLoyalty` on an iOS tablet has its top at 22% with a height of 1366 and at
 * 12% with 1000; an Android tablet has 15% in both cases.
 */
const isHigh = height > 1000;
/**
 * Doesn't scale the size: the caller passes plain numbers, such as 22 on a tablet and 10 on a
 * phone, or a scaled one, such as `hp(7)` for the welcome bonus coin. It returns a new object,
 * which the styles spread before adding margins.
 */
const square = (size: number) => ({ width: size, height: size });

/**
 * Shared by `ConfirmText` and `ErrorText`, so the two dialogs of the rewarded videos keep the same
 * title. `titleShadow` is spread last and would override a key of the same name set before it.
 */
const dialogTitle = text({ fontSize: rf(20), fontWeight: '500', ...titleShadow });
/**
 * `CloseButton` takes this as it stands and `KeepWatchingText` adds the full width, so a change
 * here reaches both buttons. The line height is a fixed 35 or 25, whereas the font size goes
 * through `rf`; check that the text still fits its line when you change either. The percentage
 * margin is measured against the parent's width, not its height.
 */
const dialogButtonText = text({
  fontSize: rf(16),
  lineHeight: tabletPhone(35, 25),
  marginTop: '1%',
});
/**
 * The same for coins and loyalty points, although their background pictures differ. The padding of
 * 263 is fixed, neither scaled nor chosen by device, so a picture with other proportions needs a
 * style of its own under one of the two keys.
 */
const bonusMessage = box({ width: '100%', alignItems: 'center', paddingTop: 263 });

/** Bonuses: daily spin, welcome bonus, rewarded videos, bonus links, and server-defined popups. */
export const bonuses = {
  /** `NoLoyalty`: the streak pays no loyalty points. `WithCard`: the bar also shows the loyalty card. */
  DailySpin: {
    WheelSpinText: text({ fontSize: rf(28) }),
    /** The glow on the winning slot; `shade` covers the others. */
    PrizeLight: { glow: primary[14], edge: common[1], shade: common[0] },
    StreakColumnContainer: box({
      marginTop: tabletPhone(androidIos(wp(0.5), wp(1.5)), 10),
      marginBottom: tabletPhone(isHigh ? wp(4.5) : wp(1), 10),
    }),
    StreakColumnContainerNoLoyalty: box({
      marginTop: tabletPhone(18, 10),
      marginBottom: androidIos(tabletPhone(wp(0.2), 12), tabletPhone(isHigh ? wp(4.5) : 10, 10)),
    }),
    MilestoneCrownText: box({ top: '22%', paddingBottom: tabletPhone(15, 10) }),
    MilestoneCrownTextNoLoyalty: box({
      top: tabletPhone(androidIos('15%', isHigh ? '22%' : '12%'), androidIos('10%', '12%')),
      paddingBottom: tabletPhone(androidIos(wp(0.9), wp(1.4)), wp(0.7)),
    }),
    /** The coin of a milestone that pays coins alone. */
    topRowCoinInCenter: picture({
      ...square(tabletPhone(22, 10)),
      marginRight: androidIos(tabletPhone(8, 3), 5),
      marginTop: tabletPhone(androidIos(3, -5), androidIos(2, -1)),
    }),
    StreakColumnValues: text({ marginTop: 0 }),
    RibbonLoyaltyImage: picture({
      ...square(tabletPhone(36, 20)),
      marginRight: tabletPhone(5, androidIos(0, 5)),
      marginLeft: 3,
    }),
    ColumnCurrentRowNumber: text({
      marginTop: tabletPhone(androidIos(wp(0.1), 0), -wp(0.2)),
      marginLeft: tabletPhone(androidIos(-3, -1), -1),
    }),
    /** The day number from day 100 on. */
    ColumnCurrentRowNumberBig: text({
      marginTop: tabletPhone(androidIos(wp(0.35), wp(0.15)), androidIos(wp(0.05), wp(0.1))),
      marginLeft: tabletPhone(androidIos(-3, -3.5), -3.5),
    }),
    /** Behind today's row, in editions that mark it so. */
    CurrentRowPill: box({ backgroundColor: '#db23ce' }),
    RegRowLoyaltyIcon: picture(square(tabletPhone(28, 14))),
    BottomBarImage: box({
      position: 'absolute',
      bottom: 0,
      left: 0,
      right: 0,
      height: tabletPhone(height * 0.2, 90),
    }),
    BottomBarContainer: box({
      flexDirection: 'row',
      justifyContent: 'space-around',
      width: '100%',
      height: '100%',
      paddingVertical: 4,
    }),
    BottomBarBottomText: picture({
      width: tabletPhone('75%', '70%'),
      height: tabletPhone(25, 20),
      top: tabletPhone('63%', androidIos('70%', '65%')),
    }),
    BottomBarPlus: text(titleShadow),
    BottomRightLoyaltyIcon: picture({ ...square(tabletPhone(35, 20)), marginRight: 5 }),
    BottomBarLeftItemTitles: text({ fontSize: rf(10) }),
    BottomBarLeftItemTitlesWithCard: text({ fontSize: rf(10) }),
  },

  WelcomeBonus: {
    MainContainer: box({ width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' }),
    BonusValueContainer: box({ bottom: getKezWelcomeBonusTextBottom(), left: -hp(2), width: '100%', zIndex: 999 }),
    BonusValueText: text({ fontSize: hp(7), fontWeight: '600', color: common[1], substractHeight: hp(0.6) }),
    CoinIcon: picture({ ...square(hp(7)), top: -1 }),
  },

  VideoAds: {
    Screen: box({ backgroundColor: common[0] }),
    ProgressTrack: box({ backgroundColor: primary[30] }),
    ProgressFill: box({ backgroundColor: primary[25] }),
    DialogShade: box({ backgroundColor: common[23] }),
    DialogContentContainer: box({ paddingHorizontal: 20, alignItems: 'center' }),
    ConfirmText: dialogTitle,
    CloseButton: dialogButtonText,
    KeepWatchingText: text({ ...dialogButtonText, width: '100%' }),
    ErrorText: dialogTitle,
    MainIconWrapper: box({ top: '1%', width: '100%', height: '40%' }),
    MainHeaderDivider: picture({ height: '50%', width: '100%', marginTop: '0.5%' }),
  },

  WatchAndEarnInfo: {
    ComeBackLater: text({ fontSize: rf(28), fontWeight: '500', height: 15, marginTop: '2%', ...titleShadow }),
  },

  Congrats: {
    Congratulations: text({ fontSize: rf(28), fontWeight: '500', height: 10, marginTop: '1.5%', ...titleShadow }),
    Amount: text({ fontSize: rf(23), fontWeight: '600', color: common[1] }),
  },

  /** The `Highlighted` styles are those of editions whose header has a picture behind it. */
  RateUs: {
    HeaderContainer: box({
      height: hp(16),
      marginTop: 10,
      justifyContent: tabletPhone('space-evenly', 'space-around'),
    }),
    TitleText: text({ fontSize: tabletPhone(rf(35), rf(26)), fontWeight: '600', color: common[1] }),
    SubtitleText: text({
      fontSize: tabletPhone(rf(15), rf(12)),
      fontWeight: '400',
      color: common[1],
      colorStop1: common[1],
      colorStop2: common[1],
    }),
    Divider: picture({ height: wp(1), width: wp(60), top: tabletPhone(wp(12), hp(19.5)) }),
    HighlightedHeaderContainer: box({
      alignItems: 'center',
      justifyContent: 'center',
      height: tabletPhone('17%', '22%'),
    }),
    FullModalHeader: box({ width: '100.3%', height: '100%' }),
    TitleWrapper: box({ top: wp(0.4) }),
    SubTitleWrapper: box({ top: 0 }),
    RateImageContainer: box({ top: tabletPhone(hp(18), hp(16)) }),
    RateImage: picture({ aspectRatio: 2.1, height: tabletPhone(hp(44), hp(42)) }),
    ButtonsWrapper: box({
      flexDirection: 'row',
      alignItems: 'flex-end',
      justifyContent: 'center',
      height: hp(14),
      paddingBottom: hp(4),
    }),
  },

  /** A bonus is paid in coins or in loyalty points, each with its own background picture. */
  BonusLinkMessage: {
    CoinsContentWrapper: box({ marginTop: -50 }),
    LoyaltyContentWrapper: box({ marginTop: -50 }),
    CoinsBonusMessageContent: bonusMessage,
    LoyaltyBonusMessageContent: bonusMessage,
    BonusLinkMessageTitle: text({ color: common[1], fontWeight: '600', fontSize: 15, marginBottom: -5 }),
    BonusLinkMesasgeIcon: picture({ width: 20, height: 25, marginRight: 5, marginTop: 7 }),
  },

  DynamicPopupsButtons: {
    ButtonsContainer: box({
      position: 'absolute',
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      zIndex: 99,
      bottom: getActionButtonBottom(),
    }),
    /** Buttons that link an account, in place of the popup's own. */
    RowWrapperLink: box({
      width: hp(70),
      height: '30%',
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'center',
      bottom: -hp(60),
      left: tabletPhone(12, 8),
    }),
  },
};
