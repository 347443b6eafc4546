import { tabletPhone } from '../deviceChoice';
import { palette } from '../palette';
import { responsiveFontSize as rf } from '../responsiveSize';
import { box, text } from '../themeStyles';

const { common, error, primary, success } = palette;
const headerImage = box({ position: 'absolute', top: 0, left: 0, width: '100%', zIndex: 11 });
const headerTitle = text({
  color: common[1],
  fontSize: rf(20),
  textAlign: 'center',
  lineHeight: 45,
  textTransform: 'uppercase',
});
const lightDivider = box({ display: 'none', width: rf(450), height: rf(10), marginTop: 15 });

/** Linking and registering a loyalty card, the forms for it, and the identity check. */
export const loyaltyCards = {
  LinkAccount: {
    Description: text({ color: common[1], paddingHorizontal: 50, paddingVertical: 0, margin: '2%' }),
    /** Lights above and below the description. Hidden; an edition shows them with `display: 'flex'`. */
    LightDividerUp: box({ ...lightDivider, marginBottom: 10 }),
    LightDividerDown: box({ ...lightDivider, transform: [{ rotate: '180deg' }], marginBottom: 25 }),
    TableLayoutSubTitle: box({ marginTop: tabletPhone(10, -5) }),
    TableLayoutContainer: box({ justifyContent: 'space-around' }),
  },

  LinkAccountForm: {
    HeaderContainer: box({ width: '100%', height: tabletPhone(rf(45), rf(35)), zIndex: 1000 }),
    HeaderImage: box({ ...headerImage, height: tabletPhone(56, 45) }),
    HeaderTitle: headerTitle,
    NeedHelpText: text({
      position: 'absolute',
      top: rf(15),
      right: rf(32),
      textDecorationLine: 'underline',
      fontWeight: '700',
      color: primary[11],
    }),
    ContentHolder: box({ flex: 1, paddingHorizontal: 10 }),
    SuccessMessage: text({ color: success[1], textAlign: 'center', marginTop: 10 }),
    ErrorMessage: text({
      color: error[1],
      fontSize: rf(10),
      textAlign: 'center',
      paddingBottom: rf(4),
      marginTop: rf(10),
    }),
    /** Under the header; editions that have one set it. */
    Divider: box({}),
  },

  RegisterRewardCard: {
    HeaderImage: box({ ...headerImage, height: tabletPhone(55, 45) }),
    HeaderTitle: headerTitle,
    ContentHolder: box({ padding: 10 }),
  },

  FormSubtitle: {
    TextContainer: box({
      width: '75%',
      alignItems: 'center',
      alignSelf: 'center',
      marginBottom: tabletPhone(rf(15), 0),
      marginTop: 0,
    }),
  },

  FormInputs: {
    InputRow: box({ flex: 1, flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 2 }),
    customInputLabel: text({ color: common[1], marginBottom: 10, marginLeft: 10, top: 0 }),
  },

  FormFooter: {
    TermsLinkText: text({ textDecorationLine: 'underline', color: primary[11] }),
  },

  KycLockout: {
    ContactButton: text({ fontSize: 22 }),
  },
};
