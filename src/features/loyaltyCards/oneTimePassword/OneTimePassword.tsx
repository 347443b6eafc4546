/*
 * Draws the popup that asks for the mailed code: a status message, the code input, and buttons to
 * resend and submit. The state and the requests come from `useOTPrequestHandler`; the component
 * itself keeps nothing. `dismissOneTimePassword` is attached as a static property, so it works
 * without access to the component's state.
 */
import { StyleSheet, View } from 'react-native';
import { KeyboardScrollView } from '#/components/forms/KeyboardScrollView';
import { FontText } from '#/components/text/FontText';
import { CardButton } from '#/features/loyaltyCards/components/CardButton';
import { CardPanel } from '#/features/loyaltyCards/components/CardPanel';
import type { ModalComponent } from '#/services/navigation/modalComponent';
import { getText } from '#/services/texts/getText';
import { REQUEST_STATE } from '#/shared/constants';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { hp, responsiveFontSize as rf } from '#/theme/responsiveSize';
import { CODE_LENGTH, CodeInput } from './CodeInput';
import { dismissOneTimePassword, useOTPrequestHandler } from './useOTPrequestHandler';

/**
 * Colours of the status message by request state. Each new request sets the state back to
 * `INITIAL`, so the colour of an earlier error doesn't remain while the next request runs.
 */
const COLORS: Record<number, string> = {
  [REQUEST_STATE.INITIAL]: palette.common[1],
  [REQUEST_STATE.SUCCESS]: palette.success[1],
  [REQUEST_STATE.ERROR]: palette.error[2],
  [REQUEST_STATE.AUTHENTICATE]: palette.success[1],
};

/**
 * One message shows at a time: the sending text during a request, then the message of the last
 * response, or the standard instruction while that is empty. Submitting takes exactly
 * `CODE_LENGTH` characters, so five typed digits leave the button disabled. Resending only has to
 * wait for a running request.
 */
const CodeQuestion = () => {
  const { requestResponse, OTPValue, setOTPValue, isSendingRequest, handleResend, handleSubmit } =
    useOTPrequestHandler();
  // Used twice, as the heading of the panel and as the accessible label of the input, which has no
  // visible label of its own.
  const title = getText('ONE_TIME_PASSWORD_TITLE');
  return (
    <CardPanel title={title}>
      <KeyboardScrollView contentContainerStyle={styles.centred}>
        <FontText role="status" style={[styles.message, { color: COLORS[requestResponse.success] }]}>
          {isSendingRequest
            ? getText('ONE_TIME_PASSWORD_SENDING_REQUEST')
            : requestResponse.message || getText('ONE_TIME_PASSWORD_MESSAGE')}
        </FontText>
        <CodeInput label={title} value={OTPValue} onChange={setOTPValue} />
        <View style={styles.buttons}>
          <CardButton
            isDebounce
            label={getText('ONE_TIME_PASSWORD_BUTTON_RESEND')}
            disabled={isSendingRequest}
            onPress={handleResend}
          />
          <CardButton
            isDebounce
            label={getText('ONE_TIME_PASSWORD_BUTTON_SUBMIT')}
            disabled={isSendingRequest || OTPValue.length !== CODE_LENGTH}
            onPress={handleSubmit}
          />
        </View>
      </KeyboardScrollView>
    </CardPanel>
  );
};

/** Asks for the mailed code and resolves with an `OtpResult`. The opener requests the first mail. */
export const OneTimePassword: ModalComponent = Object.assign(CodeQuestion, {
  DismissHandler: dismissOneTimePassword,
  AsModalProps: { style: { paddingHorizontal: 65, paddingVertical: tabletPhone(hp(14), 0) } },
});

/**
 * `flexGrow` centres short content and still lets tall content scroll. The minimum height of the
 * message keeps the input from jumping when texts of different length replace each other.
 */
const styles = StyleSheet.create({
  centred: { flexGrow: 1, justifyContent: 'center' },
  message: { minHeight: rf(38), paddingHorizontal: rf(14), fontSize: rf(12), textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: rf(20) },
});
