/*
 * Builds the style groups for entering the app and for a few popups, which `baseTheme` spreads in
 * beside its other groups. Sizes that depend on the device are worked out once, as the module
 * loads: `tabletPhone` picks a value, `rf` and `hp` scale it, and a later change of window size
 * does not reach them. Group names have to be unique across the base files, because a later spread
 * replaces an earlier group whole. The constants hold what two or more styles share, and empty
 * boxes such as `halfBoxSize` give editions a key to fill.
 */
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import { customFontHelper } from '#/theme/customFontHelper';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { hp, responsiveFontSize as rf } from '#/theme/responsiveSize';
import { box, picture, text } from '#/theme/themeStyles';
import { titleShadow } from './titleShadow';

const { common, secondary } = palette;
/**
 * Pins a box to all four edges of its parent. `titleHolder` needs this to centre the title over
 * the whole header, whatever the width of the items beside it. `as const` keeps `position` as the
 * literal 'absolute' instead of widening it to a string.
 */
const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;
/**
 * Shared by the sign-up and terms headers. The sign-up `Body` takes the rest, 88% on tablets and
 * 82% on phones, so the two add up to 100%; change one and the other has to follow.
 */
const headerHeight = tabletPhone('12%', '18%');
/**
 * Sets no `flexDirection`, so children stack in React Native's default column, centred across the
 * width. `registerButton` spreads it to add a margin, while `newUserForm` is this very object.
 */
const wideRow = box({ width: '100%', alignItems: 'center' });
/**
 * Serves both the sign-up and the login field. `top` is a share of the parent's height, so an
 * edition that reshapes the field has to move the eye as well: `navyLook` sets 38% for sign-up.
 */
const passwordEye = box({ position: 'absolute', top: '18.5%', right: 20, zIndex: 2 });
/**
 * One size for three texts of the start screen, which editions can still set apart: `navyLook`
 * gives the social error `rf(14)` and the geo-block error `rf(20)`.
 */
const startDialogButtonText = text({ fontSize: rf(18) });

