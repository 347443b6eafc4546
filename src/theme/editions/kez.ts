/*
 * Moves and resizes parts of the base theme without setting a colour. The terms divider needs
 * `display: 'flex'` along with its position, since the base theme hides it. Choices can nest: at
 * the reference length, the account form's header is 45 high on tablets, 35 on Android phones and
 * 25 on iOS phones.
 */
import { androidIos, tabletPhone } from '#/theme/deviceChoice';
import type { ThemeChanges } from '#/theme/makeTheme';
import { hp, responsiveFontSize as rf, wp } from '#/theme/responsiveSize';

/**
 * The negative offset lifts three badges above the top of their parents. Unlike in `navyLook`, it
 * has no steps by screen height; the events badge keeps its own offset, which also depends on the
 * platform.
 */
const badgeTop = tabletPhone(-hp(3), -hp(4.1));
/**
 * A line height equal to the font size leaves no spare room around the two loyalty texts.
 */
const loyaltyText = { fontSize: rf(10), lineHeight: rf(10) };

/** The base theme's colours, with small layout adjustments. */
export const kez: ThemeChanges = {
  BottomBar: {
    Divider: { bottom: -15 },
    NotificationMail: { top: badgeTop, left: tabletPhone('17%', '20%') },
    NotificationWatchAndEarn: { top: badgeTop },
    NotificationMission: { top: badgeTop },
    EventsNotificationBadge: { top: tabletPhone(androidIos(-wp(2.9), -wp(3.2)), -wp(3.4)) },
  },
  NavigationBar: {
    TopBarLeft: { paddingBottom: 6 },
    TopBarRight: { paddingBottom: 6 },
    TopBarSettings: { marginTop: 6 },
  },
  VIPItem: {
    HeaderImage: { height: '28%' },
    DurationFriendlyFull: { fontWeight: '700', paddingTop: 0 },
    PlusLoyaltyText: loyaltyText,
    LoyaltyPoints: loyaltyText,
    LoyaltyPointsIcon: { width: rf(15), height: rf(15) },
  },
  Signup: {
    header: { top: 2 },
    title: { fontWeight: '600' },
    checkBox: { marginTop: 8 },
  },
  WelcomeBonus: {
    BonusValueContainer: { bottom: hp(23), left: 0 },
  },
  TermsModal: {
    CloseButtonStyle: { top: tabletPhone(rf(5), 20), right: tabletPhone(rf(15), 30) },
    Divider: {
      display: 'flex',
      position: 'absolute',
      height: tabletPhone('50%', '80%'),
      width: tabletPhone('90%', '65%'),
      top: tabletPhone(hp(9), '18%'),
      left: tabletPhone('5%', '17%'),
    },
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
  RewardCenter: {
    ProfileSelectedTab: { bottom: tabletPhone(androidIos(-wp(0.45), -wp(0.3)), -wp(0.3)) },
  },
};
