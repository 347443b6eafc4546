/*
 * Lets a member change the password with a form of three password fields. A submit first compares
 * the two new entries, and only a matching pair is sent. The result of the call leaves through
 * `onShowPopUp`, so this form shows just the mismatch message itself.
 */
import { useState } from 'react';
import { FormFieldIds } from '#/components/forms/FormFieldIds';
import { FormInputTypes } from '#/components/forms/FormInputTypes';
import { type CallResult, PlayerAccountService } from '#/features/accounts/public';
import { SettingsForm } from '#/features/settings/components/SettingsForm';
import { failed, succeeded } from '#/features/settings/outcomes';
import type { SettingsRenderProps } from '#/features/settings/SettingsRenderProps';
import { SettingsScreensEnum } from '#/features/settings/SettingsScreensEnum';
import { readRefusal } from '#/services/http/readRefusal';
import { getText } from '#/services/texts/getText';
import { Validators } from '#/shared/validators';
import { oneAtATime, useIsRunning } from '#/state/oneAtATime';

const { PASSWORD_OLD, PASSWORD_NEW, PASSWORD_NEW_CONFIRM } = FormFieldIds;
const { changePasswordSuccess, changePasswordError } = SettingsScreensEnum;

/**
 * Created once at module level, because `useIsRunning` below must be given this same function on
 * every render. The popup callback is therefore passed in as an argument.
 */
const changePassword = oneAtATime(
  async (oldPassword: string, newPassword: string, onShowPopUp: SettingsRenderProps['onShowPopUp']) => {
    // A rejected call becomes a result without `success`, so it takes the same failure branch as a
    // refusal that the service returns normally.
    const { success, error } = await PlayerAccountService.changePassword({ oldPassword, newPassword }).catch(
      (failure): CallResult => ({ error: readRefusal(failure, '').message }),
    );
    onShowPopUp(
      success
        ? succeeded(changePasswordSuccess, getText('PASSWORD_SUCCESSFULLY_CHANGED'))
        : failed(changePasswordError, error),
    );
  },
);

/** Only checks that the confirmation matches; the server validates the new password. */
export const ChangePassword = ({ onShowPopUp }: SettingsRenderProps) => {
  const [isMismatch, setIsMismatch] = useState(false);
  const isSending = useIsRunning(changePassword);

  const submit = (entered: (id: string) => string) => {
    const differs = entered(PASSWORD_NEW) !== entered(PASSWORD_NEW_CONFIRM);
    // Set on every submit, so a matching second try also removes the old message. The check is
    // exact: 'Abc1' and 'abc1' differ.
    setIsMismatch(differs);
    if (!differs) void changePassword(entered(PASSWORD_OLD), entered(PASSWORD_NEW), onShowPopUp);
  };

  // The three fields differ only in id and label; the shared settings are added in one place.
  const fields = [
    { id: PASSWORD_OLD, label: getText('CURRENT_PASSWORD') },
    { id: PASSWORD_NEW, label: getText('NEW_PASSWORD') },
    { id: PASSWORD_NEW_CONFIRM, label: getText('CONFIRM_PASSWORD') },
  ].map(({ id, label }) => ({
    id,
    label,
    type: FormInputTypes.PASSWORD,
    validator: Validators.NOT_EMPTY,
    inputStyle: true,
  }));

  return (
    <SettingsForm
      fields={fields}
      submitButtonText={getText('UPDATE_PASS_BUTTON')}
      serverResponse={isMismatch ? getText('PASSWORDS_DONT_MATCH') : undefined}
      isSending={isSending}
      onSubmit={submit}
    />
  );
};
