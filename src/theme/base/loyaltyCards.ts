import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { tabletSize } from '#/theme/tabletSize';
import { box, text } from '#/theme/themeStyles';

const { common, error, success } = palette;
const headerImage = box({ position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' });
const headerTitle = text({
  color: common[1],
  fontSize: rf(15),
  textAlign: 'center',
  textTransform: 'uppercase',
});
/** Lighter than the editions' gold, which is hard to read on a bright header. */
const linkGold = '#FFE08C';

const lightDivider = box({ display: 'none', width: rf(450), height: rf(10), marginTop: 15 });

/** Linking and registering a loyalty card, the forms for it, and the identity check. */
export const loyaltyCards = {
  LinkAccount: {
    Description: box({ paddingHorizontal: 12, paddingVertical: 0, margin: '2%' }),
    /** Glowing dividers above and below the description. Hidden; an edition shows them with `display: 'flex'`. */
    LightDividerUp: box({ ...lightDivider, marginBottom: 10 }),
    LightDividerDown: box({ ...lightDivider, transform: [{ rotate: '180deg' }], marginBottom: 25 }),
    TableLayoutSubTitle: box({ marginTop: tabletPhone(10, -5) }),
    TableLayoutContainer: box({ justifyContent: 'space-around' }),
  },

  LinkAccountForm: {
    HeaderContainer: box({ width: '100%', height: tabletPhone(rf(45), rf(35)), zIndex: 1000 }),
    HeaderImage: headerImage,
    HeaderTitle: headerTitle,
    NeedHelpText: text({
      fontSize: rf(11),
      textDecorationLine: 'underline',
      fontWeight: '700',
      color: linkGold,
    }),
    ContentHolder: box({ flex: 1, paddingHorizontal: 10 }),
    SuccessMessage: text({ color: success[1], textAlign: 'center', marginTop: 10 }),
    ErrorMessage: text({
      color: error[2],
      fontSize: rf(10),
      textAlign: 'center',
      marginTop: rf(4),
    }),
    /** Under the header; editions that have one set it. */
    Divider: box({}),
  },

  RegisterRewardCard: {
    HeaderImage: headerImage,
    HeaderTitle: headerTitle,
    ContentHolder: box({ padding: 10 }),
  },

  FormSubtitle: {
    TextContainer: box({
      width: '94%',
      alignItems: 'center',
      alignSelf: 'center',
      marginBottom: tabletPhone(tabletSize(22, 10), 0),
      marginTop: 0,
    }),
  },

  FormInputs: {
    InputRow: box({ flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 2 }),
    customInputLabel: text({ color: common[1], fontSize: rf(tabletPhone(14, 11)), marginLeft: 10 }),
  },

  FormFooter: {
    TermsLinkText: text({ textDecorationLine: 'underline', color: linkGold }),
  },

  KycLockout: {
    ContactButton: text({ fontSize: 22 }),
  },
};