/** The start screen, sign-in and sign-up, and the frames of popups. */
export const signIn = {
  Start: {
    Logo: picture({ width: '90%', height: '90%' }),
    ActionContainer: box({ width: '100%', zIndex: 1, marginBottom: tabletPhone(rf(80), rf(2)) }),
    FacebookButton: picture({ width: rf(180), height: rf(30), marginBottom: rf(8), zIndex: 2 }),
    GoogleButton: picture({ width: rf(180), height: rf(30), zIndex: 2 }),
    GuestText: text({ color: common[1], fontSize: rf(12), textDecorationLine: 'underline', fontWeight: 'bold' }),
    BottomBarBackground: box({
      position: 'absolute',
      bottom: 0,
      height: tabletPhone(rf(40), rf(70)),
      width: getDeviceWidthHeight().width * 1.1,
    }),
    BottomBarContainer: box({ height: tabletPhone(rf(40), rf(65)) }),
    BottomBarItemsWrapper: box({ width: '40%' }),
    ContactUsButtonTextStyle: startDialogButtonText,
    SocialErrorText: startDialogButtonText,
    GeoBlockErrorText: startDialogButtonText,
  },

  Signup: {
    backgroundContainer: box({ ...fill, paddingVertical: 40, paddingHorizontal: 60, overflow: 'hidden' }),
    bodyImage: box({ width: '100%', height: '100%', zIndex: 999 }),
    content: box({ width: '100%', height: '100%' }),
    header: box({
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: headerHeight,
      width: '100%',
      paddingHorizontal: 20,
    }),
    titleHolder: box({ ...fill, alignItems: 'center', justifyContent: 'center', zIndex: 0 }),
    title: text({
      fontSize: rf(19),
      color: common[1],
      textTransform: 'uppercase',
      textAlign: 'center',
      ...titleShadow,
    }),
    help: text({ fontSize: rf(13), color: common[1] }),
    Body: box({ height: tabletPhone('88%', '82%'), paddingHorizontal: '4%' }),
    ScrollContainer: box({ paddingTop: '1%', marginBottom: 5 }),
    newUserForm: wideRow,
    nameInputs: box({ width: '90%', flexDirection: 'row', justifyContent: 'space-between' }),
    halfWidthInputs: box({ flex: 1, flexDirection: 'row', justifyContent: 'space-between' }),
    /** The box of each name field; editions that ask for names set it. */
    halfBoxSize: box({}),
    fullWidthInputs: box({ width: '90%' }),
    InputField: text({
      ...customFontHelper(),
      color: common[1],
      borderBottomColor: secondary[45],
      borderBottomWidth: 2,
      fontSize: rf(17),
      lineHeight: tabletPhone(rf(22), 24),
      minHeight: 24,
      paddingTop: rf(24),
      paddingHorizontal: 6,
      paddingBottom: 3,
    }),
    Peeker: passwordEye,
    errorMessage: text({
      color: palette.error[2],
      fontSize: rf(13),
      textTransform: 'uppercase',
      paddingTop: rf(8),
      paddingBottom: rf(10),
    }),
    successMessage: text({ color: palette.success[1], fontSize: rf(13) }),
    registerButton: box({ ...wideRow, marginBottom: 5 }),
    checkBoxContainer: box({ width: '90%', marginTop: 10 }),
    checkBox: box({ flexDirection: 'row' }),
    checkBoxText: text({ fontSize: rf(tabletPhone(11, 13)), color: common[1], marginLeft: 10 }),
    LinksText: text({ textDecorationLine: 'underline' }),
  },

  Login: {
    ModalContainerStyle: box({}),
    /** Applied over `ModalContainerStyle`, and over the form, while the keyboard is open. */
    ModalContainerStyleWithKeyboard: box({}),
    Container: box({ height: '100%', justifyContent: 'space-around' }),
    InputField: text({
      ...customFontHelper(),
      fontSize: tabletPhone(rf(19), 18),
      lineHeight: tabletPhone(rf(24), 24),
      minHeight: 24,
      padding: tabletPhone(rf(14), 8),
      marginHorizontal: 10,
      borderRadius: 3,
      backgroundColor: common[33],
      borderColor: common[34],
      borderWidth: 1,
      color: common[1],
    }),
    Peeker: passwordEye,
    ButtonContainerStyle: box({
      width: tabletPhone(rf(180), 190),
      marginBottom: 30,
      alignItems: 'center',
      alignSelf: 'center',
    }),
    ButtonImage: picture({ width: tabletPhone(rf(180), 190), height: tabletPhone(rf(58), 59), resizeMode: 'contain' }),
    ButtonText: text({ fontSize: tabletPhone(rf(22), 24) }),
  },

  ForgotPasswordModal: {
    ModalContainer: box({}),
  },

  JSModal: {
    CloseButton: box({
      position: 'absolute',
      width: tabletPhone(rf(40), rf(45)),
      height: tabletPhone(rf(40), rf(45)),
      top: tabletPhone(rf(3), rf(17)),
      right: tabletPhone(rf(10), rf(33)),
      zIndex: 10000,
    }),
  },

  TermsModal: {
    CloseButtonStyle: box({ top: tabletPhone(rf(5), rf(15)), right: tabletPhone(rf(15), rf(30)) }),
    HeaderImage: box({
      position: 'absolute',
      width: '100%',
      height: tabletPhone(hp(9), hp(14)),
      top: 40,
      left: 60,
      zIndex: 1000,
    }),
    Header: box({ height: headerHeight, paddingHorizontal: 20 }),
    /** On phones the close button overlaps the header. */
    NeedHelpText: text({ fontSize: rf(13), color: common[1], marginRight: tabletPhone(0, 16) }),
    /** Hidden; an edition shows it with `display: 'flex'`. */
    Divider: box({ display: 'none' }),
  },
};
