/*
 * Asks the player to confirm the e-mail address that came with the sign-on, and links the card
 * with it. The address lives in the shared form store under the e-mail field's id: the step writes
 * the account's address there, and reads the store again on submit. A refusal comes back as text
 * and is handed to the form, while a success leaves the screen from within confirmLink.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Form } from '#/components/forms/Form';
import { FormFieldIds } from '#/components/forms/FormFieldIds';
import { FormInputTypes, KeyboardTypes } from '#/components/forms/FormInputTypes';
import type { FormLayout } from '#/components/forms/types';
import { FontText } from '#/components/text/FontText';
import { CardPanel } from '#/features/loyaltyCards/components/CardPanel';
import { getText } from '#/services/texts/getText';
import { Validators } from '#/shared/validators';
import { setFormInfo } from '#/state/interface';
import { store } from '#/state/store';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { confirmLink, type SignOnAccount } from './signOnLink';

const confirmEmailLayout: FormLayout = {
  header: { title: 'Confirm Email' },
  steps: [
    {
      submitButtonText: 'Submit',
      formInputList: [
        {
          id: FormFieldIds.EMAIL,
          label: 'Email',
          type: FormInputTypes.TEXT,
          keyboardHint: KeyboardTypes.EMAIL,
          autoCapitalize: 'none',
          validator: Validators.EMAIL,
          inputStyle: true,
          descriptions: 'Must be between 8 - 60 characters and only these special characters @ - _ .+',
        },
      ],
    },
  ],
};

export const ConfirmEmailStep = ({ account }: { account: SignOnAccount }) => {
  const [problem, setProblem] = useState('');
  // The validity is stored together with the value, because this address was not typed. A new
  // account object runs this again and replaces what the field holds.
  useEffect(() => {
    store.dispatch(
      setFormInfo({ key: FormFieldIds.EMAIL, value: account.email, validated: Validators.EMAIL(account.email) }),
    );
  }, [account]);

  const submit = async () => {
    const email = String(store.getState().formInfo[FormFieldIds.EMAIL]?.value).trim();
    // Takes away the former error while the new request runs.
    setProblem('');
    // Only the address is replaced. The casino id and both tokens go back as they were received.
    setProblem(await confirmLink({ ...account, email }));
  };
  return (
    <CardPanel title={getText('CONFIRM_EMAIL')}>
      <FontText style={styles.paragraph}>{getText('SIMPLY_ENTER_UNIQUE_EMAIL')}</FontText>
      <Form
        hideTopBar
        hideBackgroungImage
        customButton
        layout={confirmEmailLayout}
        serverResponse={problem}
        next={() => void submit()}
      />
    </CardPanel>
  );
};

const styles = StyleSheet.create({
  paragraph: { marginVertical: rf(10), marginHorizontal: rf(32), fontSize: rf(12), textAlign: 'center' },
});
