/** @jest-environment-options {"url": "http://localhost/?device=ios-phone"} */
import { secrets } from '#/platform/secrets';
import {
  changeStoredCredential,
  clearKeychainSavedData,
  readFormerGuests,
  readStoredCredential,
} from './storedCredential';

const GUEST = { loginMethod: 'guest', userToken: 'g1', userRestartToken: 'g2', playerId: '7', logout: 'false' };
const MEMBER = { loginMethod: 'standard', userToken: 'm1', userRestartToken: 'm2', playerId: '8', logout: 'false' };
const signedOut = { ...GUEST, logout: 'true' };

/**
 * Kept so that afterEach can put the real writer back, even if a test fails while its replacement
 * is in place.
 */
const write = secrets.set;
beforeEach(async () => {
  localStorage.clear();
  await changeStoredCredential(() => ({ ...GUEST, appleId: 'a@b.c' }));
});
afterEach(() => void (secrets.set = write));

test("a member's record takes the place of a guest's, who is kept apart until linked", async () => {
  await changeStoredCredential((stored) => ({ ...stored, ...MEMBER }));
  expect(await readStoredCredential()).toEqual({ ...MEMBER, appleId: 'a@b.c' });
  expect(await readFormerGuests()).toEqual([signedOut]);

  // The member's sign-out clears the last record only and leaves the list of guests alone. Guest 7
  // then returns and gets the login method 'google' under the same playerId: the account is now
  // linked, so it is no longer listed as a guest's.
  await clearKeychainSavedData({ playerId: MEMBER.playerId });
  expect(await readFormerGuests()).toEqual([signedOut]);
  await changeStoredCredential(() => ({ ...GUEST, userToken: 'g3' }));
  await changeStoredCredential((stored) => ({ ...stored, loginMethod: 'google' }));
  expect(await readFormerGuests()).toEqual([]);
});

// Guest 9 replaces guest 7, then the member replaces guest 9, which gives the list 9, 7: the
// latest first.
test('a second guest does not cost the first one the account', async () => {
  const second = { ...GUEST, userToken: 'h1', playerId: '9' };
  for (const next of [second, MEMBER]) await changeStoredCredential(() => next);
  expect(await readFormerGuests()).toEqual([{ ...second, logout: 'true' }, signedOut]);
  // Resumed, then deleted.
  for (const next of [second, {}]) await changeStoredCredential(() => next);
  // Guest 9 was the current record when the empty one replaced it, so 9 is dropped instead of
  // being copied again, and 7 is untouched.
  expect(await readFormerGuests()).toEqual([signedOut]);
});

// Replacing a guest by a member takes two writes: the copy to the list, then the record. With 0
// the copy fails, with 1 the record does; in both cases the guest must remain in the record.
test.each([0, 1])(
  'after a stop behind %i writes the guest is still there, and a sign-out spares them',
  async (allowed) => {
    let writes = 0;
    secrets.set = (key, text) => ((writes += 1) > allowed ? Promise.reject(new Error('stopped')) : write(key, text));
    await expect(changeStoredCredential(() => MEMBER)).rejects.toThrow('stopped');
    secrets.set = write;
    // The member's sign-out finds guest 7 in the record, a different account, and so changes
    // nothing. It also runs at all only because a rejected change does not block the queue.
    await clearKeychainSavedData({ playerId: MEMBER.playerId });
    expect(await readStoredCredential()).toMatchObject(GUEST);
  },
);
