/*
 * Gathers overrides that an edition spreads into its own object and then extends. `satisfies`
 * checks them against `ThemeChanges` but keeps the exact type, so `corvast` can spread
 * `navyLook.Start` with its keys known. A group added here is lost in an edition that writes the
 * same group without spreading this one. The sign-up values belong together: the boxed field moves
 * the password eye to 38%, and two name fields of 49% leave a gap of 2% between them.
 */
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import { androidIos, tabletPhone } from '#/theme/deviceChoice';
import { getCorvastWelcomeBonusTextBottom, stepFor } from '#/theme/editionPositions';
import { LobbyLayoutMetrics } from '#/theme/lobbyMetrics';
import type { ThemeChanges } from '#/theme/makeTheme';
import { palette } from '#/theme/palette';
import { hp, responsiveFontSize as rf, wp } from '#/theme/responsiveSize';

/**
 * `common[34]` outlines the sign-up field on all sides. The bottom colour and width are repeated
 * there because the base theme sets them for its underline, and in React Native a value for one
 * side wins over the general `borderColor` and `borderWidth`.
 */
const { common, primary, secondary } = palette;
/**
 * Picks the tablet offsets of the bottom bar's badges; phones ignore it. `stepFor` takes the
 * highest limit that the height exceeds, so a height equal to a limit stays on the step below. At
 * a width of 1000 the mail badge sits at 4 for a height of 750, at 6 for 751 and at -6 for 1001.
 * The mission and events badges have no step at 1000 and keep their 750 value on higher screens.
 */
const { height } = getDeviceWidthHeight();
/**
 * Taken from the screen's height, not its width, so banners grow with the height of the panel's
 * screen. `BannerWrapper` and `BannerWrapperSingle` share it and differ only in their bottom
 * margin; a separate value in one would make a lone banner wider or narrower than those in a
 * group.
 */
const bannerWidth = tabletPhone(hp(32.5), androidIos(hp(32), hp(35)));

