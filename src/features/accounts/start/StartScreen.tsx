import splash from '@edition/images/Start/Splash_BG.jpg';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { SplashScreenFooter } from '#/components/footers/SplashScreenFooter';
import { Picture } from '#/components/image/Picture';
import { Loading } from '#/components/notices/Loading';
import { generateRender } from '#/shared/editions';
import { type Start, useStart } from './useStart';
import { DefaultStart } from './views/DefaultStart';
import { MiddleLayout } from './views/MiddleLayout';
import { PlixStart } from './views/PlixStart';
import { SignInErrorDialog } from './views/SignInErrorDialog';
import { TermsDialog } from './views/TermsDialog';

const KezStart = (start: Start) => (
  <MiddleLayout {...start}>
    <SplashScreenFooter />
  </MiddleLayout>
);

/** The layout of the sign-in buttons, per edition. */
const SignInLayout = generateRender<ComponentType<Start>>({
  default: DefaultStart,
  plix: PlixStart,
  quilborne: MiddleLayout,
  kez: KezStart,
});

export type SignupProps = { isVisible: boolean; closeModal: () => void };

/** The first screen, with all login methods. The sign-up form is a prop, because its code is loaded lazily. */
export const StartScreen = ({ Signup }: { Signup: ComponentType<SignupProps> }) => {
  const start = useStart();
  if (start.isSignedIn) return null;
  return (
    <View style={styles.screen}>
      <Picture source={splash} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.layout}>
        <SignInLayout {...start} />
      </View>
      <Loading loading={start.isLoading} layer />
      <TermsDialog {...start} />
      <Signup isVisible={start.showSignUpForm} closeModal={start.closeModal} />
      <SignInErrorDialog error={start.error} onAnswer={start.answerError} onClose={start.closeError} />
    </View>
  );
};

const styles = StyleSheet.create({
  /** No `overflow: 'hidden'`: a browser would scroll this box to a field that is focused while its dialog slides in. */
  screen: { flex: 1 },
  /** Its own stacking context, so that no child is drawn over the spinner. */
  layout: { flex: 1, zIndex: 0 },
});
