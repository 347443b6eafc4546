/*
 * Covers the screen with the start picture and the edition's terms dialog, and sends the player's
 * acceptance to the server. The tick is local state, while the request is a single guarded
 * function at module level, shared by every mount. An accepted reply clears the updated-terms flag
 * in the store; a refused one only sets the failure text, so the dialog stays for another attempt.
 */
import splash from '@edition/images/Start/Splash_BG.jpg';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { PlayerAccountService } from '#/features/accounts/PlayerAccountService';
import { TermsDialog } from '#/features/accounts/start/views/TermsDialog';
import { SoundManager } from '#/services/audio/soundManager';
import { ServerResponseKeys } from '#/services/http/responseKeys';
import { getText } from '#/services/texts/getText';
import { PropertiesSlice } from '#/state/collections';
import { oneAtATime } from '#/state/oneAtATime';
import { store, useAppSelector } from '#/state/store';

const acceptNewTerms = oneAtATime(async () => {
  const reply = await PlayerAccountService.acceptNewTerms();
  // A missing reply counts as a refusal, which leaves the flag set.
  const isAccepted = Boolean(reply?.[ServerResponseKeys.CALL_RESPONSE]);
  if (isAccepted) store.dispatch(PropertiesSlice.actions.setUpdatedTermsState(false));
  return isAccepted;
});

/** Shown instead of the lobby until the player has accepted the changed terms. */
export const UpdateTerms = () => {
  // Either address may be absent from the store; the dialog then gets an empty string.
  const { termsAndConditions = '', privacyPolicy = '' } = useAppSelector(({ app }) => app.assetsUrls);
  const [isTicked, setIsTicked] = useState(false);
  const [failure, setFailure] = useState('');

  const submit = async () => {
    SoundManager.onClick();
    if (!(await acceptNewTerms())) setFailure(getText('UPDATE_TERMS_ERROR'));
  };

  return (
    <View style={StyleSheet.absoluteFill}>
      <Picture source={splash} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <TermsDialog
        isVisible
        isRequired
        statement={getText('TERMS_UPDATE_SCREEN_TEXT')}
        failure={failure}
        closeModal={() => {}}
        terms={isTicked}
        setTerms={() => {
          SoundManager.onClick();
          setIsTicked(!isTicked);
        }}
        onSubmit={() => void submit()}
        termsAndConditionsUrl={termsAndConditions}
        privacyPolicyUrl={privacyPolicy}
      />
    </View>
  );
};
