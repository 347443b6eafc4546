/*
 * Trades the code of a sign-on for the next step and draws it in a modal. The step is either an
 * account, whose address must be confirmed, or a problem to read. Until it is known, and also when
 * the linking is already done and the lobby is about to open, there is only the loading layer. The
 * requests and the navigation belong to signOnLink, and this screen just holds the step.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { JSModal } from '#/components/frames/JSModal';
import { ModalBacking } from '#/components/frames/ModalBacking';
import { Loading } from '#/components/notices/Loading';
import { FontText } from '#/components/text/FontText';
import { CardButton } from '#/features/loyaltyCards/components/CardButton';
import { getText } from '#/services/texts/getText';
import { useIsRunning } from '#/state/oneAtATime';
import { tabletPhone } from '#/theme/deviceChoice';
import { hp, responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { ConfirmEmailStep } from './ConfirmEmailStep';
import { beginLinking, confirmLink, leaveLinking, type LinkStep } from './signOnLink';

/**
 * Drawn when the step has no account. OK leaves by the same function as the modal's back button,
 * which also forgets the kept step.
 */
const ShowMessageStep = ({ problem }: LinkStep) => (
  <View role="alert" style={styles.message}>
    <FontText weight={700} style={styles.title}>
      {getText('UNABLE_TO_LINK_CARD')}
    </FontText>
    <FontText style={styles.words}>{problem}</FontText>
    <CardButton label={getText('OK')} onPress={leaveLinking} />
  </View>
);

/** The landing screen after a sign-on with the intent "link". Every exit leads to the lobby. */
export const LinkLoyaltyCard = () => {
  // May be missing, in which case beginLinking looks for a code in the query parameters.
  const code = (useRoute().params as { code?: string } | undefined)?.code;
  const [step, setStep] = useState<LinkStep>();
  const isSending = useIsRunning(confirmLink);
  // A remount with the same code gets the kept promise, so it sends nothing new.
  useEffect(() => void beginLinking(code).then(setStep), [code]);

  // An undefined step stands both for "not answered yet" and for "on the way to the lobby", so no
  // empty modal flashes up in between.
  if (!step) return <Loading loading layer />;
  return (
    // Cannot be closed during the request: its new session must not reach a lobby that is already open.
    <JSModal isVisible zIndex={101} hideCloseButton={isSending} onBackButtonPress={leaveLinking} style={styles.frame}>
      <View style={styles.panel}>
        <ModalBacking />
        {step.account ? <ConfirmEmailStep account={step.account} /> : <ShowMessageStep {...step} />}
        {isSending && <Loading loading layer />}
      </View>
    </JSModal>
  );
};

const styles = StyleSheet.create({
  frame: { paddingHorizontal: wp(5), paddingVertical: tabletPhone(hp(13), 0) },
  panel: { flex: 1, alignSelf: 'stretch' },
  message: { flex: 1, justifyContent: 'center', gap: rf(14), padding: rf(20) },
  title: { fontSize: rf(18), textAlign: 'center' },
  words: { fontSize: rf(13), textAlign: 'center' },
});
