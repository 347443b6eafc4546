import { readStoredCredential, writeStoredCredential } from '../storedCredential';

/** Apple tells an address once. It is kept for that user's later sign-ins, and for nobody else's. */
export const appleEmail = async ({ user, email }: { user: string; email: string | null }) => {
  try {
    const stored = await readStoredCredential();
    if (email) await writeStoredCredential({ ...stored, appleId: email, appleUser: user });
    // Earlier versions did not keep whose address it is.
    else if (!stored.appleUser || stored.appleUser === user) return stored.appleId;
  } catch {
    // Without the secure store the sign-in goes on with what Apple says.
  }
  return email ?? undefined;
};