/** What corvast and tolve share: navy and blue, with orange titles in the player's account. Each extends it in its own file. */
export const navyLook = {
  BottomBar: {
    Divider: { width: 2 },
    NotificationMail: {
      top: tabletPhone(stepFor(height, { 0: wp(0.4), 750: wp(0.6), 1000: -wp(0.6) }), -wp(2.3)),
      left: tabletPhone('18%', '20%'),
    },
    NotificationWatchAndEarn: {
      top: tabletPhone(stepFor(height, { 0: -wp(0.7), 750: -wp(0.4), 1000: -wp(1.5) }), -wp(2.2)),
    },
    NotificationMission: {
      top: tabletPhone(stepFor(height, { 0: -wp(1.2), 750: -wp(0.5) }), androidIos(-wp(1.6), -wp(1.3))),
      left: tabletPhone('22%', '25%'),
    },
    EventsNotificationBadge: {
      top: tabletPhone(stepFor(height, { 0: -wp(2.4), 750: -wp(1.5) }), -wp(2.9)),
      left: tabletPhone('12%', '20%'),
    },
    NotificationRewardCenter: { top: tabletPhone(-hp(8.6), -hp(9.2)), left: tabletPhone(wp(2.6), wp(3.5)) },
  },
  NavigationBar: {
    LevelBarAnimation: { width: '194%', transform: [{ scaleY: 1.2 }] },
    TopBarSettings: { marginTop: 6, alignItems: 'center', justifyContent: 'center' },
    NavigationContainer: { alignItems: 'center' },
  },
  SideMenu: {
    Wrapper: { height: tabletPhone(androidIos(wp(50), wp(55)), wp(30)) },
    GradientContainer: { backgroundColor: '#092870', borderColor: '#2460e1' },
    GradientMenu: {
      stops: [
        { offset: '0%', color: '#092870' },
        { offset: '25%', color: '#0A2E80' },
        { offset: '50%', color: '#0D3AA2' },
        { offset: '75%', color: '#0A2E80' },
        { offset: '100%', color: '#092870' },
      ],
    },
  },
  Tier: {
    CardImage: { height: '90%', left: tabletPhone(-8, -2) },
  },
  GameTile: {
    GameTileContainer: { width: LobbyLayoutMetrics.gameWidth - 10, height: LobbyLayoutMetrics.gameHeight - 10 },
    LockedShade: { backgroundColor: '#0D3AA2' },
  },
  PinnedPanel: {
    BannerWrapper: { width: bannerWidth, marginBottom: tabletPhone(wp(4), wp(4.5)) },
    BannerWrapperSingle: { width: bannerWidth, marginBottom: tabletPhone(wp(2), wp(3)) },
    SliderDots: { bottom: tabletPhone(-wp(3.5), androidIos(-wp(2.6), -wp(3.2))) },
  },
  TimeRemaining: {
    TimerLabel: { color: common[1] },
  },
  DefaultTooltip: {
    Border: { stopColor1: '#5d8df2', stopColor2: '#5d8df2' },
    Background: { stopColor1: '#0f184f', stopColor2: '#0f184f' },
  },
  FtueTooltip: {
    BetterRewardsText: { fontSize: rf(12) },
    BiggerBetsText: { fontSize: rf(10) },
  },
  DailySpin: {
    RibbonLoyaltyImage: { marginLeft: 0, marginRight: 0 },
  },
  WelcomeBonus: {
    MainContainer: { paddingBottom: hp(3) },
    BonusValueContainer: { bottom: getCorvastWelcomeBonusTextBottom(), left: 0 },
  },
  RateUs: {
    TitleText: { fontSize: rf(25) },
    RateImage: { position: 'relative', top: tabletPhone(25, 0) },
    ButtonsWrapper: { marginBottom: tabletPhone(60, 0) },
  },
  DynamicPopupsButtons: {
    RowWrapperLink: { left: 0 },
  },
  Start: {
    GuestText: { color: common[1] },
    SocialErrorText: { fontSize: rf(14) },
    GeoBlockErrorText: { fontSize: rf(20) },
  },
  Signup: {
    Body: { paddingTop: '5%' },
    /** A bordered box instead of the base theme's underline. */
    InputField: {
      borderWidth: 1,
      borderBottomWidth: 1,
      borderColor: common[34],
      borderBottomColor: common[34],
      borderRadius: 5,
      backgroundColor: 'rgba(255, 255, 255, 0.1)',
      minHeight: rf(42),
      marginVertical: 8,
      paddingHorizontal: 12,
      paddingTop: 0,
    },
    Peeker: { top: '38%' },
    halfBoxSize: { width: '49%' },
  },
  Login: {
    ButtonImage: { width: tabletPhone(220, 190), height: tabletPhone(100, 59) },
  },
  LinkAccountForm: {
    HeaderContainer: { height: rf(40) },
  },
  FormSubtitle: {
    TextContainer: { marginTop: 2 },
  },
  FormInputs: {
    InputRow: { paddingVertical: 0 },
  },
  KycLockout: {
    ContactButton: { fontSize: 18 },
  },
  Account: {
    SectionTitle: { color: primary[9] },
    ActionTitle: { color: primary[9] },
    SwitchEnabled: { color: primary[9] },
  },
  CustomerSupport: {
    GuestMessageText: { color: common[1], textDecorationLine: 'underline' },
    InputFieldStyle: { backgroundColor: '#070e2d' },
  },
  RewardCenter: {
    ProfileSelectedTab: { bottom: tabletPhone(androidIos(-wp(0.45), -wp(0.3)), androidIos(-wp(0.3), -wp(0.25))) },
  },
  OfferDetail: {
    DotStyle: { backgroundColor: common[1], borderColor: common[1] },
    InactiveDotStyle: { backgroundColor: secondary[41] },
  },
} satisfies ThemeChanges;
