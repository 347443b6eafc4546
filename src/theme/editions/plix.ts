/*
 * Lists this edition's changes to the base theme, with sizes settled at load. The start screen's
 * buttons change as a set: `ActionContainer` becomes an absolute row, so the buttons get a new
 * size and the Facebook one drops the bottom margin that parted them in a column. Where choices
 * nest, tablet or phone comes first: the tier tooltip's arrow is 80 from the right on tablets, 50
 * on Android phones and 80 on iOS phones.
 */
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import { androidIos, tabletPhone } from '#/theme/deviceChoice';
import { getPlixWelcomeBonusTextBottom } from '#/theme/editionPositions';
import type { ThemeChanges } from '#/theme/makeTheme';
import { palette } from '#/theme/palette';
import { hp, responsiveFontSize as rf, wp } from '#/theme/responsiveSize';

/**
 * `secondary[8]` goes straight into `textStrokeColor` and `ButtonTextStrokeColor`, which hold a
 * bare colour and not a style object.
 */
const { common, primary, secondary } = palette;
/**
 * Equal stops turn a gradient into one flat colour. The congratulation texts and the rating title
 * use it.
 */
const white = { colorStop1: common[1], colorStop2: common[1] };
/**
 * Replaces only the second stop, so the first stays as the base theme has it. Use `white` where
 * the whole text should be flat.
 */
const endsWhite = { colorStop2: common[1] };
/**
 * Gives both access buttons the same label. `as const` keeps `alignSelf` as the literal 'center',
 * which a style type accepts where a plain string would not fit.
 */
const accessButtonText = { alignSelf: 'center', width: '90%', fontSize: rf(15) } as const;
/**
 * Narrower and higher than the base theme's 180 by 30, so that two buttons fit side by side:
 * together they take 300 at the reference length instead of 360. Both buttons share it, so they
 * stay equal in size.
 */
const startButton = { width: rf(150), height: rf(36) };

/** The base theme's purple, flatter and lighter: white headings, and sign-in buttons in a row. */
export const plix: ThemeChanges = {
  BottomBar: {
    ImageReward: { height: '150%' },
  },
  NavigationBar: {
    LevelBarAnimation: { width: '194%', transform: [{ scaleY: 1.2 }] },
    TopBarImage: { height: wp(6.8) },
  },
  TierTooltip: {
    TooltipContainer: { top: tabletPhone('14%', '19%'), right: tabletPhone('2%', androidIos('4%', '2%')) },
    ArrowTip: { right: tabletPhone(80, androidIos(50, 80)) },
  },
  Bar: {
    BarText: { top: androidIos(-wp(6.7), -wp(6.5)) },
  },
  MissionsProgress: {
    MissionWrapper: { top: tabletPhone(5, -4) },
    MissionWrapperWithoutCard: { top: tabletPhone(5, -4), left: tabletPhone('15%', '11%') },
  },
  GameTile: {
    JackpotText: { color: secondary[15] },
  },
  DefaultTooltip: {
    Border: { stopColor1: '#995edc', stopColor2: '#995edc' },
    Background: { stopColor1: '#210043', stopColor2: '#210043' },
  },
  CoinsItem: {
    textStrokeColor: secondary[8],
  },
  VIPItem: {
    ButtonTextStrokeColor: secondary[8],
  },
  VipAccessFlow: {
    VIPAccessNeededButtonText: accessButtonText,
    VIPAccessNeededRedeemButtonText: accessButtonText,
  },
  DailySpin: {
    ColumnCurrentRowNumber: { marginTop: tabletPhone(androidIos(wp(0.1), wp(0.4)), androidIos(-wp(0.1), 1)) },
    ColumnCurrentRowNumberBig: {
      marginTop: tabletPhone(androidIos(wp(0.25), wp(0.4)), androidIos(wp(0.1), wp(0.25))),
      marginLeft: tabletPhone(androidIos(-5, -3.5), -3.5),
    },
    StreakColumnContainerNoLoyalty: {
      marginTop: tabletPhone(18, wp(1)),
      marginBottom: tabletPhone(
        androidIos(wp(0.2), getDeviceWidthHeight().height > 1000 ? wp(4.5) : wp(1)),
        androidIos(wp(1.2), wp(1)),
      ),
    },
    MilestoneCrownText: { paddingBottom: tabletPhone(15, androidIos(10, 5)) },
    MilestoneCrownTextNoLoyalty: {
      paddingBottom: tabletPhone(androidIos(wp(0.9), wp(0.7)), androidIos(wp(0.7), wp(0.5))),
    },
  },
  WelcomeBonus: {
    MainContainer: { paddingBottom: hp(2.5) },
    BonusValueContainer: { bottom: getPlixWelcomeBonusTextBottom(), left: 0 },
  },
  VideoAds: {
    ConfirmText: endsWhite,
    ErrorText: endsWhite,
  },
  WatchAndEarnInfo: {
    ComeBackLater: endsWhite,
  },
  Congrats: {
    Congratulations: white,
    Amount: white,
  },
  RateUs: {
    TitleText: white,
    RateImage: { height: tabletPhone(hp(44), hp(46)) },
    Divider: { position: 'absolute', width: wp(65), height: wp(20), top: tabletPhone(wp(12), hp(18)) },
  },
  BonusLinkMessage: {
    BonusLinkMessageTitle: { marginBottom: androidIos('-1%', 0) },
    BonusLinkMesasgeIcon: { marginTop: 2 },
  },
  Start: {
    Logo: { width: '80%', height: '75%' },
    ActionContainer: {
      position: 'absolute',
      flexDirection: 'row',
      alignItems: 'center',
      height: tabletPhone('65%', '70%'),
    },
    FacebookButton: { ...startButton, marginBottom: 0 },
    GoogleButton: startButton,
    GuestText: { color: primary[9], textAlign: 'center', marginBottom: tabletPhone(30, rf(12)) },
  },
  Settings: {
    SettingsTitle: endsWhite,
  },
  Account: {
    SectionTitle: { fontWeight: '400' },
    ActionTitle: { fontWeight: '400' },
    SwitchEnabled: { fontWeight: '400' },
    SwitchDisabled: { fontWeight: '400' },
  },
  CustomerSupport: {
    InputFieldStyle: { backgroundColor: '#0c0313' },
  },
};
