/*
 * Holds the base styles of the account screens as one plain object, grouped by component. Sizes
 * and device choices are worked out once, at import, so the values stay as they were when the
 * screen size changes later. Where a style spreads another, the order decides: in
 * `InputFieldStyle` the keys after `customFontHelper()` win over the font's, while in `RewardName`
 * `titleShadow` comes last and wins over the keys before it.
 */
import { customFontHelper } from '#/theme/customFontHelper';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { box, text } from '#/theme/themeStyles';
import { titleShadow } from './titleShadow';

const { common, primary, secondary } = palette;
/**
 * Used for both `SectionTitle` and `ActionTitle`, so a change here shows in both; give one of them
 * its own style if they must differ.
 */
const sectionTitle = text({ fontSize: rf(16), fontWeight: '600', color: primary[12], letterSpacing: 0.7 });
/**
 * Has no colour on purpose: `SwitchEnabled` and `SwitchDisabled` spread it and add theirs, which
 * keeps the size and weight equal in both states.
 */
const switchText = text({ fontSize: rf(13.5), fontWeight: '600', letterSpacing: 0.3 });
/**
 * Width and height of a dot, not scaled by `rf`. `DotStyle` halves it for the radius, so 22 gives
 * 11 on a tablet and 12 gives 6 on a phone, a full circle in both cases. `InactiveDotStyle` has no
 * size and needs one from elsewhere. The dots' container is 25% wide, so a left margin of 37.5%
 * centres it on a tablet; the phone's 34% puts it further left.
 */
const dot = tabletPhone(22, 12);

/** Settings, the player's account, support, and the reward centre. */
export const account = {
  Settings: {
    HeaderImage: box({ position: 'absolute', top: 0, left: 0, width: '100%', height: tabletPhone(rf(45), 48) }),
    HeaderContent: box({ flexDirection: 'row', paddingHorizontal: rf(20), paddingTop: rf(2), zIndex: 9000 }),
    SettingsTitle: text({ fontSize: rf(24), fontWeight: '600', width: '100%' }),
    SwitchDisabled: text({ fontSize: rf(19), fontWeight: '400', color: common[7], letterSpacing: 0.7 }),
    SwitchColors: { on: primary[11] as string, off: common[5] as string, thumb: common[1] as string },
    SmallPrint: text({ fontSize: rf(9), color: common[17], textAlign: 'center' }),
    SignOutButton: text({ fontSize: rf(18) }),
    ContactUsButtonFontSize: text({ fontSize: rf(15) }),
  },

  Account: {
    SectionTitle: sectionTitle,
    ActionTitle: sectionTitle,
    PasswordHint: text({ fontSize: rf(10), color: common[11] }),
    SwitchEnabled: text({ ...switchText, color: primary[12] }),
    SwitchDisabled: text({ ...switchText, color: common[7] }),
  },

  CustomerSupport: {
    FormContainer: box({}),
    GuestMessageText: text({ textAlign: 'center', fontSize: rf(17), fontWeight: '500', color: primary[11] }),
    InputFieldStyle: text({
      ...customFontHelper(),
      backgroundColor: '#2a1b54',
      paddingLeft: 15,
      minHeight: 50,
      borderRadius: 10,
      // The underlined input beneath this style has its own.
      borderBottomLeftRadius: 10,
      borderBottomRightRadius: 10,
      borderBottomWidth: 0,
    }),
  },

  ErrorHandlingWrapper: {
    ButtonTextStyle: text({ fontSize: rf(18) }),
  },

  RewardCenter: {
    ProfileFooterLink: text({ color: 'rgb(214, 170, 255)' }),
    OfferSubtitle: text({ color: secondary[11] }),
    ProfileSelectedTab: box({ bottom: -wp(0.3) }),
  },

  OfferDetail: {
    ScrollViewContainerStyle: box({ flexGrow: 1, justifyContent: 'space-between', marginTop: 4 }),
    RewardName: text({
      fontSize: tabletPhone(rf(20), rf(18)),
      fontWeight: '600',
      textAlign: 'center',
      color: common[1],
      colorStop2: common[1],
      ...titleShadow,
    }),
    DotsContainerStyle: box({ width: '25%', paddingVertical: 4, marginLeft: tabletPhone('37.5%', '34%') }),
    DotStyle: box({
      width: dot,
      height: dot,
      borderRadius: dot / 2,
      borderWidth: 1,
      borderColor: secondary[13],
      backgroundColor: secondary[12],
    }),
    InactiveDotStyle: box({ backgroundColor: secondary[22], borderColor: secondary[13], borderWidth: 1 }),
  },

  ScrollViewWithCustomBar: {
    ScrollBar: { barColor: primary[10] as string, barBackground: common[0] as string },
  },
};
