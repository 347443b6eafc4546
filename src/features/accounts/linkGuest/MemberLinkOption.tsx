/*
 * Shows the e-mail button and, after a press, a dialog with the form for an address and a
 * password. The form checks its fields with findProblems and passes fit ones to linkToEmail; a
 * refusal comes back through linkError and is shown in the form.
 */
import continueWithMail from '@edition/images/Link_Guest_Account/continueWithMail.png';
import { useState } from 'react';
import { type Credentials, CredentialsForm } from '#/features/accounts/emailLogin/CredentialsForm';
import { getText } from '#/services/texts/getText';
import { Validators } from '#/shared/validators';
import { LinkButton, type LinkOptionProps, sendLinkEvent } from './LinkButton';
import { LinkDialog } from './LinkDialog';
import { useLinkGuestAccount } from './useLinkGuestAccount';

/**
 * The text PASSWORD_LENGTH names this number as well, so the two have to change together.
 */
const SHORTEST_PASSWORD = 6;

/** An empty field blocks the submit but shows no message. */
const findProblems = ({ email, password }: Credentials) => ({
  ...(email && !Validators.EMAIL(email) && { email: getText('INVALID_EMAIL_FORMAT') }),
  ...(password &&
    !Validators.LENGTH_GREATER_THAN(password, SHORTEST_PASSWORD) && { password: getText('PASSWORD_LENGTH') }),
});

/** The button and form that link a guest account to an e-mail address and password, making the guest a member. */
export const MemberLinkOption = (props: LinkOptionProps) => {
  const [isOpen, setOpen] = useState(false);
  // With isOpen the hook knows whether the player still waits: if the form is closed before the
  // answer, a successful link does not reopen the lobby.
  const { linkToEmail, isLoading, linkError, clearLinkError } = useLinkGuestAccount(isOpen);
  return (
    <>
      <LinkButton
        {...props}
        source={continueWithMail}
        label="E-mail"
        onPress={() => {
          sendLinkEvent(props, 'SIGN_IN_EMAIL_APP_MODAL');
          setOpen(true);
        }}
      />
      <LinkDialog
        isVisible={isOpen}
        onClose={() => {
          setOpen(false);
          // Otherwise the old refusal would greet the player when the form opens again. Closing
          // does not cancel a link under way.
          clearLinkError();
        }}
      >
        <CredentialsForm
          isNew
          findProblems={findProblems}
          onSubmit={({ email, password }) => linkToEmail(email, password)}
          isLoading={isLoading}
          refusal={linkError?.error}
          onUnfit={clearLinkError}
        />
      </LinkDialog>
    </>
  );
};
