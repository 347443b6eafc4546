/*
 * Lists the style changes of one edition, which are laid over the base theme: a style named here
 * keeps the base properties it doesn't mention. The constants at the top hold values that several
 * styles must share, so that related parts stay the same size or colour. Sizes come from the
 * device's width, height or longer side and are worked out once, when the module is loaded, so a
 * later change of screen size doesn't reach them. In the choices, the tablet's value stands before
 * the phone's and Android's before that of iOS.
 */
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import { androidIos, tabletPhone } from '#/theme/deviceChoice';
import { getKezWelcomeBonusTextBottom } from '#/theme/editionPositions';
import type { ThemeChanges } from '#/theme/makeTheme';
import { palette } from '#/theme/palette';
import { hp, responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { tabletSize } from '#/theme/tabletSize';

/**
 * Colours are picked by their index, so reordering a palette list would recolour these styles
 * without a type error. The entry `primary[9]` serves the help texts of sign-up and terms as well
 * as the guest message in customer support.
 */
const { common, primary, secondary } = palette;
/**
 * Matters just for the daily spin column without loyalty on iOS tablets. A screen of 1360 by 1020
 * is high and gets margins of 35 above and 55 below; at a height of exactly 1000 or less they are
 * 1.5 percent of the width and 15.
 */
const isHigh = getDeviceWidthHeight().height > 1000;
/**
 * Spread it before other properties, as the loyalty icons do, so that an offset or a margin can be
 * added to the equal sides.
 */
const square = (size: number) => ({ width: size, height: size });
/**
 * Shared by the links of the sign-up form and the profile footer of the reward center, so both
 * change together.
 */
const lightBlue = '#92B3F6';

/**
 * Negative, so it lifts the badges above their normal place: by 30.6 on a tablet 1020 high and by
 * 13.94 on a phone 340 high. The mail, video and mission badges share it to stay on one line; the
 * events badge has its own offset, taken from the width.
 */
const badgeTop = tabletPhone(-hp(3), -hp(4.1));
/**
 * The line is exactly as high as the font, so the text takes no extra room in its row. Both
 * loyalty texts use it and so keep the same size: 10 where the longer side is 680, 20 where it is
 * 1360.
 */
const loyaltyText = { fontSize: rf(10), lineHeight: rf(10) };
/**
 * Fixed lengths that neither grow with the screen nor differ between Android and iOS, unlike the
 * margins of the column without loyalty.
 */
const streakColumn = { marginTop: tabletPhone(5, 2), marginBottom: tabletPhone(15, 18) };
/** 60 percent of a tablet's height, or what the fields, their messages and the button need. */
const signInHeight = tabletPhone(Math.max(hp(60), tabletSize(256, 234) + 80), hp(90));
/**
 * The height left over is split evenly, which centres a panel of full height; deriving the margin
 * from the same constant keeps the two in step. On a tablet of 1360 by 1020 the panel may be 612
 * high, with 204 above it. At 1280 by 720 the content decides: 440 + 80 = 520, which leaves 100.
 * Login and the forgotten password popup share it, so the panel stays in place between them.
 */
const signInModal = { maxHeight: signInHeight, marginTop: (hp(100) - signInHeight) / 2 };
/**
 * The common part of the sign-up and login fields. Each spreads it first and then adds its own
 * background, border and height, so a property set there wins over one set here.
 */
const filledInput = { borderRadius: 10, fontSize: rf(14), lineHeight: tabletPhone(24, 20) };
/**
 * Both sides are shares of the width, which keeps the button at 6 to 1 on every screen, for
 * example 204 by 34 at a width of 680. Container and image use the same object, so the picture
 * fills its container exactly.
 */
const loginButton = { width: wp(30), height: wp(5) };

/** Sea blue with gold and orange. */
export const quilborne: ThemeChanges = {
  BottomBar: {
    BottomBarContainer: { width: '101%', left: tabletPhone(-5, 0) },
    Divider: { bottom: -15 },
    TimerText: { lineHeight: tabletPhone(androidIos(22, 20), 18) },
    NotificationMail: { top: badgeTop, left: tabletPhone('17%', '20%') },
    NotificationWatchAndEarn: { top: badgeTop },
    NotificationMission: { top: badgeTop },
    EventsNotificationBadge: { top: tabletPhone(androidIos(-wp(2.9), -wp(3.2)), -wp(3.4)) },
  },
  NavigationBar: {
    TopBarImage: { top: -wp(1) },
    LoyaltyIcon: { height: wp(6.2), top: -wp(1.4) },
  },
  SideMenu: {
    GradientContainer: { backgroundColor: '#004068', borderColor: '#0090ed' },
    GradientMenu: {
      stops: [
        { offset: '0%', color: '#004068' },
        { offset: '25%', color: '#004A7A' },
        { offset: '50%', color: '#005C9B' },
        { offset: '75%', color: '#004A7A' },
        { offset: '100%', color: '#004068' },
      ],
    },
  },
  /** An outline, because the level bar's fill is too bright for white digits. */
  Bar: {
    BarText: { stroke: '#00213c', strokeWidth: 0.6 },
  },
  GameTile: {
    LockedShade: { backgroundColor: '#005C9B' },
  },
  TierTooltip: {
    TooltipContainer: { width: rf(180), height: tabletPhone(rf(80), rf(90)), right: '3%' },
    ContentWrapper: { flexDirection: 'column', justifyContent: 'space-evenly', width: wp(22), height: '100%' },
    Text: { width: '100%' },
    ButtonHolder: { position: 'relative', right: 0 },
    ArrowTip: { right: 45 },
  },
  GameUnavailable: {
    ButtonImageStyle: { paddingTop: '-2%' },
  },
  TimeRemaining: {
    TimerLabel: { color: common[1] },
  },
  WelcomeBonus: {
    BonusValueContainer: { bottom: getKezWelcomeBonusTextBottom() - tabletPhone(0, hp(1.2)), left: 0 },
  },
  OfferDetail: {
    DotStyle: { backgroundColor: '#f5e9c0', borderColor: '#d2ab2d' },
    InactiveDotStyle: { backgroundColor: '#004068', borderColor: '#d2ab2d' },
  },
  DefaultTooltip: {
    Border: { stopColor1: '#f5e9c0', stopColor2: '#d2ab2d' },
    Background: { stopColor1: '#284e74', stopColor2: '#010306' },
  },
  VIPItem: {
    HeaderImage: { height: '28%' },
    DurationFriendlyFull: { fontWeight: '700', paddingTop: 0 },
    PlusLoyaltyText: loyaltyText,
    LoyaltyPoints: loyaltyText,
    LoyaltyPointsIcon: { ...square(rf(15)), top: -rf(2) },
  },
  VipAccessFlow: {
    VIPAccessNeededButtonText: { marginTop: -wp(0.6) },
    VIPAccessNeededRedeemButtonText: { marginTop: -wp(0.6), color: common[42] },
  },
  DailySpin: {
    StreakColumnContainer: streakColumn,
    StreakColumnContainerNoLoyalty: {
      marginTop: tabletPhone(androidIos(wp(0.4), isHigh ? 35 : wp(1.5)), androidIos(wp(0.8), wp(0.7))),
      marginBottom: tabletPhone(androidIos(wp(1.2), isHigh ? 55 : 15), androidIos(wp(1.8), wp(1.5))),
    },
    RibbonLoyaltyImage: {
      ...square(tabletPhone(wp(2.5), wp(1.8))),
      marginRight: tabletPhone(wp(0.8), wp(0.55)),
      marginLeft: wp(0.4),
    },
    RegRowLoyaltyIcon: { ...square(tabletPhone(wp(1.75), wp(1.35))), marginRight: wp(0.2) },
    topRowCoinInCenter: { marginTop: tabletPhone(androidIos(3, 0), androidIos(2, wp(0.1))) },
    BottomRightLoyaltyIcon: square(tabletPhone(wp(2), wp(1.8))),
  },
  VideoAds: {
    DialogContentContainer: { paddingHorizontal: 0 },
    MainIconWrapper: { height: '35%', top: tabletPhone('4%', '-2%') },
    MainHeaderDivider: { opacity: 0 },
  },
  RateUs: {
    RateImageContainer: { top: tabletPhone(hp(15), hp(7)) },
    RateImage: { height: tabletPhone(hp(54), hp(56)) },
    ButtonsWrapper: { width: '95%' },
  },
  Start: {
    Logo: { width: rf(370), height: rf(200) },
    GuestText: { color: secondary[25] },
    BottomBarContainer: { height: tabletPhone(androidIos(hp(10), hp(9)), androidIos(hp(22), hp(20))) },
  },
  Signup: {
    header: { top: 2 },
    title: { fontWeight: '600' },
    help: { color: primary[9] },
    Body: { paddingTop: '3%' },
    InputField: {
      ...filledInput,
      backgroundColor: 'rgb(0,39,62)',
      borderBottomWidth: 0,
      paddingTop: rf(8),
      paddingBottom: rf(8),
      marginTop: 5,
    },
    Peeker: { position: 'absolute', top: '36%' },
    halfBoxSize: { width: '49.5%' },
    checkBox: { marginTop: 8 },
    LinksText: { color: lightBlue },
  },
  Login: {
    ModalContainerStyle: signInModal,
    ModalContainerStyleWithKeyboard: {
      marginTop: tabletPhone(androidIos(hp(3), -hp(1)), androidIos(-wp(3.5), -wp(2.5))),
    },
    InputField: {
      ...filledInput,
      backgroundColor: 'rgb(0,39,62)',
      borderWidth: 0,
      minHeight: tabletPhone(55, 24),
    },
    Peeker: { top: androidIos('17%', '15%') },
    ButtonContainerStyle: loginButton,
    ButtonImage: loginButton,
    ButtonText: { fontSize: rf(14) },
  },
  ForgotPasswordModal: {
    ModalContainer: signInModal,
  },
  TermsModal: {
    CloseButtonStyle: { top: tabletPhone(rf(5), 20), right: tabletPhone(rf(15), 30) },
    HeaderImage: { height: tabletPhone(hp(9), hp(14)) },
    Header: { height: tabletPhone(hp(10), hp(15)) },
    NeedHelpText: { color: primary[9] },
    Divider: {
      display: 'flex',
      position: 'absolute',
      height: tabletPhone('50%', '80%'),
      width: tabletPhone('90%', '65%'),
      top: tabletPhone(hp(9), hp(14)),
      left: tabletPhone('5%', '17%'),
    },
  },
  LinkAccount: {
    TableLayoutContainer: { width: '100%', justifyContent: 'flex-start' },
    TableLayoutSubTitle: { marginTop: 10 },
  },
  LinkAccountForm: {
    HeaderContainer: { height: tabletPhone(rf(45), androidIos(rf(35), rf(25))) },
    SuccessMessage: { marginTop: 0 },
    ErrorMessage: { marginTop: 0 },
  },
  FormSubtitle: {
    TextContainer: { marginTop: '1.5%' },
  },
  FormInputs: {
    InputRow: { paddingVertical: 0 },
  },
  Account: {
    SectionTitle: { color: common[37] },
    ActionTitle: { color: common[37] },
  },
  CustomerSupport: {
    GuestMessageText: { color: primary[9] },
    InputFieldStyle: { backgroundColor: '#00263e' },
  },
  RewardCenter: {
    ProfileSelectedTab: { bottom: androidIos(-wp(0.6), -wp(0.47)) },
    ProfileFooterLink: { color: lightBlue },
  },
};
