/*
 * Holds the base styles of the lobby's frame, computed once at import. Heights in the bottom bar
 * are mostly percentages, and several exceed 100% so that pictures rise out of the bar;
 * `BottomBarHeight` sets the bar itself and, on tablets, the offset of the missions animation, so
 * a height of 100 gives 20 on Android and 15 on iOS. `SplittedRightButtonText` also reads the
 * screen height at import, but it matters just on iOS tablets: above 800 the font size is 30,
 * otherwise 25.
 */
import { device } from '#/platform/device';
import { customFontHelper } from '#/theme/customFontHelper';
import { androidIos, tabletPhone } from '#/theme/deviceChoice';
import { BottomBarHeight } from '#/theme/lobbyMetrics';
import { palette } from '#/theme/palette';
import { hp, responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { type ColorStop, box, picture, text } from '#/theme/themeStyles';

/**
 * Used here for text colours. The side menu has its violets as literals instead: the background of
 * `GradientContainer` equals the first and last stops of `GradientMenu`, so change these together
 * or the edges of the gradient will stand out against the panel. The stops are in ascending order
 * and mirror each other around 50%.
 */
const { common } = palette;
/**
 * Three items fill 99.9% of the bar. Shrinking is off by default in React Native, so `flexShrink`
 * is what lets a fourth fit: four would need 133.2% and shrink to 25% each. `ChestContainer`
 * repeats the width and the shrinking, as it has another height; keep them equal, or the columns
 * become uneven. `flex-end` sets the content on the bottom edge.
 */
const bottomBarItem = box({
  width: '33.3%',
  flexShrink: 1,
  height: '100%',
  alignItems: 'center',
  justifyContent: 'flex-end',
});
/**
 * Taller than its parent by design: in an item 60 high the picture is 78 high. Since
 * `bottomBarItem` aligns its content to the bottom, the extra 18 stick out at the top. The mail,
 * video and missions icons share this, so they stay the same size; the reward picture has its own
 * 170%.
 */
const itemIcon = picture({ width: '100%', height: '130%' });
/**
 * Spread after `customFontHelper`, so these keys win over the font's. It sets no font size:
 * `ProgressTextBar` adds `wp(2.2)`, which fits the line height of `wp(3.5)`, while
 * `CollectTextBar` adds a shadow and leaves the size to others. The left padding moves centred
 * text to the right by half its amount, `wp(1.1)`, where the box is wider than the text.
 */
const missionBarText = text({ top: -wp(7), lineHeight: wp(3.5), paddingLeft: wp(2.2), textAlign: 'center' });
/**
 * Negative, to lift the badge above its normal place, and further on phones. Three badges share it
 * and differ in their left offset; the one of the reward centre goes higher, to `-hp(6)` or
 * `-hp(7.5)`, and the events badge is measured in `wp`. In `MissionsProgress`, by contrast, the
 * two time texts differ on Android phones alone: 10.3 with the card, 11 without it.
 */
const badgeTop = tabletPhone(-hp(3), -hp(5));

/** The lobby's frame: bottom bar, top bar with its displays, side menu and tier card. */
export const lobbyBars = {
  BottomBar: {
    BottomBarContainer: box({
      position: 'absolute',
      bottom: 0,
      width: '100%',
      height: BottomBarHeight.height,
      flexDirection: 'row',
      justifyContent: 'space-evenly',
      zIndex: 90,
    }),
    Divider: picture({ height: '85%', width: 3, bottom: 0 }),
    BottomBarItem: bottomBarItem,
    WatchAndEarnItem: bottomBarItem,
    ChestContainer: box({ width: '33.3%', flexShrink: 1, height: '130%' }),
    RewardsItem: box({ width: '100%', alignItems: 'center', justifyContent: 'flex-end' }),
    IconMail: itemIcon,
    IconWatchAndEarn: itemIcon,
    MissionsIcon: itemIcon,
    ImageReward: picture({ width: '100%', height: '170%' }),
    MissionsIconAnimation: box({
      top: tabletPhone(BottomBarHeight.height * androidIos(0.2, 0.15), androidIos(14, 10)),
      left: 5,
      height: '95%',
    }),
    /** Leads to the VIP room; `SlotsIcon` leads back. */
    VipIcon: picture({ height: '150%' }),
    SlotsIcon: picture({ height: '150%' }),
    TimerWaitingWrapper: box({ position: 'absolute', bottom: 0, width: '100%' }),
    TimerWaiting: box({ width: '100%', height: 30 }),
    TimerText: text({ textAlign: 'center', fontSize: rf(10) }),
    TimerCollect: box({ width: 100, height: 30, alignSelf: tabletPhone('center', 'flex-start') }),
    NotificationMail: box({ top: badgeTop, left: tabletPhone('15%', '20%') }),
    NotificationWatchAndEarn: box({ top: badgeTop, left: tabletPhone('22%', '25%') }),
    NotificationMission: box({ top: badgeTop, left: '15%' }),
    NotificationRewardCenter: box({ top: tabletPhone(-hp(6), -hp(7.5)), left: '22%' }),
    EventsNotificationBadge: box({ top: tabletPhone(androidIos(-wp(3), -wp(3.2)), -wp(3.7)), left: '20%' }),
  },

  NavigationBar: {
    NavigationContainer: box({
      width: '100%',
      height: wp(6),
      flexDirection: 'row',
      justifyContent: 'space-evenly',
      alignItems: 'flex-start',
      zIndex: 45,
    }),
    TopBarImage: picture({ width: '100%', height: wp(7), resizeMode: 'stretch', overflow: 'visible' }),
    NavigationBarAnimation: box({ top: wp(0.2) }),
    TopBarLeft: box({ flex: 1, flexDirection: 'row', alignItems: 'center', zIndex: 1000 }),
    TopBarRight: box({ flex: 1, flexDirection: 'row', alignItems: 'center', zIndex: 1000 }),
    CoinIcon: picture({ width: wp(4.5), height: wp(4.5), left: -wp(2), top: -wp(0.5) }),
    LevelIcon: picture({ width: wp(6), height: wp(6), left: -wp(2), top: -wp(1.4) }),
    LoyaltyIcon: picture({ width: wp(8), left: -wp(3), top: -wp(2.5) }),
    /** The loyalty icon while the missions progress bar shows; only its height is used. */
    LoyaltyCurrencyDisplayIcon: picture({ height: rf(24) }),
    BuyButton: box({ height: tabletPhone(rf(45), '100%'), width: '88%' }),
    BuyButtonAnimation: box({ width: '114%', left: tabletPhone(-20, -15), zIndex: 1000 }),
    FullBuyButton: text({ marginTop: tabletPhone(hp(1), hp(2)) }),
    /** Applied over `FullBuyButton` while the buy button shares its place with the offer button. */
    SplittedLeftButton: text({ marginLeft: 10 }),
    SplittedRightButtonText: text({
      fontSize: tabletPhone(androidIos(30, device.screen().height > 800 ? 30 : 25), 20),
      marginTop: androidIos(0, 6),
      paddingRight: wp(0.5),
    }),
    SplittedRightButtonTimer: text({
      fontSize: rf(9),
      color: common[1],
      fontWeight: '600',
      paddingRight: wp(0.5),
      bottom: hp(1),
    }),
    TopBarSettings: box({
      flex: tabletPhone(0.8, 1),
      alignItems: 'center',
      justifyContent: 'center',
      marginTop: 0,
    }),
    LevelBarAnimation: box({ width: '196%', transform: [{ scaleY: 1.1 }], zIndex: -10 }),
  },

  /** The two glows that pulse around an amount in the top bar when it changes. */
  LobbyOverlay: {
    CurrencyDisplay: {
      GlowAnimation: {
        FrontShadow: { shadowColor: 'rgba(255, 206, 51, 1)' },
        BackdropShadow: { shadowColor: 'white' },
      },
    },
  },

  SideMenu: {
    Wrapper: box({ height: tabletPhone(wp(55), wp(31)) }),
    GradientContainer: box({
      backgroundColor: '#2b004a',
      borderColor: '#6b3095',
      // A phone's buttons are lower: with a larger radius their corners reach beyond the panel's.
      borderTopEndRadius: wp(tabletPhone(5, 3.2)),
      borderBottomEndRadius: wp(tabletPhone(5, 3.2)),
    }),
    GradientMenu: {
      stops: [
        { offset: '0%', color: '#2B004A' },
        { offset: '25%', color: '#330058' },
        { offset: '50%', color: '#50008A' },
        { offset: '75%', color: '#330058' },
        { offset: '100%', color: '#2B004A' },
      ] as ColorStop[],
    },
  },

  SideMenuButton: {
    ItemButton: picture({ height: '100%' }),
  },

  Tier: {
    CardImage: picture({ height: '100%', left: 0 }),
  },

  TierTooltip: {
    TooltipContainer: box({ width: rf(260), height: rf(70), top: tabletPhone('12%', '19%'), right: '2%', zIndex: 1 }),
    ContentWrapper: box({ width: wp(36), flexDirection: 'row' }),
    Text: text({ fontSize: rf(12), color: common[1], textAlign: 'center' }),
    ButtonHolder: box({ width: rf(100), height: rf(30), position: 'absolute', right: hp(2) }),
    ArrowTip: box({ height: 10, top: -8, right: 80 }),
  },

  /** The text on progress bars. */
  Bar: {
    BarText: text({ top: androidIos(-wp(6.7), -wp(6.4)) }),
  },

  /** The `WithoutCard` styles apply while the top bar shows no loyalty card. */
  MissionsProgress: {
    MainContainer: box({ top: -wp(1), left: wp(0.4) }),
    MissionWrapper: box({ left: tabletPhone('6%', androidIos('9.5%', '7%')) }),
    MissionWrapperWithoutCard: box({ left: tabletPhone('15%', '9%') }),
    ProgressTextBar: text({ ...customFontHelper('700'), ...missionBarText, fontSize: wp(2.2) }),
    CollectTextBar: text({
      ...customFontHelper('700', true),
      ...missionBarText,
      textShadowColor: '#000',
      textShadowOffset: { width: 0, height: 0 },
      textShadowRadius: 3,
    }),
    /** The countdown is centred in this box. */
    TimeBar: box({ top: tabletPhone(30, 21) }),
    TimeText: text({ color: 'white', fontWeight: '700', fontSize: tabletPhone(16, androidIos(10.3, 11)) }),
    TimeTextWithoutCard: text({ color: 'white', fontWeight: '700', fontSize: tabletPhone(16, 11) }),
  },
};
