import { readStoredCredential, writeStoredCredential } from '../storedCredential';

/** Apple provides the e-mail address only once, so it is stored for later sign-ins of the same Apple user. */
export const appleEmail = async ({ user, email }: { user: string; email: string | null }) => {
  try {
    const stored = await readStoredCredential();
    if (email) await writeStoredCredential({ ...stored, appleId: email, appleUser: user });
    // Earlier versions did not store `appleUser`.
    else if (!stored.appleUser || stored.appleUser === user) return stored.appleId;
  } catch {
    // Ignored: without the keychain, the sign-in continues with what Apple has returned.
  }
  return email ?? undefined;
};
