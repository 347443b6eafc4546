/*
 * Lists only what this edition changes; whatever is not named stays as in `baseTheme`. Choices
 * nest, first tablet or phone and then platform, and are settled as the module loads. The side
 * menu's gradient is symmetrical and starts and ends in the container's own '#551621', so its
 * edges blend into the background; its middle stop, '#902639', also shades locked games. The
 * edition test pins both colours, so a new red has to be changed there too.
 */
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import { androidIos, tabletPhone } from '#/theme/deviceChoice';
import { getDmuWelcomeBonusTextBottom } from '#/theme/editionPositions';
import type { ThemeChanges } from '#/theme/makeTheme';
import { palette } from '#/theme/palette';
import { hp, responsiveFontSize as rf, wp } from '#/theme/responsiveSize';

/**
 * `common[1]` fills both colour stops of `RewardName`, which turns its gradient into one flat
 * colour.
 */
const { common } = palette;
/**
 * Read once at load, for two choices that matter on tablets only. The limited offer's amount takes
 * `rf(26)` below 700 and `rf(32)` from 700 up: at a width of 1360, a height of 699 gives 52 and
 * 700 gives 64. The streak column's bottom margin grows from `wp(0.5)` to `wp(4.5)` on iOS tablets
 * higher than 1000, so at a width of 1000 it goes from 5 to 45; a height of exactly 1000 keeps the
 * small one.
 */
const { height } = getDeviceWidthHeight();
/**
 * Colours the terms link alone. That link lies on the window, where the edition test wants a
 * contrast of at least 2.2 with the background, so a darker shade can fail. The help and profile
 * links have shades of their own and must pass the same test.
 */
const copper = '#ed905d';

/** Deep red and maroon, trimmed with gold. */
export const dmu: ThemeChanges = {
  GameTile: {
    LockedShade: { backgroundColor: '#902639' },
  },
  BottomBar: {
    ImageReward: { height: '150%' },
  },
  NavigationBar: {
    BuyButtonAnimation: { left: tabletPhone(-25, -15) },
    LevelBarAnimation: { width: '194%', transform: [{ scaleY: 1.2 }] },
    TopBarImage: { height: wp(6) },
    NavigationBarAnimation: { top: 0 },
  },
  LobbyOverlay: {
    CurrencyDisplay: {
      GlowAnimation: {
        FrontShadow: { shadowColor: androidIos('white', 'rgba(255, 255, 0, 1)') },
        BackdropShadow: { shadowColor: androidIos('yellow', 'white') },
      },
    },
  },
  SideMenu: {
    GradientContainer: { backgroundColor: '#551621', borderColor: '#bf3857' },
    GradientMenu: {
      stops: [
        { offset: '0%', color: '#551621' },
        { offset: '25%', color: '#6A1B29' },
        { offset: '50%', color: '#902639' },
        { offset: '75%', color: '#6A1B29' },
        { offset: '100%', color: '#551621' },
      ],
    },
  },
  Bar: {
    BarText: { top: androidIos(-wp(6.7), -wp(6.5)) },
  },
  MissionsProgress: {
    MissionWrapper: { top: tabletPhone(5, -4), left: tabletPhone(androidIos('6%', '9%'), '9%') },
    MissionWrapperWithoutCard: { top: tabletPhone(5, -4), left: tabletPhone('15%', '11%') },
    TimeBar: { top: tabletPhone(androidIos(30, 27), 21) },
  },
  MissionTabs: {
    TabContainer: { top: '-11.5%' },
  },
  EntriesCounter: {
    EntriesLabelWrapper: { height: tabletPhone(androidIos(wp(6.5), wp(7.2)), wp(5.3)) },
  },
  DefaultTooltip: {
    Border: { stopColor1: '#edcf68', stopColor2: '#edcf68' },
    Background: { stopColor1: '#7d411e', stopColor2: '#791515' },
  },
  LimitedTimeOffer: {
    Amount: { fontSize: tabletPhone(height < 700 ? rf(26) : rf(32), rf(20)) },
  },
  DailySpin: {
    ColumnCurrentRowNumber: { marginTop: tabletPhone(androidIos(wp(0.1), wp(0.4)), androidIos(-wp(0.1), 1)) },
    ColumnCurrentRowNumberBig: {
      marginTop: tabletPhone(androidIos(wp(0.25), wp(0.4)), androidIos(wp(0.1), wp(0.25))),
      marginLeft: tabletPhone(androidIos(-5, -3.5), -3.5),
    },
    StreakColumnContainer: {
      marginTop: tabletPhone(wp(1.5), wp(1.2)),
      marginBottom: tabletPhone(androidIos(wp(0.5), height > 1000 ? wp(4.5) : wp(0.5)), wp(1.5)),
    },
    MilestoneCrownTextNoLoyalty: {
      paddingBottom: tabletPhone(androidIos(wp(0.9), wp(0.7)), androidIos(wp(0.7), wp(0.5))),
    },
  },
  WelcomeBonus: {
    BonusValueContainer: { bottom: getDmuWelcomeBonusTextBottom(), left: wp(0.1) },
  },
  RateUs: {
    RateImage: { height: tabletPhone(hp(44), hp(46)) },
    Divider: { position: 'absolute', width: wp(65), height: wp(20), top: tabletPhone(wp(12), hp(18)) },
  },
  BonusLinkMessage: {
    BonusLinkMessageTitle: { marginBottom: androidIos('-1%', 0) },
    BonusLinkMesasgeIcon: { marginTop: 2 },
    LoyaltyBonusMessageContent: { paddingTop: 268 },
  },
  Start: {
    GuestText: { color: common[1] },
    BottomBarContainer: { height: tabletPhone(rf(45), androidIos(hp(20), hp(19))) },
    BottomBarBackground: { height: tabletPhone(rf(55), rf(70)) },
  },
  Signup: {
    halfBoxSize: { flex: 1 },
  },
  LinkAccount: {
    TableLayoutSubTitle: { marginTop: tabletPhone(10, 5) },
  },
  LinkAccountForm: {
    HeaderContainer: { height: tabletPhone(rf(40), androidIos(rf(40), rf(35))) },
    // Lighter than the other links: the identity check has it on the bright header.
    NeedHelpText: { color: '#FFB58A' },
    Divider: { position: 'absolute', top: '80%', width: '100%', height: hp(14), opacity: 0.7 },
  },
  FormInputs: {
    InputRow: { paddingVertical: 0 },
  },
  FormFooter: {
    TermsLinkText: { color: copper },
  },
  CustomerSupport: {
    InputFieldStyle: { backgroundColor: '#2f0b11' },
  },
  OfferDetail: {
    RewardName: { colorStop1: common[1], colorStop2: common[1] },
  },
  RewardCenter: {
    ProfileFooterLink: { color: 'rgb(215, 131, 82)' },
  },
};
