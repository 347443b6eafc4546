/*
 * Plays through card linking, the identity check and the single sign-on, each test on a fresh
 * server. Players act through `ask`, while `operate` takes the operator's side: it reads records
 * and mails, moves the clock and sets how an identity check ends. The steps within a test build on
 * each other, so their order matters.
 */
import { Endpoints } from '#/shared/endpoints';
import { makeServer } from '../server';
import { testGuest } from '../testGuest';
import { SIGN_ON } from './signOn';

const { LINK_LOYALTY_CARD: LINK, KYC_CHECK, SSO_UPGRADE } = Endpoints;
/**
 * The card opens with its holder's date of birth, which `pin` holds here, or with its PIN 1234.
 */
const CARD = { cardnum: '1234567890', pin: '1990-05-03' };
const ADA = { firstname: 'Ada', lastname: 'King', dob: '1990-05-03' };
const LOGIN = { email: 'ada@example.com', password: 'secret123' };

let server: Awaited<ReturnType<typeof makeServer>>;
beforeEach(async () => void (server = await makeServer()));
afterEach(() => server.close());

const operate = async (method: 'GET' | 'PUT' | 'PATCH', call: string, payload?: object) =>
  (await server.inject({ method, url: `/console/api/${call}`, payload })).json();
/**
 * `ask` returns the envelope's first slot, which holds the handler's result or, after a refusal,
 * the refusal's reply.
 */
const newGuest = async () => {
  const { ask, playerId } = await testGuest(server);
  return {
    ask: async (path: string, fields: Record<string, string>) => (await ask(path, fields)).body[0],
    record: () => operate('GET', `players/${playerId}`),
    answer: (identityAnswer: string) => operate('PATCH', `players/${playerId}`, { identityAnswer }),
  };
};

test('a card pays its bonus once, belongs to one player, and leaves the guest free to add a log-in', async () => {
  const [ada, bob] = [await newGuest(), await newGuest()];
  // No PIN at all, a wrong date, and the right date with the wrong property are each refused.
  for (const [pin, propertyId] of [
    ['', ''],
    ['1990-05-04', ''],
    [CARD.pin, '3'],
  ] as const)
    expect(await ada.ask(LINK, { ...CARD, pin, propertyId })).toMatchObject({ success: false });
  // Linking one's own card again is allowed, here first by date of birth and then by PIN.
  for (const pin of [CARD.pin, '1234']) expect(await ada.ask(LINK, { ...CARD, pin })).toMatchObject({ success: true });
  expect(await bob.ask(LINK, CARD)).toMatchObject({ success: false });
  await ada.ask(Endpoints.LINK_GUEST_ACCOUNT_EMAIL, LOGIN);
  // A guest starts with 100,000 coins, so the two links together have brought 50,000.
  expect(await ada.record()).toMatchObject({ coins: 150_000, status: 'Physically Verified', email: LOGIN.email });
});

test('a guest with a card can invite friends only after signing in', async () => {
  const { ask } = await testGuest(server);
  const campaign = (friendsInviteGameplayStatus: string) => ({
    friendsInviteFeatureState: { inviteSetup: { friendsInviteGameplayStatus } },
  });
  await ask(LINK, CARD);
  expect((await ask(Endpoints.FRIENDS_INVITE)).body).toMatchObject(campaign('PENDING'));
  await ask(Endpoints.LINK_GUEST_ACCOUNT_EMAIL, LOGIN);
  expect((await ask(Endpoints.FRIENDS_INVITE)).body).toMatchObject(campaign('RUNNING'));
});

test('a one-time password opens only its own card, and only for ten minutes', async () => {
  const { ask } = await newGuest();
  // This card's house wants a one-time password when the card is linked by date of birth.
  const guarded = { ...CARD, cardnum: '2345678901' };
  const confirm = async (cardnum: string) => {
    const sent = await ask(Endpoints.SEND_OTP_EMAIL_REQUEST, { cardnum, dob: CARD.pin });
    const { transactionId } = sent.otpAuthTransaction as { transactionId: string };
    // The mail that was just sent is the last in the list, and its code belongs to the transaction
    // above.
    const { code } = (await operate('GET', 'mails')).at(-1);
    await ask(Endpoints.AUTHENTICATE_OTP, { otpTransactionId: transactionId, otpValue: code });
  };
  // This confirms another card, so the guarded one stays closed.
  await confirm(CARD.cardnum);
  expect(await ask(LINK, guarded)).toMatchObject({ success: false });
  await confirm(guarded.cardnum);
  // Eleven minutes is one more than a confirmation lasts. The confirmation after this is made on
  // the moved clock and counts again.
  await operate('PUT', 'settings', { clockOffsetMs: 11 * 60_000 });
  expect(await ask(LINK, guarded)).toMatchObject({ success: false });
  await confirm(guarded.cardnum);
  expect(await ask(LINK, guarded)).toMatchObject({ success: true });
});

test('a failed identity check is final, and nobody is upgraded without a pass', async () => {
  const { ask, answer } = await newGuest();
  await answer('fail');
  await ask(KYC_CHECK, ADA);
  // The operator's later change must not undo the failure that the player already has.
  await answer('pass');
  expect(await ask(KYC_CHECK, ADA)).toMatchObject({ error_code: 'Kyc_fail' });
  expect(await ask(SSO_UPGRADE, LOGIN)).toMatchObject({ success: false });
});

test("an unverified member can upgrade with their own address, but not with another player's", async () => {
  const [ada, bob] = [await newGuest(), await newGuest()];
  await ada.ask(Endpoints.LINK_GUEST_ACCOUNT_EMAIL, LOGIN);
  // Bob goes first, while the address is already Ada's log-in but she is not yet upgraded. Both
  // give the same identity, so what differs is who owns the address.
  for (const [{ ask }, success] of [
    [bob, false],
    [ada, true],
  ] as const) {
    await ask(KYC_CHECK, ADA);
    expect(await ask(Endpoints.DE_DUPE_CHECK, { type: 'email', email: LOGIN.email })).toMatchObject({ success });
    expect(await ask(SSO_UPGRADE, LOGIN)).toMatchObject({ success });
  }
  expect(await ada.record()).toMatchObject({ status: 'Digitally Verified' });
});

test('a sign-on link gives the own account a new session once, and never another account', async () => {
  const member = await newGuest();
  await member.ask(KYC_CHECK, ADA);
  await member.ask(SSO_UPGRADE, LOGIN);
  const guest = await newGuest();
  const before = await guest.record();

  const signOn = async () => {
    const { headers } = await server.inject({ method: 'POST', url: SIGN_ON, payload: { action: 'login', ...LOGIN } });
    // The sign-on replies with a redirect, and the code is a query parameter of its target.
    return { tokenValue: new URL(String(headers.location)).searchParams.get('code')! };
  };
  expect(await guest.ask(Endpoints.SSO_INIT_LINK_LOYALTY_CARD, await signOn())).toMatchObject({
    success: false,
    error: expect.stringContaining('already plays here'),
  });
  // Comparing the whole record shows that the refused link has changed neither coins nor status
  // nor log-in.
  expect(await guest.record()).toEqual(before);

  const code = await signOn();
  const link = () => member.ask(Endpoints.SSO_INIT_LINK_LOYALTY_CARD, code);
  const { id } = await member.record();
  // The player id stays the member's own while the session is replaced. The next line sends the
  // same code again, which is refused.
  expect(await link()).toMatchObject({ playerId: id, sessionId: expect.any(String), restartToken: expect.any(String) });
  expect(await link()).toMatchObject({ success: false });
});
