/*
 * Shows the current address in a locked field and sends a new one to the server. The profile props
 * supply the current address, which is copied into the form state whenever it changes. After a
 * successful save the new address goes back into the profile, and either result is reported
 * through `onShowPopUp`.
 */
import { useLayoutEffect } from 'react';
import { FormFieldIds } from '#/components/forms/FormFieldIds';
import { FormInputTypes, KeyboardTypes } from '#/components/forms/FormInputTypes';
import type { FormInputDescriptor } from '#/components/forms/types';
import { PlayerAccountService } from '#/features/accounts/public';
import { SettingsForm } from '#/features/settings/components/SettingsForm';
import { failed, succeeded } from '#/features/settings/outcomes';
import type { SettingsRenderProps } from '#/features/settings/SettingsRenderProps';
import { SettingsScreensEnum } from '#/features/settings/SettingsScreensEnum';
import { getText } from '#/services/texts/getText';
import { Validators } from '#/shared/validators';
import { setFormInfo } from '#/state/interface';
import { oneAtATime, useIsRunning } from '#/state/oneAtATime';
import { useAppDispatch } from '#/state/store';

/**
 * The ids link the fields to the code below: `CURRENT_EMAIL` is filled by the layout effect, and
 * `EMAIL` is read on submit.
 */
const FIELDS: FormInputDescriptor[] = [
  {
    id: FormFieldIds.CURRENT_EMAIL,
    type: FormInputTypes.TEXT,
    label: 'Current Email',
    // A missing or malformed address must not keep the player from setting a good one.
    validator: Validators.NO_VALIDATION,
    disabled: true,
    inputStyle: true,
  },
  {
    id: FormFieldIds.EMAIL,
    type: FormInputTypes.TEXT,
    label: 'New Email',
    validator: Validators.EMAIL,
    keyboardHint: KeyboardTypes.EMAIL,
    autoCapitalize: 'none',
    trimInput: true,
    inputStyle: true,
  },
];

const updateEmail = oneAtATime(async (email: string, { setEmail, onShowPopUp }: SettingsRenderProps) => {
  if (await PlayerAccountService.updatePlayerProfile({ email })) {
    // The profile is updated only after the server has accepted the address. On failure the old
    // one stays in place.
    setEmail(email);
    onShowPopUp(succeeded(SettingsScreensEnum.updateEmailSuccess, getText('DETAILS_UPDATED')));
  } else {
    onShowPopUp(failed(SettingsScreensEnum.updateEmailError));
  }
});

export const UpdateEmail = (settings: SettingsRenderProps) => {
  // Until the profile has arrived, the locked field gets an empty string instead of undefined.
  const { email = '' } = settings;
  const dispatch = useAppDispatch();
  const isSending = useIsRunning(updateEmail);
  // Not the field's initial value: the profile may arrive after the form.
  useLayoutEffect(() => {
    // Runs again when `email` changes, so a late profile or a saved address replaces the earlier
    // text.
    dispatch(setFormInfo({ key: FormFieldIds.CURRENT_EMAIL, value: email, validated: true }));
  }, [dispatch, email]);

  return (
    <SettingsForm
      fields={FIELDS}
      submitButtonText="UPDATE"
      isSending={isSending}
      onSubmit={(entered) => updateEmail(entered(FormFieldIds.EMAIL), settings)}
    />
  );
};
