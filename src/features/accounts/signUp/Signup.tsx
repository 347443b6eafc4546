import { StyleSheet, View } from 'react-native';
import { KeyboardScrollView } from '../../../components/forms/KeyboardScrollView';
import { HeaderLink } from '../../../components/frames/HeaderLink';
import { JSModal } from '../../../components/frames/JSModal';
import { ModalBacking } from '../../../components/frames/ModalBacking';
import { FullModalHeader } from '../../../components/headers/FullModalHeader';
import { Loading } from '../../../components/notices/Loading';
import { RichText } from '../../../components/text/RichText';
import { onPressHelp } from '../../../services/links/onPressHelp';
import { getText } from '../../../services/texts/getText';
import { TEXT_KEY } from '../../../services/texts/textKeys';
import { EditionPredicates } from '../../../shared/editions';
import { TestIds } from '../../../shared/testIds';
import { tabletPhone } from '../../../theme/deviceChoice';
import { palette } from '../../../theme/palette';
import { responsiveFontSize as rf, wp } from '../../../theme/responsiveSize';
import { useThemeContext } from '../../../theme/ThemeContext';
import { FormButton } from '../emailLogin/FormButton';
import { SignupConsents } from './SignupConsents';
import { SignupFields } from './SignupFields';
import { useSignup } from './useSignup';

const { isQuilborne } = EditionPredicates;

type Props = { isVisible: boolean; closeModal: () => void };

/** A new player becomes a member. */
export const Signup = ({ isVisible, closeModal }: Props) => {
  const theme = useThemeContext().Signup;
  const form = useSignup();
  return (
    <JSModal isVisible={isVisible} zIndex={101} onBackButtonPress={closeModal} closeButtonStyle={styles.close}>
      <View style={theme.backgroundContainer}>
        <ModalBacking style={theme.bodyImage} />
      </View>
      <View style={theme.content} testID={TestIds.SIGNUP_MODAL_FORM}>
        <View style={theme.header}>
          <FullModalHeader />
          <View style={theme.titleHolder}>
            <RichText style={theme.title}>{getText(TEXT_KEY.SIGNUP_TITLE)}</RichText>
          </View>
          <View />
          <View style={styles.besideClose}>
            <HeaderLink label={getText(TEXT_KEY.NEED_HELP)} onPress={onPressHelp} style={theme.help} />
          </View>
        </View>
        <View style={[theme.Body, styles.body]}>
          {form.isDone ? (
            <View style={styles.done}>
              <RichText style={styles.doneText}>{form.message}</RichText>
            </View>
          ) : (
            <KeyboardScrollView style={theme.ScrollContainer}>
              <View style={[theme.newUserForm, { paddingTop: theme.Body.paddingTop }]}>
                <SignupFields {...form} />
                <SignupConsents {...form} />
                {form.message ? (
                  <RichText
                    role="alert"
                    testID={TestIds.SIGNUP_STATUS_ERROR}
                    style={form.isGood ? theme.successMessage : theme.errorMessage}
                  >
                    {form.message}
                  </RichText>
                ) : null}
              </View>
              <View style={theme.registerButton}>
                <FormButton
                  testID={TestIds.SIGNUP_FORM_BUTTON}
                  label={getText(isQuilborne ? TEXT_KEY.SIGN_UP : TEXT_KEY.REGISTER)}
                  imageStyle={isQuilborne && styles.wideButton}
                  disabled={!form.canSubmit}
                  onPress={form.submit}
                />
              </View>
            </KeyboardScrollView>
          )}
        </View>
      </View>
      <Loading loading={form.isLoading} />
    </JSModal>
  );
};

const styles = StyleSheet.create({
  close: { top: rf(tabletPhone(5, 15)), right: rf(tabletPhone(15, 30)) },
  besideClose: { marginRight: rf(tabletPhone(8, 14)) },
  /** What an edition leaves free above the fields scrolls with them. */
  body: { paddingTop: 0 },
  done: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  doneText: { fontSize: rf(14), color: palette.success[1], textAlign: 'center' },
  wideButton: { width: wp(30), height: wp(5) },
});
