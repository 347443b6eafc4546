/*
 * Checks how the app's secrets survive older entries and failing storage, on a simulated keychain
 * held in memory. The iPhone tests look at the player's credential beside entries that others left
 * under the app's id. The Android tests look at the second copy that is kept of each entry, for
 * when the first cannot be decrypted. The tests share one keychain, so its entries are emptied
 * before each.
 */
import { olderApp } from '#/platform/olderApp';
import { secrets } from '#/platform/secrets';
import { changeStoredCredential, readStoredCredential } from '#/services/session/storedCredential';
import { APP_ID, keychain } from './support/keychain';

const { entries, keystore } = keychain;
/**
 * Taken before any test puts a spy on the keychain, so that a spy can pass calls on to the real
 * functions without calling itself.
 */
const { getGenericPassword, setGenericPassword } = keychain;
const on = (os: string) => (process.env.EXPO_OS === os ? describe : describe.skip);

beforeEach(() => entries.clear());
afterEach(() => jest.restoreAllMocks());

on('ios')("the player's credential on an iPhone", () => {
  const GUEST = { loginMethod: 'guest', userToken: 'g1', playerId: '7', logout: 'true' };

  test("stays when an older app's entry goes, which lay under the app's id", async () => {
    entries.set(APP_ID, { username: '7', password: 'token' });
    await changeStoredCredential(() => GUEST);
    expect(await olderApp.readCredential(APP_ID)).toMatchObject({ username: '7', password: 'token' });
    // Removal deletes whatever lies under the app's id, so the new credential survives only
    // because it is stored under a service of its own.
    await olderApp.removeCredential(APP_ID);
    expect(await readStoredCredential()).toEqual(GUEST);
  });

  test('of an earlier version is found, and does not come back after the next change', async () => {
    entries.set(APP_ID, { username: 'credentialObject', password: JSON.stringify(GUEST) });
    expect(await olderApp.readCredential(APP_ID)).toBeNull();
    const signOut = () => changeStoredCredential((stored) => ({ ...stored, userToken: null }));
    // Only the first write fails. The old entry must still be readable after it, so it may not be
    // removed before the new one is written.
    jest.spyOn(keychain, 'setGenericPassword').mockRejectedValueOnce(new Error('full'));
    await expect(signOut()).rejects.toThrow('full');
    expect(await readStoredCredential()).toEqual(GUEST);
    await signOut();
    expect(await readStoredCredential()).toEqual({ ...GUEST, userToken: null });
    // Had the old entry stayed under the app's id, the signed-out guest could be found there
    // again.
    expect([...entries.keys()]).toEqual(['credentialObject']);
  });

  test("is not taken from another kit's entry, which stays", async () => {
    // The password would parse as a valid credential, so only the username shows that the entry
    // belongs to another kit.
    entries.set(APP_ID, { username: 'EXDeviceInstallationUUIDKey', password: JSON.stringify(GUEST) });
    expect(await readStoredCredential()).toEqual({});
    await changeStoredCredential(() => ({ logout: 'true' }));
    await secrets.remove('credentialObject');
    expect([...entries.keys()]).toEqual([APP_ID]);
  });
});

on('android')('an entry on Android', () => {
  const KEY = 'persist:root';
  /** The keystore is out of order when the first try begins, and back for the second. */
  const readAtABadMoment = () => {
    keystore.isDown = true;
    // The simulated read checks the keystore before its first wait, so it fails although the
    // keystore is back on the next line. The entry then stays unreadable until it is written
    // again.
    const reading = secrets.get(KEY);
    keystore.isDown = false;
    return reading;
  };

  test('outlives a keystore that fails for a moment, and can be read without its copy again', async () => {
    for (const text of ['old tokens', 'tokens']) await secrets.set(KEY, text);
    expect(await readAtABadMoment()).toBe('tokens');
    // Asks the keychain directly, without the help of the copy. This succeeds only if the entry
    // was written anew after the failed read.
    expect(await keychain.getGenericPassword({ service: KEY })).toMatchObject({ password: 'tokens' });
  });

  test('that is written while the old one is read from the copy stays', async () => {
    await secrets.set(KEY, 'old tokens');
    const reading = readAtABadMoment();
    jest.spyOn(keychain, 'getGenericPassword').mockImplementation(async (place) => {
      const found = await getGenericPassword(place);
      // A service other than the entry's own means that the copy is being read. The new text is
      // saved at that very moment, after the old one was found but before it is returned, so
      // putting 'old tokens' back would overwrite it.
      if (place?.service !== KEY) await secrets.set(KEY, 'tokens');
      return found;
    });
    await reading;
    jest.restoreAllMocks();
    expect(await secrets.get(KEY)).toBe('tokens');
  });

  test('is saved when its copy cannot be written, and leaves no outdated copy', async () => {
    await secrets.set(KEY, 'old tokens');
    jest
      .spyOn(keychain, 'setGenericPassword')
      .mockImplementation(async (name, text, place) =>
        place?.service === KEY ? setGenericPassword(name, text, place) : Promise.reject(new Error('full')),
      );
    await secrets.set(KEY, 'tokens');
    expect(await secrets.get(KEY)).toBe('tokens');
    expect([...entries.keys()]).toEqual([KEY]);
    // With the entry unreadable and no copy left, the caller gets the error and not the outdated
    // text.
    await expect(readAtABadMoment()).rejects.toThrow('cannot be decrypted');
  });
});
