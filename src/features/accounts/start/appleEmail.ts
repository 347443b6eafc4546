import { changeStoredCredential, readStoredCredential } from '#/services/session/storedCredential';

/** Apple provides the e-mail address only once, so it is stored for later sign-ins of the same Apple user. */
export const appleEmail = async ({ user, email }: { user: string; email: string | null }) => {
  try {
    if (email) {
      await changeStoredCredential((stored) => ({ ...stored, appleId: email, appleUser: user }));
    } else {
      const stored = await readStoredCredential();
      // Earlier versions did not store `appleUser`.
      if (!stored.appleUser || stored.appleUser === user) return stored.appleId;
    }
  } catch {
    // Ignored: without the keychain, the sign-in continues with what Apple has returned.
  }
  return email ?? undefined;
};
