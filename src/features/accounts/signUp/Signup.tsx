/*
 * Lays out the sign-up dialog, while `useSignup` supplies its state: one `form` object carries the
 * entries, the ways to change and submit them, and the outcome. `Signup` spreads that object into
 * `SignupEntries`, which passes it on to the fields and the consents, so that all parts work on
 * the same entries. The button submits directly, whereas Enter in the last field goes through the
 * terms check first. Once `form.isDone` is set, the message replaces both the entries and the
 * button; before that, a message appears beside the button.
 */
import dividerGlows from '@edition/images/Shop_VIP_Divider_Glows.png';
import { useRef } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { KeyboardScrollView, useScrollToTop } from '#/components/forms/KeyboardScrollView';
import { HeaderLink } from '#/components/frames/HeaderLink';
import { JSModal } from '#/components/frames/JSModal';
import { ModalBacking } from '#/components/frames/ModalBacking';
import { FullModalHeader } from '#/components/headers/FullModalHeader';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import { vipDividerGlowsNineSlice } from '#/components/image/nineSliceRecords';
import { Loading } from '#/components/notices/Loading';
import { RichText } from '#/components/text/RichText';
import { FormButton } from '#/features/accounts/emailLogin/FormButton';
import { onPressHelp } from '#/services/links/onPressHelp';
import { getText } from '#/services/texts/getText';
import { EditionPredicates } from '#/shared/editions';
import { TestIds } from '#/shared/testIds';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { hp, responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { SignupConsents } from './SignupConsents';
import { hasNames, SignupFields } from './SignupFields';
import { type SignupForm, useSignup } from './useSignup';

/**
 * Read once when the module loads, whereas `hasNames()` is asked on each render.
 */
const { isQuilborne } = EditionPredicates;

type Props = { isVisible: boolean; closeModal: () => void };

/** The scrolling part of the form. Enter in the last field scrolls to the terms checkbox until that is ticked. */
const SignupEntries = (form: SignupForm) => {
  const consents = useRef<View>(null);
  // This component is rendered inside the `KeyboardScrollView`, so the hook is called below the
  // view that has to scroll; `Signup` itself is above it.
  const scrollToTop = useScrollToTop();
  // `consents.current` is read when Enter is pressed, since it is still null during the first
  // render.
  const goOn = () => (form.entries.acceptedTerms ? form.submit() : scrollToTop(consents.current));
  return (
    <>
      <SignupFields {...form} submit={goOn} />
      <SignupConsents {...form} ref={consents} />
    </>
  );
};

/** The sign-up dialog for new members. */
export const Signup = ({ isVisible, closeModal }: Props) => {
  const theme = useThemeContext().Signup;
  // Called outside the `isDone` switch below, so the form's state outlives the entries that are
  // unmounted when sign-up is done.
  const form = useSignup();
  // The backdrop is a sibling of the content and not its parent, so a tap on the form does not
  // reach it and the keyboard stays. It is kept out of the tab order, as it does nothing but
  // dismiss the keyboard. In the body, `styles.body` comes after `theme.Body` so that its zero
  // wins: a theme padding of 20 is then applied once, inside the scroll view, and not twice.
  return (
    <JSModal isVisible={isVisible} zIndex={101} onBackButtonPress={closeModal} closeButtonStyle={styles.close}>
      <Pressable
        testID="signup-backdrop"
        accessible={false}
        tabIndex={-1}
        onPress={Keyboard.dismiss}
        style={theme.backgroundContainer}
      >
        <ModalBacking style={theme.bodyImage} />
      </Pressable>
      <View style={theme.content} testID={TestIds.SIGNUP_MODAL_FORM}>
        <View style={theme.header}>
          <FullModalHeader />
          <View style={theme.titleHolder}>
            <RichText style={theme.title}>{getText('SIGNUP_TITLE')}</RichText>
          </View>
          <View />
          <View style={styles.besideClose}>
            <HeaderLink label={getText('NEED_HELP')} onPress={onPressHelp} style={theme.help} />
          </View>
        </View>
        {!hasNames() && (
          <NineSliceImage
            source={dividerGlows}
            ibw={vipDividerGlowsNineSlice}
            style={styles.divider}
            testID="signup-divider"
          />
        )}
        <View style={[theme.Body, styles.body]}>
          {form.isDone ? (
            <View style={styles.done}>
              <RichText style={styles.doneText}>{form.message}</RichText>
            </View>
          ) : (
            <>
              <KeyboardScrollView style={theme.ScrollContainer}>
                <View style={[theme.newUserForm, { paddingTop: theme.Body.paddingTop }]}>
                  <SignupEntries {...form} />
                </View>
              </KeyboardScrollView>
              <View style={[theme.registerButton, styles.foot]}>
                {form.message ? (
                  <RichText
                    role="alert"
                    testID={TestIds.SIGNUP_STATUS_ERROR}
                    style={[form.isGood ? theme.successMessage : theme.errorMessage, styles.message]}
                  >
                    {form.message}
                  </RichText>
                ) : null}
                <FormButton
                  testID={TestIds.SIGNUP_FORM_BUTTON}
                  label={getText(isQuilborne ? 'SIGN_UP' : 'REGISTER')}
                  imageStyle={isQuilborne && styles.wideButton}
                  textStyle={isQuilborne && styles.wideLabel}
                  disabled={!form.canSubmit}
                  onPress={form.submit}
                />
              </View>
            </>
          )}
        </View>
      </View>
      <Loading loading={form.isLoading} />
    </JSModal>
  );
};

/**
 * Sizes are worked out once, when the module loads. The divider is placed absolutely, so it takes
 * no room in the layout, and it lets touches through. Both sets of its percentages keep it roughly
 * centred: 6% on the left and 90% wide leaves 4% on the right, and 17% with 65% leaves 18%. In
 * `foot` the message may shrink, so a long one wraps and does not push the button out of the row.
 */
const styles = StyleSheet.create({
  close: { top: rf(tabletPhone(5, 15)), right: rf(tabletPhone(15, 30)) },
  besideClose: { marginRight: rf(tabletPhone(8, 14)) },
  /** The edition's top padding belongs inside the scroll view, so that it scrolls with the fields. */
  body: { paddingTop: 0 },
  divider: {
    position: 'absolute',
    height: tabletPhone('50%', '80%'),
    width: tabletPhone('90%', '65%'),
    top: tabletPhone('12%', '18%'),
    left: tabletPhone('6%', '17%'),
    pointerEvents: 'none',
  },
  /** The message is beside the button: a phone in landscape has no height to spare. */
  foot: { flexDirection: 'row', justifyContent: 'center', gap: rf(12), marginBottom: tabletPhone(hp(5), 5) },
  message: { flexShrink: 1, paddingTop: 0, paddingBottom: 0 },
  done: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  doneText: { fontSize: rf(14), color: palette.success[1], textAlign: 'center' },
  wideLabel: { fontSize: rf(14) },
  wideButton: { width: wp(30), height: wp(5) },
});
